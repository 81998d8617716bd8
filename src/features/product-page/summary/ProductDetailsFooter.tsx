export const ProductDetailsFooter = () => null;
