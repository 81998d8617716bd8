/** One file name out of any text: what would lead into another folder becomes "_". */
export const fileNameOf = (text: string): string =>
  text.replace(/[^\w.-]+/g, '_').replace(/^\.+/, '_') || '_';
