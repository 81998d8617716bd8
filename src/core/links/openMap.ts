import { openOutside } from './openOutside';

/** Characters with a special meaning in a URL. */
const SPECIAL_CHARACTERS = /[%#&+]/g;

/** Shows a street address in the phone's map app. Does nothing if there is none. */
export function openMap(address: string): void {
  const query = address.replace(SPECIAL_CHARACTERS, encodeURIComponent);
  openOutside(`geo:0,0?q= ${query}`);
}
