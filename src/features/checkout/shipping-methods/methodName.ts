import { capitalizeFirstLetterOfEachWord } from '@/core/text/capitalize';

/** "two-day" is shown as "Two Day". */
export const shippingMethodName = (name = ''): string =>
  capitalizeFirstLetterOfEachWord(name.replace('-', ' '));
