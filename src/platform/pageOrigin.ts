/** The origin of the web page that runs the app. Undefined on phones. */
export const pageOrigin: string | undefined = undefined;
