export const ProductDetailsVariantAttributes = () => null;
