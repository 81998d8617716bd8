import { openOutside } from './openOutside';

/** What would end the address, or stand for something else in it. */
const MARKS = /[%#&+]/g;

/** Shows an address in the phone's map app, if there is one. */
export function openMap(address: string): void {
  const query = address.replace(MARKS, encodeURIComponent);
  openOutside(`geo:0,0?q= ${query}`);
}
