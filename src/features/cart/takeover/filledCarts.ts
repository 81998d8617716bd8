import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { list, type RecordOf, record } from '@/core/records/record';
import { logNonFatal } from '@/core/reports/crashLogger';

/** A shopper of this phone, and the cart that holds the shopper's products on the server. */
const FilledCart = record({ customerId: '', isGuest: false, cartId: '' });
type FilledCart = RecordOf<typeof FilledCart>;

/** Also those of former sessions, until their products have moved; the oldest first. */
let carts: FilledCart[] = [];

function keep(next: FilledCart[]): void {
  carts = next;
  Keychain.setItem(LocalStore.FilledCarts, JSON.stringify(next));
}

/** Reads what the last run has noted: the products outlive a session that ends with the app. */
export async function restoreFilledCarts(): Promise<void> {
  const stored = await Keychain.getItem(LocalStore.FilledCarts);
  try {
    const noted = list(FilledCart).read(JSON.parse(stored ?? '[]'));
    carts = noted.filter(({ customerId, cartId }) => customerId && cartId);
  } catch {
    // The parser's own message quotes the text.
    logNonFatal('The filled carts are unreadable', 'restoreFilledCarts');
  }
}

export function forgetCarts(isForgotten: (cart: FilledCart) => boolean): void {
  const kept = carts.filter((cart) => !isForgotten(cart));
  if (kept.length < carts.length) keep(kept);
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
    if (carts.find(isOwn)?.cartId === cart.cartId) return;
    keep([...carts.filter((other) => !isOwn(other)), cart]);
  }
}

/** The carts of former sessions whose products have not reached the present one. */
export const cartsLeftBehind = (): FilledCart[] =>
  carts.filter(({ customerId }) => customerId !== AuthService.customerId);
