/** The group of values that a picker shows. */
export interface GroupProps {
  variantAttributeGroupId: string;
}
