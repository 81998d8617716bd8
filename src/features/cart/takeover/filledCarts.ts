import { AuthService } from '@/api/session/AuthService';
import { storedList } from '@/api/session/storedList';
import { LocalStore } from '@/core/config/storageKeys';
import { type RecordOf, record } from '@/core/records/record';

/**
 * A guest or customer who used this phone, with their cart if it has products. After a lost
 * session, the customer's products move into the guest's cart, which remembers who owns them.
 */
const FilledCart = record({
  customerId: '',
  isGuest: false,
  cartId: '',
  /**
   * The customer whose products are in a guest's cart. Products that the guest adds count as the
   * customer's too: it is usually the same person, and the server can only move a cart as a whole.
   */
  ownerId: '',
  /**
   * Only the owner gets the products, because another customer has signed in or the owner has
   * signed out.
   */
  isReserved: false,
});
type FilledCart = RecordOf<typeof FilledCart>;

/**
 * Includes carts of earlier sessions until their products have been moved. The oldest comes first.
 */
const carts = storedList(LocalStore.FilledCarts, FilledCart);

export function forgetCarts(isForgotten: (cart: FilledCart) => boolean): void {
  const kept = carts.all().filter((cart) => !isForgotten(cart));
  if (kept.length < carts.all().length) carts.keep(kept);
}

/**
 * Loads the list of the last run, so that products aren't lost if the session ended with the app.
 */
export async function restoreFilledCarts(): Promise<void> {
  await carts.restore();
  forgetCarts(({ customerId, cartId }) => !customerId || !cartId);
}

/**
 * Called with the id of a customer who signs in, or without one when a customer signs out. Reserves
 * products for the customers who own them. Returns whether the guest's cart contained another
 * customer's products until now.
 */
export function reserveCarts(customerId = ''): boolean {
  // Customers don't need a note, because the server returns their cart at the next sign-in.
  forgetCarts((cart) => !cart.isGuest && cart.customerId !== customerId);
  const isOthers = ({ ownerId, isReserved }: FilledCart) =>
    !isReserved && ownerId !== '' && ownerId !== customerId;
  const hasOthers = carts.all().some(isOthers);
  if (hasOthers) {
    carts.keep(carts.all().map((cart) => (isOthers(cart) ? { ...cart, isReserved: true } : cart)));
  }
  return hasOthers;
}

let lastToLeave: string | undefined;

/** Called when a customer has signed out. */
export function leaveCart(customerId: string | undefined): void {
  lastToLeave = customerId;
  reserveCarts();
}

/** The customer whose products are in, or moving to, the guest's cart after a lost session. */
function lostCustomerId(): string {
  const open = carts.all().filter(({ isReserved }) => !isReserved);
  return open.map((cart) => (cart.isGuest ? cart.ownerId : cart.customerId)).find(Boolean) ?? '';
}

/**
 * Notes whether a shopper's cart has products. The response may arrive after another shopper has
 * signed in.
 */
export function noteCart(
  cart: Pick<FilledCart, 'customerId' | 'isGuest' | 'cartId'>,
  isEmpty: boolean,
): void {
  const isOwn = ({ customerId }: FilledCart) => customerId === cart.customerId;
  const isPresent = cart.customerId === AuthService.customerId;
  if (isEmpty) {
    if (isPresent) forgetCarts(isOwn);
  } else if (isPresent || cart.customerId !== lastToLeave) {
    const noted = carts.all().find(isOwn);
    const ownerId = noted?.ownerId || (cart.isGuest ? lostCustomerId() : '');
    if (noted?.cartId === cart.cartId && noted.ownerId === ownerId) return;
    const others = carts.all().filter((other) => !isOwn(other));
    carts.keep([...others, FilledCart({ ...noted, ...cart, ownerId })]);
  }
}

/** Carts of earlier sessions whose products still have to move into the current shopper's cart. */
export const cartsLeftBehind = (): FilledCart[] =>
  carts
    .all()
    .filter(({ customerId }) => customerId !== AuthService.customerId)
    .filter(({ isReserved, ownerId }) => !isReserved || ownerId === AuthService.customerId);
