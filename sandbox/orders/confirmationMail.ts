/*
 * Renders an order's confirmation as a collapsible block of HTML. The items are grouped by the
 * sentence that `wayToGet` returns for them, followed by the extra costs and the total. The total
 * comes from the cart and isn't added up here.
 */
import { html } from 'hono/html';
import { FormatUtility } from '@/core/format/money';
import { STORES } from '../catalogue/stores';
import type { Order } from './order';

type Line = Order['cart']['items'][number];

const { toCurrency } = FormatUtility;

/** Says how the shopper receives the item on this line. */
function wayToGet({ cart }: Order, line: Line): string {
  const values: Partial<Record<string, string>> = line.variationValues ?? {};
  // The order of these checks matters: an item with a recipient's e-mail is described as sent by
  // e-mail, even if its line also names a store.
  const recipient = values["Recipient's Email"];
  if (recipient) return `Sent by e-mail to ${recipient}`;
  const store = STORES.find(({ id }) => id === line.pickUpFromStoreId);
  // A same-day delivery may carry a store id too, but it goes to the shopper, so it skips the
  // pickup sentence.
  if (store && !line.isSameDayDelivery) {
    return `For pickup at our store in ${store.name}, ${store.street}. We will tell you when it is ready.`;
  }
  const begin = line.isSameDayDelivery ? 'Delivery today to' : 'Ships to';
  // For a registry, the mail names the registrant and leaves out the address.
  if (cart.registryShippedTo) return `${begin} ${cart.registrantName}`;
  const { firstName, lastName, address1, city, stateCode, zip } = cart.shippingAddress ?? {};
  return `${begin} ${firstName} ${lastName}, ${address1}, ${city}, ${stateCode} ${zip}`;
}

/** What the order costs in addition to its products. Discounts are negative. */
const extrasOf = ({ cart }: Order) =>
  [
    ...cart.customItems,
    ...cart.orderPriceAdjustments.map(({ price }) => ({ name: 'Discount', price: -price })),
    { name: 'Shipping', price: cart.shippingTotal },
    { name: 'Tax', price: cart.taxTotal },
    ...cart.prices.additionalFees.map(({ name, amount }) => ({ name, price: amount })),
  ].filter(({ price }) => price);

/** The mail that confirms an order to the shopper. */
export function confirmationMail(order: Order) {
  const { number, cart } = order;
  // The set keeps one copy of each sentence, in order of first appearance. Two items shipped to
  // one address and one for pickup give two groups.
  const ways = [...new Set(cart.items.map((line) => wayToGet(order, line)))];
  const parts = ways.map(
    (way) =>
      html`<p>${way}</p>
        <ul>
          ${cart.items
            .filter((line) => wayToGet(order, line) === way)
            .map(
              ({ quantity, name, price }) =>
                html`<li>${quantity} × ${name}: ${toCurrency(price)}</li>`,
            )}
        </ul>`,
  );
  // `extrasOf` drops prices of 0, so free shipping has no line, while an adjustment of 5 appears
  // as a discount of -5.
  return html`<details>
    <summary>Your order ${number} – to ${cart.customerInformation.email}</summary>
    <p>Hello ${cart.billingAddress?.firstName ?? ''},</p>
    <p>Thank you for your order ${number}.</p>
    ${parts}
    <ul>
      ${extrasOf(order).map(({ name, price }) => html`<li>${name}: ${toCurrency(price)}</li>`)}
    </ul>
    <p><strong>Total: ${toCurrency(cart.orderTotal)}</strong></p>
  </details>`;
}
