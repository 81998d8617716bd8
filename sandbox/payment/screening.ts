import { perWorld } from '../world';

/** The id of a cart's fraud screening. */
export const screeningId = (cartId: string) => Buffer.from(`app${cartId}`).toString('base64');

/** The ids of the screenings whose page a phone has opened. */
export const joinedScreenings = perWorld(() => new Set<string>());
