/*
 * Builds three 'text-divider' items: a short message, an overlong one, and one without any
 * message.
 */
import { item } from '../document';
import { LONG } from './faults';

/**
 * modulePadding is a string: '40' in one, the word 'wide' in another.
 */
export const textDividers = [
  item('text-divider', 'text-divider-plain', { message: 'Gear for every day' }),
  item('text-divider', 'text-divider-long', { message: LONG, modulePadding: '40' }),
  item('text-divider', 'text-divider-empty', { modulePadding: 'wide' }),
];
