import { accountOf } from '../accounts';
import { catalogue } from '../catalogue/catalogue';
import { picturePath } from '../catalogue/details';
import { mediaAddress, withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';

const TITLES = [
  'Tarnfell Ridgeline Tent',
  'Drifthollow Heron 10 Kayak',
  'Tarnfell Cairn 65 Backpack',
  'Quillfoot Court Royal Sneakers',
];

/** Who carries the retailer's card has saved something; the last product stands at the end. */
function listsOf(c: RequestContext) {
  if (!accountOf(c).record.hasQuorvelVisa) return [];
  const { named } = catalogue(c.var.world);
  const items = TITLES.map(named).map(({ id, title, variants }) => ({
    itemId: id,
    sku: id,
    name: title,
    imageUrl: mediaAddress(picturePath(variants[0]?.pictures[0] ?? '')),
  }));
  return [{ id: 'l1', name: 'Summer trip', items }];
}

export const savedListRoutes = routes()
  .get('/wishlist', (c) =>
    c.json(listsOf(c).map(({ items, ...list }) => ({ ...list, itemCount: items.length }))),
  )
  .get('/wishlist/:id', (c) => {
    const list = listsOf(c).find(({ id }) => id === c.req.param('id'));
    return c.json(withMedia(c, list ?? refuse(404, 'The list was not found')));
  });
