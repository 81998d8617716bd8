/** Turns any text into a file name. Characters that could lead to another folder become "_". */
export const fileNameOf = (text: string): string =>
  text.replace(/[^\w.-]+/g, '_').replace(/^\.+/, '_') || '_';
