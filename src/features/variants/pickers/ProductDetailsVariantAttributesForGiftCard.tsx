export const ProductDetailsVariantAttributesForGiftCard = () => null;
