const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** "two-day" is shown as "Two Day". */
export const shippingMethodName = (name = ''): string =>
  name.replace('-', ' ').split(' ').map(capitalized).join(' ');
