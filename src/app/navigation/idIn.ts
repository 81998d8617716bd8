/**
 * The `getId` of a screen that shows one item, such as a product. One of the named parameters
 * contains the item's id. Another item then opens on a new page, and the back key returns to the
 * first one.
 */
export const idIn =
  <Name extends string>(...names: Name[]) =>
  ({ params }: { params?: { [Id in Name]?: string } }): string | undefined =>
    names.map((name) => params?.[name]).find(Boolean);
