/*
 * Handles what lowers or pays the total of a cart: offers, discount codes, gift cards and one
 * other payment. Offers, codes and cards are kept as lists, and a handler builds a new list and
 * gives it to `change`, so sending an entry twice leaves the cart alone and gives 304. Amounts
 * come from `cartRecord`, never from the request. Gift cards and the payment have ids of the same
 * kind of use, so one route removes either.
 */
import { randomUUID } from 'node:crypto';
import { accountOf } from '../accounts';
import { answer, change, ownCart } from '../cart/cartAnswers';
import { cartRecord } from '../cart/cartRecord';
import { baseKeyOf, findCoupon } from '../cart/discounts';
import { bodyOf, nullable, object, optional, text } from '../http/body';
import { refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { charge } from '../payment/charge';
import { offerRefusal } from '../wallet/accountOffers';
import { giftCards } from '../wallet/giftCards';
import { findOffer } from '../wallet/offers';
import { walletOf } from '../wallet/savedCards';

/** The offers, discount codes and payments of a cart. */
export const cartPaymentRoutes = routes()
  .get('/cart/:cartId/with-taxes', (c) =>
    answer(c, cartRecord(c.var.world, ownCart(c).customerId, { withFees: true })),
  )

  .post('/cart/:cartId/offer', async (c) => {
    // A guest has no account and is refused with 403 here, before the body is read.
    const { customerId, employeeNumber } = accountOf(c).record;
    if (employeeNumber) refuse(403, 'Employees are not eligible for offers.');
    const { offerKey } = await bodyOf(c, { offerKey: text });
    const refusal = offerRefusal(c.var.world, customerId, offerKey);
    if (refusal) refuse(400, refusal);
    // The app sends every activated offer, but those for stores alone don't change the cart.
    const { takesOff, onCart } = findOffer(offerKey) ?? {};
    if (onCart === 'refused') refuse(409, 'This offer can’t be combined with your cart.');
    // Empty for an offer that takes nothing off or has an `onCart` rule. The list then stays the
    // same, so the answer is 304.
    const taken = takesOff && !onCart ? [offerKey] : [];
    return change(c, { offers: [...new Set([...ownCart(c).cart.offers, ...taken])] });
  })
  .put('/cart/:cartId/offer', async (c) => {
    const { offerKey } = await bodyOf(c, { offerKey: text });
    // Matches the full key or its base: 'camp-week' removes 'camp-week_12', because that is the
    // base of the stored key.
    const isOther = (key: string) => key !== offerKey && baseKeyOf(key) !== offerKey;
    return change(c, { offers: ownCart(c).cart.offers.filter(isOther) });
  })

  .post('/cart/:cartId/coupons', async (c) => {
    const { couponCode } = await bodyOf(c, { couponCode: text });
    // Codes are stored trimmed and in capitals, so ' abc ' and 'ABC' count as one. The route that
    // removes a code compares it with this stored form. The refusal repeats the code as it was
    // typed.
    const code = couponCode.trim().toUpperCase();
    if (!findCoupon(code)) refuse(404, `The discount code ${couponCode} was not found.`);
    return change(c, { coupons: [...new Set([...ownCart(c).cart.coupons, code])] });
  })
  .delete('/cart/:cartId/coupons/:code', (c) =>
    change(c, { coupons: ownCart(c).cart.coupons.filter((code) => code !== c.req.param('code')) }),
  )

  .post('/cart/:cartId/gift-cards', async (c) => {
    const { giftCardNumber: number, giftCardPin } = await bodyOf(c, {
      giftCardNumber: text,
      giftCardPin: optional(nullable(text)),
    });
    const { cart, customerId } = ownCart(c);
    const held = cart.giftCards;
    const card = giftCards(c.var.world).get(number) ?? refuse(404, 'This gift card was not found.');
    // Cards in the customer's wallet need no PIN.
    const isSaved = walletOf(c.var.world, customerId).some((entry) => entry.number === number);
    // A PIN that is given must be right, even for a saved card. Without one, or with an empty one,
    // the card must be in the wallet.
    if (giftCardPin ? giftCardPin !== card.pin : !isSaved) {
      refuse(400, 'The PIN doesn’t match this gift card.');
    }
    if (!card.balance) refuse(400, 'This gift card is empty.');
    if (held.some((one) => one.number === number)) return c.body(null, 304);
    // The new id is what the remove route looks for, so the card number isn't needed there.
    return change(c, { giftCards: [...held, { id: randomUUID(), number }] });
  })
  .post('/payment/:cartId', async (c) => {
    const { data } = await bodyOf(c, { data: object });
    const { customerId } = ownCart(c);
    // The amount left to pay is taken from the cart as it is now, after which the charge is made.
    // The payment is stored only if `charge` returns.
    const { amountToApplyToPaymentMethod } = cartRecord(c.var.world, customerId);
    const { payment } = charge(c.var.world, sessionOf(c), data, amountToApplyToPaymentMethod);
    // The id comes after the spread, so it replaces one that the payment may already have.
    return change(c, { payment: { ...payment, id: randomUUID() } });
  })
  .put('/cart/:cartId/payment-method/pay-later', async (c) => {
    const { orderId } = await bodyOf(c, { orderId: text });
    // Nothing is charged here. The order id serves as the payment's id, so the payment can be
    // removed by it.
    return change(c, { payment: { id: orderId, type: 'Slice' } });
  })
  .delete('/payment/:cartId/remove/:paymentId', (c) => {
    const paymentId = c.req.param('paymentId');
    const { giftCards: cards, payment } = ownCart(c).cart;
    // The id may belong to a gift card or to the payment, so both are checked. An unknown id
    // leaves both as they were.
    return change(c, {
      giftCards: cards.filter(({ id }) => id !== paymentId),
      payment: payment?.id === paymentId ? undefined : payment,
    });
  });
