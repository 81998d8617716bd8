/** Not needed on phones: the build bundles the fonts, see `app.config.ts`. */
export const loadFonts = (): void => {};
