/** A browser names itself with every request, and lets no page do it. */
export const userAgent: string = '';
