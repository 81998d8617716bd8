export const FrequentlyBoughtWithModule = (_: { productId: string }) => null;
