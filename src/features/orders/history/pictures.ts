const MOST = 3;

/** The first few pictures of what was bought, each once. */
export const picturesOf = (products: readonly { imageUrl: string }[]): string[] =>
  [...new Set(products.map(({ imageUrl }) => imageUrl).filter(Boolean))].slice(0, MOST);
