import { capitalizeFirstLetterOfEachWord } from '@/core/text/capitalize';

/** Shows "two-day" as "Two Day". */
export const shippingMethodName = (name = ''): string =>
  capitalizeFirstLetterOfEachWord(name.replace('-', ' '));
