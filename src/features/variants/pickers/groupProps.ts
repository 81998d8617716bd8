/** Which group of the product on the page a picker shows. */
export interface GroupProps {
  variantAttributeGroupId: string;
}
