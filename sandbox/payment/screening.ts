import { perWorld } from '../world';

/** The id of a cart's fraud screening. */
export const screeningId = (cartId: string) => Buffer.from(`app${cartId}`).toString('base64');

/** The shopper whose phone has opened the page of a screening, by the screening's id. */
export const joinedScreenings = perWorld(() => new Map<string, string>());
