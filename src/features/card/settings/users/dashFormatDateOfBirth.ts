/** Converts "09/21/1986" to "1986-09-21". */
export const dashFormatDateOfBirth = (date: string): string =>
  `${date.slice(6)}-${date.slice(0, 2)}-${date.slice(3, 5)}`;
