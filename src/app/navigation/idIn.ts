/**
 * For a screen that shows one of many things, named by one of these parameters: another thing opens
 * on a page of its own, with the first to come back to.
 */
export const idIn =
  (...names: string[]) =>
  ({ params }: { params?: object }): string | undefined =>
    names.map((name) => (params as Record<string, string> | undefined)?.[name]).find(Boolean);
