/*
 * Lets customers create, change, delete and search gift registries, and lets others mark gifts as
 * purchased. All registries live in one map per world, and the handlers change its objects in
 * place. Changes to a registry or its list of items go through ownRegistry, while reading one and
 * marking purchases need only its id. The search route must stay ahead of the one for
 * "/registry/:id", which would otherwise take "search" for an id.
 */
import { randomUUID } from 'node:crypto';
import { accountOf } from '../accounts';
import { forgetRegistry } from '../cart/registryStatus';
import { catalogue } from '../catalogue/catalogue';
import { bodyOf, flag, number, object, optional, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { detailsRecord, listRecord, matchRecord } from '../registries/records';
import { registries } from '../registries/registries';
import type { Registrant, Registry, RegistryWords } from '../registries/registry';

/**
 * The array is new for each call, but it holds the stored registries themselves, not copies.
 */
const all = (c: RequestContext) => [...registries(c.var.world).values()];

const registryOf = (c: RequestContext): Registry =>
  registries(c.var.world).get(c.req.param('id') ?? '') ?? refuse(404, 'The registry was not found');

/** The registry in the path. Refuses everyone but its owner. */
function ownRegistry(c: RequestContext): Registry {
  // An unknown id is refused with a 404 before ownership is looked at, so the 403 is only for
  // registries that exist.
  const registry = registryOf(c);
  const { customerId } = accountOf(c).record;
  return registry.ownerId === customerId ? registry : refuse(403, 'This is not your registry');
}

const lineOf = ({ lines }: Registry, lineItemId: string) =>
  lines.find(({ id }) => id === lineItemId) ??
  refuse(404, 'The item is no longer on the registry.');

/**
 * Passes on the id of whoever asks, who needn't be the owner.
 */
const details = (c: RequestContext, registry: Registry) =>
  c.json(withMedia(c, detailsRecord(c.var.world, registry, sessionOf(c).customerId)));

/** Refuses a link that is invalid, or that another registry already has. */
function checkLink(c: RequestContext, link: string | undefined, id?: string): void {
  if (link === undefined) return;
  // Allows lowercase letters, digits and hyphens, and at least one of them: "our-day-2" passes,
  // while "Our Day" and an empty link don't.
  if (!/^[a-z0-9-]+$/.test(link)) refuse(400, 'Please choose another link.');
  // A new registry has no id to pass, so its link is compared with every other. An update passes
  // its own id, so sending the current link again isn't a conflict.
  if (all(c).some((one) => one.customLink === link && one.id !== id)) {
    refuse(409, 'This link is already taken. Please choose another one.');
  }
}

const WORDS = {
  registryType: text,
  name: text,
  customLink: text,
  eventDate: text,
  privacy: text,
  registrant: object,
};

/**
 * Both names must match in full, apart from upper and lower case. Without a registrant, the first
 * comparison is already false, so the second one can read lastName directly.
 */
const isNamed = (registrant: Registrant | undefined, firstName: string, lastName: string) =>
  registrant?.firstName.toLowerCase() === firstName.toLowerCase() &&
  registrant.lastName.toLowerCase() === lastName.toLowerCase();

export const registryRoutes = routes()
  .get('/registry', (c) => {
    const { customerId } = accountOf(c).record;
    return c.json(
      all(c)
        .filter(({ ownerId }) => ownerId === customerId)
        .map(listRecord),
    );
  })
  .post('/registry', async (c) => {
    const { customerId } = accountOf(c).record;
    const words = (await bodyOf(c, { email: text, ...WORDS })) as unknown as RegistryWords;
    if (!words.name) refuse(400, 'Please name your registry.');
    checkLink(c, words.customLink);
    // The id, the owner and the empty list come after the words from the request, so the request
    // can't set them.
    const registry: Registry = { ...words, id: randomUUID(), ownerId: customerId, lines: [] };
    // The code takes the first four characters of the id: "3f2a" at its start gives "RW-3f2a".
    if (words.registryType === 'Wedding') registry.registryCode = `RW-${registry.id.slice(0, 4)}`;
    registries(c.var.world).set(registry.id, registry);
    return details(c, registry);
  })
  .get('/registry/search', (c) => {
    sessionOf(c);
    const { firstName = '', lastName = '', limit = '20', offset = '0' } = c.req.query();
    // Only public registries are found, and a match with either registrant is enough.
    const found = all(c).filter(
      ({ privacy, registrant, coRegistrant }) =>
        privacy === 'public' &&
        [registrant, coRegistrant].some((one) => isNamed(one, firstName, lastName)),
    );
    const first = Number(offset);
    // The total is counted before the page is cut out, so it covers all matches.
    return c.json({
      results: found.slice(first, first + Number(limit)).map(matchRecord),
      total: found.length,
      limit: Number(limit),
      offset: first,
    });
  })
  .get('/registry/:id', (c) => details(c, registryOf(c)))
  .put('/registry/:id', async (c) => {
    const registry = ownRegistry(c);
    const updates = (await bodyOf(c, {})) as Partial<RegistryWords>;
    // Has to come before the assignment below. The registry is the stored object, so a refused
    // link would otherwise already be in it.
    checkLink(c, updates.customLink, registry.id);
    return details(c, Object.assign(registry, updates));
  })
  .delete('/registry/:id', (c) => {
    const { id } = ownRegistry(c);
    registries(c.var.world).delete(id);
    // The cart module keeps its own status for registries, so it has to be told about the deletion
    // separately.
    forgetRegistry(c.var.world, id);
    return c.body(null, 204);
  })
  .post('/registry/:id/items', async (c) => {
    const registry = ownRegistry(c);
    const { sku, quantity } = await bodyOf(c, { sku: text, quantity: number });
    if (!catalogue(c.var.world).find(sku)) refuse(404, 'This product is no longer available.');
    if (quantity < 1) refuse(400, 'Please choose a quantity.');
    // Each SKU is kept to one line here. Adding 2 and later 3 of the same SKU gives one line that
    // asks for 5.
    const line = registry.lines.find((one) => one.sku === sku);
    if (line) line.requestedQuantity += quantity;
    else {
      registry.lines.push({
        id: randomUUID(),
        sku,
        requestedQuantity: quantity,
        purchasedQuantity: 0,
        isMostWanted: false,
        addedAt: c.var.world.now().toISOString(),
      });
    }
    return details(c, registry);
  })
  .put('/registry/:id/items', async (c) => {
    const registry = ownRegistry(c);
    // The line's id is split off, so that only the changes are merged into the line. Quantities
    // sent here replace the old ones: a line that asked for 5 asks for 2 after an update with 2.
    const { lineItemId, ...updates } = await bodyOf(c, {
      lineItemId: text,
      isMostWanted: optional(flag),
      purchasedQuantity: optional(number),
      requestedQuantity: optional(number),
    });
    Object.assign(lineOf(registry, lineItemId), updates);
    return details(c, registry);
  })
  .delete('/registry/:id/items', async (c) => {
    const registry = ownRegistry(c);
    const { lineItemId } = await bodyOf(c, { lineItemId: text });
    // lineOf refuses unknown ids and returns an element of this array, so indexOf can't be -1 and
    // remove the wrong line.
    registry.lines.splice(registry.lines.indexOf(lineOf(registry, lineItemId)), 1);
    return details(c, registry);
  })
  // Guests can also mark gifts as purchased elsewhere.
  .put('/registry/:id/items/mark-as-purchased', async (c) => {
    sessionOf(c);
    const registry = registryOf(c);
    const { lineItemId, amountPurchased, firstName, lastName } = await bodyOf(c, {
      lineItemId: text,
      amountPurchased: number,
      firstName: text,
      lastName: text,
    });
    if (!firstName || !lastName) refuse(400, 'Please tell us your name.');
    if (amountPurchased < 1) refuse(400, 'Please choose a quantity.');
    // Adds to what was bought before: 1 purchased and 2 more make 3. The owner's update above sets
    // the number instead.
    lineOf(registry, lineItemId).purchasedQuantity += amountPurchased;
    return details(c, registry);
  });
