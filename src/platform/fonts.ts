/** The phone's build packages the fonts, see `app.config.ts`. */
export const loadFonts = (): void => {};
