/** The browser keeps what was asked for a moment ago, as long as somebody holds it. */
let coming: HTMLImageElement | undefined;

export function preloadPicture(uri: string): void {
  if (coming?.src === uri) return;
  coming = new Image();
  coming.src = uri;
}
