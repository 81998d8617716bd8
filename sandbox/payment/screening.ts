import { part } from '../world';

/** Names the fraud screening of a cart. */
export const screeningId = (cartId: string) => Buffer.from(`app${cartId}`).toString('base64');

/** The screenings that a phone has joined. */
export const joinedScreenings = part(() => new Set<string>());
