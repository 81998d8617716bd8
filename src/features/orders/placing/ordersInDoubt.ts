import { createAction } from '@reduxjs/toolkit';
import { AuthService } from '@/api/session/AuthService';
import { keptList } from '@/api/session/keptList';
import { LocalStore } from '@/core/config/storageKeys';
import { list, nested, nullable, type RecordOf, record, text } from '@/core/records/record';
import { dispatch } from '@/core/store/store';
import { OrderConfirmationModel } from './confirmation';

/** An order that was sent off. As long as no answer has come, it may stand or not. */
export const OrderInDoubt = record({
  cartId: '',
  /** The shopper who has the cart now, or had it last. */
  customerId: '',
  /** In epoch milliseconds. */
  sentAt: 0,
  /** The contents of its confirmation, except for the number. */
  order: nested(OrderConfirmationModel),
  /** The numbers of the customer's earlier orders; null when they are not known. */
  earlierNumbers: nullable(list(text)),
  /** The shopper was warned, and has chosen to order the cart again. */
  ordersAgain: false,
  /** The shopper has changed the cart's products since. */
  isChanged: false,
  /** The shopper has reset the cart: a new one is no proof that this one was ordered. */
  isReset: false,
});
export type OrderInDoubt = RecordOf<typeof OrderInDoubt>;

/** Of all shoppers of this phone, who may sign in again after somebody else; the oldest first. */
const doubts = keptList(LocalStore.OrdersInDoubt, OrderInDoubt);

/** When those orders were sent whose own answers are still to come. */
const awaited = new Set<number>();

const A_DAY = 86_400_000;

/** Reads what the last run has noted. An app that was closed while it ordered never heard the answer. */
export async function restoreOrdersInDoubt(): Promise<void> {
  awaited.clear();
  await doubts.restore();
  const recent = doubts.all().filter(({ sentAt }) => Date.now() - sentAt < A_DAY);
  if (recent.length < doubts.all().length) doubts.keep(recent);
}

/** A session may have no id. */
const isOwn = ({ customerId }: OrderInDoubt) => customerId === (AuthService.customerId ?? '');

/**
 * The present shopper's. There are several after another try, and for a customer who has ordered as a
 * guest too.
 */
export const ownDoubts = (): OrderInDoubt[] => doubts.all().filter(isOwn);

/** Ends when the phone has stored it. Screens hear of it from `showDoubts`. */
export function noteDoubt(doubt: OrderInDoubt): Promise<void> {
  awaited.add(doubt.sentAt);
  return doubts.keep([...doubts.all(), doubt]);
}

/** The order's own answer has come, or is lost. */
export const stopAwaiting = ({ sentAt }: OrderInDoubt) => void awaited.delete(sentAt);

export const isAwaitingAnswer = (): boolean =>
  ownDoubts().some(({ sentAt }) => awaited.has(sentAt));

/** The present shopper's orders in doubt, for the screens. */
export const ordersInDoubtChanged = createAction<OrderInDoubt[]>('ordersInDoubtChanged');

/** An order that was in doubt stands. */
export const orderFound = createAction<OrderConfirmationModel>('orderFound');

export function showDoubts(): void {
  dispatch(ordersInDoubtChanged(ownDoubts()));
}

/** It is known whether these orders stand. They may have been noted anew meanwhile, with a change. */
export function endDoubts(ended: OrderInDoubt[]): void {
  const times = ended.map(({ sentAt }) => sentAt);
  const left = doubts.all().filter(({ sentAt }) => !times.includes(sentAt));
  if (left.length < doubts.all().length) doubts.keep(left);
  showDoubts();
}

function changeDoubts(
  isMeant: (doubt: OrderInDoubt) => boolean,
  change: (doubt: OrderInDoubt) => Partial<OrderInDoubt>,
): void {
  if (!doubts.all().some(isMeant)) return;
  doubts.keep(
    doubts.all().map((doubt) => (isMeant(doubt) ? { ...doubt, ...change(doubt) } : doubt)),
  );
  showDoubts();
}

/** The shopper knows that the order may stand, and orders the cart again all the same. */
export const orderAgain = () => changeDoubts(isOwn, () => ({ ordersAgain: true }));

export const noteChange = () =>
  changeDoubts(
    (doubt) => isOwn(doubt) && !doubt.isChanged,
    () => ({ isChanged: true }),
  );

/** Call it before the cart is deleted: the answer may be lost. */
export const noteReset = () => changeDoubts(isOwn, () => ({ isReset: true }));

const NOBODY = { shippingAddress: null, billingAddress: null, shippedToRegistrant: '' };

/**
 * The products of a former session's cart have moved into the cart of `customerId`, or the cart is
 * gone. The doubts about it follow them. Names and addresses stay behind: the next session may be
 * another person's.
 */
export const moveDoubts = (cartId: string, customerId: string, nextCartId = cartId): void =>
  changeDoubts(
    (doubt) => doubt.cartId === cartId,
    ({ order }) => ({ customerId, cartId: nextCartId, order: { ...order, ...NOBODY } }),
  );
