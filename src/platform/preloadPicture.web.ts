/** Starts the request at once. An image element would start it only after rendering. */
export function preloadPicture(uri: string): void {
  new Image().src = uri;
}
