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
  /** The shopper has reset the cart: a new one is no proof that this one was ordered. */
  isReset: false,
});
export type OrderInDoubt = RecordOf<typeof OrderInDoubt>;

/** One for each shopper of this phone, who may sign in again after somebody else. */
const doubts = keptList(LocalStore.OrdersInDoubt, OrderInDoubt);

const A_DAY = 86_400_000;

/** Reads what the last run has noted. An app that was closed while it ordered never heard the answer. */
export async function restoreOrdersInDoubt(): Promise<void> {
  await doubts.restore();
  const recent = doubts.all().filter(({ sentAt }) => Date.now() - sentAt < A_DAY);
  if (recent.length < doubts.all().length) doubts.keep(recent);
}

/** A session may have no id. */
const presentCustomerId = () => AuthService.customerId ?? '';

export const ownDoubt = (): OrderInDoubt | undefined =>
  doubts.all().find(({ customerId }) => customerId === presentCustomerId());

/** Ends when the phone has stored it. Screens hear of it from `showDoubt`. */
export function noteDoubt(doubt: OrderInDoubt): Promise<void> {
  const ofOthers = doubts.all().filter(({ customerId }) => customerId !== doubt.customerId);
  return doubts.keep([...ofOthers, doubt]);
}

/** The present shopper's order in doubt, for the screens. */
export const orderInDoubtChanged = createAction<OrderInDoubt | null>('orderInDoubtChanged');

/** An order that was in doubt stands. */
export const orderFound = createAction<OrderConfirmationModel>('orderFound');

export function showDoubt(): void {
  dispatch(orderInDoubtChanged(ownDoubt() ?? null));
}

/** It is known whether the order stands. */
export function endDoubt(ended: OrderInDoubt): void {
  doubts.keep(doubts.all().filter((doubt) => doubt !== ended));
  showDoubt();
}

function changeDoubt(change: Partial<OrderInDoubt>): void {
  const doubt = ownDoubt();
  if (doubt) noteDoubt({ ...doubt, ...change });
  showDoubt();
}

/** The shopper knows that the order may stand, and orders the cart again all the same. */
export const orderAgain = () => changeDoubt({ ordersAgain: true });

/** Call it before the cart is deleted: the answer may be lost. */
export const noteReset = () => changeDoubt({ isReset: true });

/**
 * The products of a former session's cart have moved into the cart of `customerId`, or the cart is
 * gone. The doubt follows them. Names and addresses stay behind: the next session may be another
 * person's.
 */
export function moveDoubt(cartId: string, customerId: string, nextCartId = cartId): void {
  const doubt = doubts.all().find((one) => one.cartId === cartId);
  if (!doubt) return;
  endDoubt(doubt);
  const nobody = { shippingAddress: null, billingAddress: null, shippedToRegistrant: '' };
  const order = { ...doubt.order, ...nobody };
  noteDoubt({ ...doubt, customerId, cartId: nextCartId, order });
  showDoubt();
}
