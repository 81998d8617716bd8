import { randomUUID } from 'node:crypto';
import { type Account, accountOf, accounts } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import { choiceName, picturePath, variantDetails } from '../catalogue/details';
import { daysAfter } from '../days';
import { bodyOf, number, shape, text } from '../http/body';
import { mediaAddress, withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { part, type World } from '../world';

interface SavedList {
  id: string;
  name: string;
  description: string;
  /** The codes that were saved, the last one at the end. */
  skus: string[];
}

/** What card holders begin with: something of each kind, and an idea for somebody else. */
const FIRST_LISTS = {
  'Summer trip': [
    'Quorvel First Kayak Lesson',
    'Farholm Clay Day 12 Gauge Target Loads',
    'Quillfoot Gable Sneakers',
    'Marrowby Back Nine Club Set',
    'Tarnfell Ridgeline Tent',
    'Drifthollow Heron 10 Kayak',
    'Tarnfell Cairn 65 Backpack',
    'Quillfoot Court Royal Sneakers',
  ],
  'Gifts for Dad': ['Oakhollow Fireside Chair'],
};

/** The lists by customer id, in their order. */
export const savedLists = part((world) => {
  const { named } = catalogue(world);
  const firstLists = () =>
    Object.entries(FIRST_LISTS).map(([name, titles], at) => ({
      id: `l${at + 1}`,
      name,
      description: '',
      skus: titles.map((title) => named(title).id),
    }));
  const listsOf = ({ record }: Account): SavedList[] => (record.hasQuorvelVisa ? firstLists() : []);
  return new Map(
    [...accounts(world).values()].map((account) => [account.record.customerId, listsOf(account)]),
  );
});

function ownLists(c: RequestContext): SavedList[] {
  const { customerId } = accountOf(c).record;
  const lists = savedLists(c.var.world).get(customerId) ?? [];
  savedLists(c.var.world).set(customerId, lists);
  return lists;
}

const ownList = (c: RequestContext): SavedList =>
  ownLists(c).find(({ id }) => id === c.req.param('id')) ?? refuse(404, 'The list was not found');

const PRICE_SHOWN = { priceInStore: 'Store', priceInCart: 'Cart' };

/** A saved product as it is now: it goes by the code that was saved. */
function itemRecord(world: World, sku: string) {
  const { product, variant } =
    catalogue(world).find(sku) ?? refuse(404, 'This product is no longer available.');
  const { traits } = product;
  const { buying = 'normal', priceShown, cardHoldersFirst, attributes } = traits;
  const { list: original, sale: modified } = variant.prices;
  return {
    itemId: sku,
    sku,
    name: product.title,
    imageUrl: mediaAddress(picturePath(variant.pictures[0] ?? '')),
    isRestricted: Boolean(attributes?.appRestricted),
    isEvent: Boolean(attributes?.isEvent),
    variationValues: Object.fromEntries(
      product.choices.map((choice) => [choiceName(choice), variant.values[choice.id]]),
    ),
    price: {
      original,
      modified: modified < original ? modified : null,
      restriction: priceShown ? PRICE_SHOWN[priceShown] : null,
    },
    productDropDetails: cardHoldersFirst
      ? {
          startDate: daysAfter(world.now(), -1).toISOString(),
          endDate: daysAfter(world.now(), cardHoldersFirst).toISOString(),
          appText: 'Card holders shop this one first.',
        }
      : null,
    availability: variantDetails(variant, traits, world.now()).availability,
    buyingOptions: {
      normal: buying === 'normal',
      inStorePickup: buying === 'instorepickup',
      shipToOnly: buying === 'shiptoonly',
    },
  };
}

const PREVIEWED = 5;

function listRecord(world: World, { skus, ...list }: SavedList) {
  const previewed = skus.slice(-PREVIEWED).reverse();
  return {
    ...list,
    itemCount: skus.length,
    itemsPreview: previewed.map((sku) => {
      const { name, imageUrl } = itemRecord(world, sku);
      return { id: sku, name, imageUrl };
    }),
  };
}

const names = { name: text, description: text };

function checkName(name: string): void {
  if (!name.trim()) refuse(400, 'Please name your list.');
}

export const savedListRoutes = routes()
  .get('/wishlist', (c) =>
    c.json(
      withMedia(
        c,
        ownLists(c).map((list) => listRecord(c.var.world, list)),
      ),
    ),
  )
  .post('/wishlist', async (c) => {
    const registrant = shape({ email: text, firstName: text, lastName: text });
    const { name, description } = await bodyOf(c, { ...names, registrant });
    checkName(name);
    const list = { id: randomUUID(), name, description, skus: [] };
    ownLists(c).push(list);
    return c.json(listRecord(c.var.world, list));
  })
  .put('/wishlist/:id/rename', async (c) => {
    const { name, description } = await bodyOf(c, names);
    checkName(name);
    const list = Object.assign(ownList(c), { name, description });
    return c.json(withMedia(c, listRecord(c.var.world, list)));
  })
  .delete('/wishlist/:id', (c) => {
    const lists = ownLists(c);
    lists.splice(lists.indexOf(ownList(c)), 1);
    return c.body(null, 204);
  })
  .get('/wishlist/:id', (c) => {
    const { id, name, skus } = ownList(c);
    const items = skus.map((sku) => itemRecord(c.var.world, sku));
    return c.json(withMedia(c, { id, name, items }));
  })
  .post('/wishlist/:id/items', async (c) => {
    const { sku, quantity } = await bodyOf(c, { sku: text, quantity: number });
    const { skus } = ownList(c);
    if (quantity < 1) refuse(400, 'Please choose a quantity.');
    const item = itemRecord(c.var.world, sku);
    if (!skus.includes(sku)) skus.push(sku);
    return c.json(withMedia(c, item));
  })
  // This takes an item out.
  .put('/wishlist/:id/items', async (c) => {
    const { itemId } = await bodyOf(c, { itemId: text });
    const { skus } = ownList(c);
    if (!skus.includes(itemId)) refuse(404, 'The item is not in this list');
    skus.splice(skus.indexOf(itemId), 1);
    return c.body(null, 204);
  });
