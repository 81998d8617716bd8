export const ProductDetailsVideoPlayer = () => null;
