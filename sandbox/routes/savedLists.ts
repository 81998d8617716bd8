/*
 * Lets customers create, rename, fill and delete their saved lists. Each handler finds the
 * customer through the account and then edits the stored arrays and objects directly, so nothing
 * is written back after a change. `listRecord` and `itemRecord` turn the stored codes into
 * responses.
 */
import { randomUUID } from 'node:crypto';
import { accountOf } from '../accounts';
import { bodyOf, number, shape, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { itemRecord, listRecord, type SavedList, savedLists } from '../savedLists';

function ownLists(c: RequestContext): SavedList[] {
  const { customerId } = accountOf(c).record;
  const lists = savedLists(c.var.world).get(customerId) ?? [];
  // Storing the array matters for a customer who had none: without it, a list pushed by the caller
  // would be lost.
  savedLists(c.var.world).set(customerId, lists);
  return lists;
}

/**
 * Searches just the customer's own lists, so the id of someone else's list also gives a 404.
 */
const ownList = (c: RequestContext): SavedList =>
  ownLists(c).find(({ id }) => id === c.req.param('id')) ?? refuse(404, 'The list was not found');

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
    // `Object.assign` changes the stored list itself and returns it; its id and codes stay.
    const list = Object.assign(ownList(c), { name, description });
    return c.json(withMedia(c, listRecord(c.var.world, list)));
  })
  .delete('/wishlist/:id', (c) => {
    const lists = ownLists(c);
    // `ownList` refuses an unknown id before `splice` runs, so the index is never -1.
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
    // Refuses an unknown code before it is saved; a saved one would make later reads of the list
    // fail.
    const item = itemRecord(c.var.world, sku);
    // The same product can be saved more than once.
    skus.push(sku);
    return c.json(withMedia(c, item));
  })
  // Despite its method and path, this removes an item.
  .put('/wishlist/:id/items', async (c) => {
    const { itemId } = await bodyOf(c, { itemId: text });
    const { skus } = ownList(c);
    if (!skus.includes(itemId)) refuse(404, 'The item is not in this list');
    // Removes every copy, as a code can be saved repeatedly: ['a', 'b', 'a'] without 'a' leaves
    // ['b'].
    while (skus.includes(itemId)) skus.splice(skus.indexOf(itemId), 1);
    return c.body(null, 204);
  });
