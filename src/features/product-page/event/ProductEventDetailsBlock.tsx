export const ProductEventDetailsBlock = () => null;
