import { AuthService } from '@/api/session/AuthService';
import { keptList } from '@/api/session/keptList';
import { LocalStore } from '@/core/config/storageKeys';
import { type RecordOf, record } from '@/core/records/record';

/** A shopper of this phone, and the cart that holds the shopper's products on the server. */
const FilledCart = record({ customerId: '', isGuest: false, cartId: '' });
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

let lastToLeave: string | undefined;

/** A customer who signs out finds the cart again at the next sign-in; nobody else may. */
export function leaveCart(customerId: string | undefined): void {
  lastToLeave = customerId;
  forgetCarts(({ isGuest }) => !isGuest);
}

/** Notes what an answer of the API tells of a shopper's cart. It may come late. */
export function noteCart(cart: FilledCart, isEmpty: boolean): void {
  const isOwn = ({ customerId }: FilledCart) => customerId === cart.customerId;
  const isPresent = cart.customerId === AuthService.customerId;
  if (isEmpty) {
    if (isPresent) forgetCarts(isOwn);
  } else if (isPresent || cart.customerId !== lastToLeave) {
    if (carts.all().find(isOwn)?.cartId === cart.cartId) return;
    carts.keep([...carts.all().filter((other) => !isOwn(other)), cart]);
  }
}

/** The carts of former sessions whose products have not reached the present one. */
export const cartsLeftBehind = (): FilledCart[] =>
  carts.all().filter(({ customerId }) => customerId !== AuthService.customerId);
