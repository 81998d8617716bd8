import { catalogue } from '../catalogue/catalogue';
import { picturePath, variantDetails } from '../catalogue/details';
import { SERVICE_PICTURE } from '../catalogue/extras';
import { mediaAddress } from '../http/media';
import type { World } from '../world';
import type { Cart, CartLine, GiftCardInfo } from './cart';

const inCents = (dollars: number) => Math.round(dollars * 100) / 100;

const giftCardValues = ({ recipientEmail, emailDeliveryDate, message }: GiftCardInfo) => ({
  'Delivery Method': recipientEmail ? 'Email' : 'Mail',
  ...(recipientEmail && { "Recipient's Email": recipientEmail }),
  ...(emailDeliveryDate && { 'Email Delivery Date': emailDeliveryDate }),
  ...(message && { 'Gift Card Message': message }),
});

/** What the catalogue says of the product on a line. */
function productOnLine(world: World, { sku, giftCardInfo }: CartLine) {
  const found = catalogue(world).find(sku);
  if (!found) return { picture: SERVICE_PICTURE };
  const { product, variant } = found;
  const { traits } = product;
  const { availability, deliveryEstimate } = variantDetails(variant, traits, world.now());
  const isDropship = traits.attributes?.shipDropship?.[0] === true;
  return {
    picture: variant.pictures[0] ?? '',
    unitListPrice: variant.prices.list,
    isGiftCard: traits.attributes?.isGiftCard?.[0] === true,
    isDropship,
    dropShipDays: isDropship ? 7 : 0,
    variationValues: giftCardInfo ? giftCardValues(giftCardInfo) : variant.values,
    availability,
    minDeliveryDate: deliveryEstimate?.min ?? '',
    maxDeliveryDate: deliveryEstimate?.max ?? '',
  };
}

function lineRecord(world: World, line: CartLine) {
  const { giftCardInfo: _, ...kept } = line;
  const { picture, ...product } = productOnLine(world, line);
  return {
    ...kept,
    ...product,
    price: inCents(line.unitPrice * line.quantity),
    imageUrl: mediaAddress(picturePath(picture)),
  };
}

/** A cart as the mobile API sends it. */
export function cartRecord(world: World, cart: Cart) {
  const items = cart.items.map((line) => lineRecord(world, line));
  const subtotal = inCents(items.reduce((sum, { price }) => sum + price, 0));
  return {
    ...cart,
    items,
    orderSubTotal: subtotal,
    orderTotal: subtotal,
    amountToApplyToPaymentMethod: subtotal,
    prices: { totals: { subtotal } },
    shippingPriceAdjustments: null,
    paymentMethod: { id: '', type: '', cardData: null },
    cartRequirements: [],
  };
}
