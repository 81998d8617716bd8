/*
 * Answers store lookups from the fixed `STORES` list, with `address` as the common part of the
 * list and detail responses.
 */
import { STORES, type Store } from '../catalogue/stores';
import { refuse, routes } from '../http/routes';

const address = ({ id, name, street, zip, state, latitude, longitude }: Store) => ({
  id,
  name,
  address1: street,
  address2: '',
  city: name,
  zip,
  stateCode: state,
  latitude,
  longitude,
  distance: 0,
  inventoryId: `inventory-${id}`,
  phone: `92055501${id.slice(1)}`,
  pickupEligible: true,
});

/**
 * The position in `STORES` decides the delivery flags: the first three stores have both, the next
 * three only `sameDayDeliveryEnabled`.
 */
export const storeRoutes = routes()
  .get('/stores', (c) =>
    c.json(
      STORES.map((store, place) => ({
        ...address(store),
        key: store.key,
        sameDayDeliveryEnabled: place < 6,
        withinSameDayDeliveryRadius: place < 3,
      })),
    ),
  )
  .get('/stores/geolocation', (c) => {
    // The default is evaluated only if `STORES` is empty. This route must stay above
    // `/stores/:id`, which would take "geolocation" for an id.
    const [{ zip, latitude, longitude } = refuse(404, 'No store')] = STORES;
    return c.json({ location: { postal: zip, latitude, longitude } });
  })
  .get('/stores/:id', (c) => {
    const store = STORES.find(({ id }) => id === c.req.param('id')) ?? refuse(404, 'No such store');
    return c.json({ ...address(store), curbsidePhone: '9205550177', features: ['Bike repair'] });
  });
