/*
 * Turns a cart line into the record that is sent to the app. `lineRecord` combines the stored
 * line, its price among the other lines, its registry and service, and the catalogue data from
 * `productOnLine`. Catalogue data is looked up at each call, so stock and delivery dates follow
 * the world's current state, while the unit price stays as stored on the line.
 */
import { catalogue } from '../catalogue/catalogue';
import { choiceName, picturePath, variantDetails } from '../catalogue/details';
import { SERVICE_PICTURE } from '../catalogue/extras';
import type { Product, Variant } from '../catalogue/product';
import { availabilityOf } from '../catalogue/stock';
import { mediaAddress } from '../http/media';
import { registries } from '../registries/registries';
import type { World } from '../world';
import type { CartLine, GiftCardInfo } from './cart';
import { priceOfLine } from './linePrice';

/**
 * Details that are missing or empty get no key at all, because spreading a falsy value adds
 * nothing. A recipient's email alone decides that the card counts as sent by email.
 */
const giftCardValues = ({ recipientEmail, emailDeliveryDate, message }: GiftCardInfo) => ({
  'Delivery Method': recipientEmail ? 'Email' : 'Mail',
  ...(recipientEmail && { "Recipient's Email": recipientEmail }),
  ...(emailDeliveryDate && { 'Email Delivery Date': emailDeliveryDate }),
  ...(message && { 'Gift Card Message': message }),
});

/** In carts, the mobile API names every kind of size "Size". */
const chosenValues = ({ choices }: Product, { values }: Variant) =>
  Object.fromEntries(
    choices.map((choice) => [
      choice.id.endsWith('Size') ? 'Size' : choiceName(choice),
      values[choice.id],
    ]),
  );

/** What the mobile API sends for products that are no longer in the catalogue. */
const VANISHED = {
  name: 'not-found-do-not-return',
  isRestricted: true,
  dropShipDays: null,
  availability: { isInStock: false, availableQuantity: 0 },
  variationValues: {},
  imageUrl: '',
};

const SERVICE = {
  dropShipDays: 0,
  availability: { isInStock: true, availableQuantity: null },
  variationValues: {},
  imageUrl: mediaAddress(picturePath(SERVICE_PICTURE)),
};

/** The catalogue's data for the product on a line. */
function productOnLine(world: World, line: CartLine) {
  // Has to come before the lookup, or a service whose sku isn't in the catalogue would be sent as
  // a vanished product.
  if (line.serviceParentId) return SERVICE;
  const found = catalogue(world).find(line.sku);
  if (!found) return VANISHED;
  const { product, variant } = found;
  // Infinity lets `Math.min` below keep the stock as it is when a product has no limit. With 50 in
  // stock and a limit of 2, the record says 2.
  const { attributes = {}, maxQuantity = Infinity } = product.traits;
  const details = variantDetails(variant, product.traits, world.now());
  const availability = availabilityOf(variant, line.pickUpFromStoreId);
  // Same-day deliveries also have a store id, so they get empty delivery dates, as pickups and
  // gift cards do.
  const isShipped = !line.pickUpFromStoreId && !line.giftCardInfo;
  return {
    unitListPrice: variant.prices.list,
    isRestricted: Boolean(attributes.appRestricted),
    isDropship: Boolean(attributes.shipDropship),
    dropShipDays: attributes.dropShipDays?.[0] ?? 0,
    containsForeverChemicals: details.containsForeverChemicals ?? false,
    variationValues: line.giftCardInfo
      ? giftCardValues(line.giftCardInfo)
      : chosenValues(product, variant),
    availability: {
      ...availability,
      availableQuantity: Math.min(availability.availableQuantity, maxQuantity),
    },
    minDeliveryDate: (isShipped && details.deliveryEstimate?.min) || '',
    maxDeliveryDate: (isShipped && details.deliveryEstimate?.max) || '',
    imageUrl: mediaAddress(
      picturePath(line.giftCardInfo?.giftCardOptionId || (variant.pictures[0] ?? '')),
    ),
  };
}

/** A line as the mobile API sends it. */
export function lineRecord(world: World, lines: CartLine[], line: CartLine) {
  // These three are taken out so that the raw gift card details and `giftOf` don't reach the
  // record.
  const { giftCardInfo, giftOf, registryId = '', ...kept } = line;
  // The product's data is spread last and wins over the line's. That is how the name of a vanished
  // product replaces the name stored on the line.
  return {
    ...kept,
    price: priceOfLine(world, lines, line),
    isGiftCard: Boolean(giftCardInfo),
    isFreeGiftItem: Boolean(giftOf),
    registryId,
    registryType: registries(world).get(registryId)?.registryType ?? null,
    serviceChildId:
      lines.find(({ serviceParentId }) => serviceParentId === line.itemId)?.itemId ?? null,
    ...productOnLine(world, line),
  };
}

export type LineRecord = ReturnType<typeof lineRecord>;
