export const YouMayAlsoLikeModule = (_: { productId: string }) => null;
