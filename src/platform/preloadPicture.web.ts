/** Starts the request at once. An image element would start it only after rendering. */
export const preloadPicture = (uri: string): Promise<boolean> =>
  new Promise((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(true);
    picture.onerror = () => resolve(false);
    picture.src = uri;
  });
