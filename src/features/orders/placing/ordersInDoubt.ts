import { createAction } from '@reduxjs/toolkit';
import { AuthService } from '@/api/session/AuthService';
import { storedList } from '@/api/session/storedList';
import { LocalStore } from '@/core/config/storageKeys';
import { list, nested, nullable, type RecordOf, record, text } from '@/core/records/record';
import { dispatch } from '@/core/store/store';
import { OrderConfirmationModel } from './confirmation';

/** An order whose response hasn't arrived, so it may have been placed or not. */
export const OrderInDoubt = record({
  cartId: '',
  /** The shopper who owns the cart now, or owned it last. */
  customerId: '',
  /** In epoch milliseconds. */
  sentAt: 0,
  /** The confirmation to show if the order was placed. Only the number is missing. */
  order: nested(OrderConfirmationModel),
  /** Sent by a guest, so no customer's list of orders shows it. */
  isOfGuest: false,
  /** The numbers of the customer's other orders, or null if the list wasn't known. */
  otherNumbers: nullable(list(text)),
  /** The server has refused the order. If the cart is still there, it wasn't placed. */
  isRefused: false,
  /** The shopper was warned, and chose to order the cart again. */
  ordersAgain: false,
  /** The shopper has changed the products in the cart since. */
  isChanged: false,
  /** The shopper has reset the cart. A new cart then doesn't prove that the old one was ordered. */
  isReset: false,
});
export type OrderInDoubt = RecordOf<typeof OrderInDoubt>;

/**
 * The orders in doubt of all shoppers of this phone, oldest first. Earlier shoppers may sign in
 * again.
 */
const doubts = storedList(LocalStore.OrdersInDoubt, OrderInDoubt);

/** The `sentAt` times of orders whose requests are still in flight. */
const awaited = new Set<number>();

const A_DAY = 86_400_000;

/** Restores the orders of the last run, in case the app was closed before a response arrived. */
export async function restoreOrdersInDoubt(): Promise<void> {
  awaited.clear();
  await doubts.restore();
  const recent = doubts.all().filter(({ sentAt }) => Date.now() - sentAt < A_DAY);
  if (recent.length < doubts.all().length) doubts.keep(recent);
}

/** `customerId` may be missing in a session. */
const isOwn = ({ customerId }: OrderInDoubt) => customerId === (AuthService.customerId ?? '');

/**
 * The current shopper's orders in doubt. There can be several, after another attempt or an order as
 * a guest.
 */
export const ownDoubts = (): OrderInDoubt[] => doubts.all().filter(isOwn);

/** Resolves after the phone has stored the order. Call `showDoubts` to update the screens. */
export function noteDoubt(doubt: OrderInDoubt): Promise<void> {
  awaited.add(doubt.sentAt);
  return doubts.keep([...doubts.all(), doubt]);
}

/** The request has ended, and so has the search for its outcome. */
export const stopAwaiting = ({ sentAt }: OrderInDoubt) => void awaited.delete(sentAt);

export const isAwaitingAnswer = (): boolean =>
  ownDoubts().some(({ sentAt }) => awaited.has(sentAt));

/** Passes the current shopper's orders in doubt to the store. */
export const ordersInDoubtChanged = createAction<OrderInDoubt[]>('ordersInDoubtChanged');

/** An order that was in doubt turned out to be placed. */
export const orderFound = createAction<OrderConfirmationModel>('orderFound');

export function showDoubts(): void {
  dispatch(ordersInDoubtChanged(ownDoubts()));
}

/** Compares orders by time, because `changeDoubts` may have replaced the objects. */
const isAmong = (orders: OrderInDoubt[]) => {
  const times = orders.map(({ sentAt }) => sentAt);
  return ({ sentAt }: OrderInDoubt) => times.includes(sentAt);
};

/**
 * Removes orders whose outcome is known. If the phone ends the app before the shopper has seen it, the
 * next start finds it out again.
 */
export function endDoubts(ended: OrderInDoubt[]): void {
  doubts.endWhenSeen(isAmong(ended));
  showDoubts();
}

/** Removes an order that wasn't placed. */
export function forgetDoubt(unplaced: OrderInDoubt): void {
  const isUnplaced = isAmong([unplaced]);
  doubts.keep(doubts.all().filter((doubt) => !isUnplaced(doubt)));
  showDoubts();
}

function changeDoubts(
  matches: (doubt: OrderInDoubt) => boolean,
  change: (doubt: OrderInDoubt) => Partial<OrderInDoubt>,
): void {
  if (!doubts.all().some(matches)) return;
  doubts.keep(
    doubts.all().map((doubt) => (matches(doubt) ? { ...doubt, ...change(doubt) } : doubt)),
  );
  showDoubts();
}

export const noteRefusal = (refused: OrderInDoubt) =>
  changeDoubts(isAmong([refused]), () => ({ isRefused: true }));

/**
 * The shopper orders the cart again, although they know that the first order may have been placed.
 */
export const noteOrderAgain = () => changeDoubts(isOwn, () => ({ ordersAgain: true }));

export const noteChange = () =>
  changeDoubts(
    (doubt) => isOwn(doubt) && !doubt.isChanged,
    () => ({ isChanged: true }),
  );

/** Call this when an order has been confirmed, so that it isn't taken for one that is in doubt. */
export const noteConfirmed = (number: string) =>
  changeDoubts(
    ({ otherNumbers }) => Boolean(number && otherNumbers),
    ({ otherNumbers }) => ({ otherNumbers: [...(otherNumbers ?? []), number] }),
  );

/** Call this before deleting the cart, because the response to that may be lost. */
export const noteReset = () => changeDoubts(isOwn, () => ({ isReset: true }));

const NO_RECIPIENT = { shippingAddress: null, billingAddress: null, shippedToRegistrant: '' };

/**
 * Call this when the products of an earlier session's cart have moved into the cart of
 * `customerId`, or, without `nextCartId`, when that cart no longer exists. Then a customer's order
 * stays with the customer, because only their list of orders shows whether it was placed. If the
 * products have moved, an order of them will belong to `customerId`, even if a guest sent the first.
 * Names and addresses are removed, because the next session may belong to another person.
 */
export const moveDoubts = (cartId: string, customerId: string, nextCartId?: string): void =>
  changeDoubts(
    (doubt) => doubt.cartId === cartId && (nextCartId !== undefined || doubt.isOfGuest),
    ({ order }) => ({
      customerId,
      cartId: nextCartId ?? cartId,
      isOfGuest: nextCartId === undefined,
      order: { ...order, ...NO_RECIPIENT },
    }),
  );
