/*
 * Lets a signed-in customer list, activate, deactivate, add and delete offers. Each route reaches
 * the offers through one helper that refuses employees, so the rule holds everywhere. Changes are
 * made directly on the offer or map that the helper returns.
 */
import { accountOf } from '../accounts';
import { bodyOf, listOf, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { accountOffersOf, giveOffer } from '../wallet/accountOffers';
import { findOffer } from '../wallet/offers';

function ownOffers(c: RequestContext) {
  const { customerId, employeeNumber } = accountOf(c).record;
  if (employeeNumber) refuse(403, 'Employees are not eligible for offers.');
  return { customerId, offers: accountOffersOf(c.var.world, customerId) };
}

/**
 * Refuses employees with 403 before it looks for the key, then answers 404 if the customer doesn't
 * hold that offer.
 */
const ownOffer = (c: RequestContext) =>
  ownOffers(c).offers.get(c.req.param('offerKey') ?? '') ?? refuse(404, 'The offer was not found');

export const offerRoutes = routes()
  .get('/offers', (c) => c.json([...ownOffers(c).offers.values()]))
  .put('/offers/activate/:offerKey', async (c) => {
    await bodyOf(c, {});
    const offer = ownOffer(c);
    if (offer.status === 'Redeemed') refuse(409, 'This offer has already been redeemed.');
    if (offer.status === 'Expired') refuse(409, 'This offer has expired.');
    offer.status = 'Active';
    return c.json(offer);
  })
  .put('/offers/deactivate/:offerKey', async (c) => {
    await bodyOf(c, {});
    const offer = ownOffer(c);
    // Only an active offer changes. One with another status, such as Redeemed, is returned as it
    // is, without an error.
    if (offer.status === 'Active') offer.status = 'Available';
    return c.json(offer);
  })
  .post('/offers/create', async (c) => {
    const { offerKeys } = await bodyOf(c, { offerKeys: listOf(text) });
    const { customerId } = ownOffers(c);
    // All keys are checked before the first offer is given, so a list with an unknown key adds
    // nothing.
    const unknown = offerKeys.find((key) => !findOffer(key));
    if (unknown) refuse(400, `There is no offer "${unknown}"`);
    for (const key of offerKeys) giveOffer(c.var.world, customerId, key);
    return c.json({});
  })
  .delete('/offers/:offerKey', (c) => {
    ownOffers(c).offers.delete(ownOffer(c).key);
    return c.body(null, 204);
  });
