/** Browsers send their own user agent, which pages can't change. */
export const userAgent: string = '';
