export const VariantAttributeKeys = {
  COLOR: 'color',
  FOOTWEAR_SIZE: 'footwear_size',
  FOOTWEARSIZE: 'footwearSize',
  HANDEDNESS: 'handedness',
  SIZE: 'size',
  APPAREL_SIZE: 'apparel_size',
  APPARELSIZE: 'apparelSize',
  WIDTH: 'width',
  CAMO: 'Camo_Pattern',
  GOLF_BALL_QUANTITY: 'Golf_Ball_Quantity',
  GOLF_BALL_PLAY: 'Golf_Ball_Play_Attribute',
  AMOUNT: 'Amount',
  DENOMINATION: 'denomination',
  DELIVERY_METHOD: 'deliveryMethod',
  FLAVOR: 'flavor',
} as const;

const Keys = VariantAttributeKeys;

/** Attributes in neither of these two lists are shown as a drop-down list. */
export const VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_BLOCK: readonly string[] = [
  Keys.SIZE,
  Keys.APPAREL_SIZE,
  Keys.FOOTWEAR_SIZE,
  Keys.WIDTH,
  Keys.HANDEDNESS,
  Keys.AMOUNT,
  Keys.DENOMINATION,
  Keys.DELIVERY_METHOD,
  Keys.APPARELSIZE,
  Keys.FOOTWEARSIZE,
];

export const VARIANT_ATTRIBUTES_THAT_DISPLAY_AS_THUMBNAILS: readonly string[] = [
  Keys.COLOR,
  Keys.FLAVOR,
];

export const VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART: readonly string[] = [
  Keys.SIZE,
  Keys.FOOTWEAR_SIZE,
  Keys.FOOTWEARSIZE,
  Keys.APPAREL_SIZE,
  Keys.APPARELSIZE,
];

export const VARIANT_ATTRIBUTES_THAT_ARE_ALWAYS_AVAILABLE: readonly string[] = [Keys.DENOMINATION];

export const VARIANT_ATTRIBUTES_THAT_ARE_CURRENCY: readonly string[] = [Keys.DENOMINATION];

/**
 * The id of an attribute's value, such as "colorRed". The entries of a list are joined with commas.
 */
export const buildVariantAttributeId = (key: string, value: unknown): string => `${key}${value}`;
