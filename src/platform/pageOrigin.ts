/** Where the page that runs the app was loaded from; a phone has no such page. */
export const pageOrigin: string | undefined = undefined;
