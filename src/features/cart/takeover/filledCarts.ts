import { AuthService } from '@/api/session/AuthService';
import { keptList } from '@/api/session/keptList';
import { LocalStore } from '@/core/config/storageKeys';
import { type RecordOf, record } from '@/core/records/record';

/**
 * A shopper of this phone, and the cart that holds the shopper's products on the server. After a lost
 * session, the customer's products move into the guest's cart, which remembers whose they are.
 */
const FilledCart = record({
  customerId: '',
  isGuest: false,
  cartId: '',
  /**
   * The customer whose products a guest's cart holds. What the guest adds to them counts as the
   * customer's too: most often it is the same person, and the API moves a cart only as a whole.
   */
  ownerId: '',
  /** Only the owner gets the products: another customer has signed in since, or the owner has left. */
  isReserved: false,
});
type FilledCart = RecordOf<typeof FilledCart>;

/** Also those of former sessions, until their products have moved; the oldest first. */
const carts = keptList(LocalStore.FilledCarts, FilledCart);

export function forgetCarts(isForgotten: (cart: FilledCart) => boolean): void {
  const kept = carts.all().filter((cart) => !isForgotten(cart));
  if (kept.length < carts.all().length) carts.keep(kept);
}

/** Reads what the last run has noted: the products outlive a session that ends with the app. */
export async function restoreFilledCarts(): Promise<void> {
  await carts.restore();
  forgetCarts(({ customerId, cartId }) => !customerId || !cartId);
}

/**
 * Reserves customers' products for their owners when `customerId` signs in, or when a customer signs
 * out. Returns whether the guest's cart held products of another customer until now.
 */
export function reserveCarts(customerId = ''): boolean {
  // Customers find their own carts at the next sign-in, without a note.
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

/** A customer has signed out. */
export function leaveCart(customerId: string | undefined): void {
  lastToLeave = customerId;
  reserveCarts();
}

/** The customer whose products are in the guest's cart after a lost session, or on their way there. */
function lostCustomerId(): string {
  const open = carts.all().filter(({ isReserved }) => !isReserved);
  return open.map((cart) => (cart.isGuest ? cart.ownerId : cart.customerId)).find(Boolean) ?? '';
}

/** Notes what an answer of the API tells of a shopper's cart. It may come late. */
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

/** The carts of former sessions whose products the present shopper gets, and doesn't have yet. */
export const cartsLeftBehind = (): FilledCart[] =>
  carts
    .all()
    .filter(({ customerId }) => customerId !== AuthService.customerId)
    .filter(({ isReserved, ownerId }) => !isReserved || ownerId === AuthService.customerId);
