import { expect, test } from 'vitest';
import { eventDayOf } from '../eventDay';
import { RegistryDetailsModel } from '../models';
import { formValuesOf, type RegistryEditForm, updatesOf } from './registryUpdates';

const wedding = {
  id: 'ours',
  name: 'Ours',
  registryType: 'Wedding',
  eventDate: '2027-06-14',
  privacy: 'shareable',
  customLink: 'https://go.quorvel.com/ours',
  registrant: { firstName: 'Riley', lastName: 'Rowan', email: 'riley@quorvel.example' },
  coRegistrant: { firstName: 'Jules', lastName: 'Jardine', email: 'jules@jardine.example' },
  destination: { city: 'Millbrook', state: 'WI' },
  shippingAddress: { name: { first: 'Riley', last: 'Rowan' }, address1: '12 Larch Lane' },
};
const wishlist = { ...wedding, registryType: 'Holiday', holidaySubType: 'kids' };

/** What is sent when only this has been changed. A wishlist's form hides some of the fields. */
function sent(
  source: typeof wedding | typeof wishlist,
  { values, ...edits }: Partial<Omit<RegistryEditForm, 'values'>> & { values?: object },
) {
  const registry = RegistryDetailsModel(source);
  const untouched = formValuesOf(registry);
  const isWishlist = { ...untouched, ...values }.registryType === 'Holiday';
  const hidden = {
    coRegistrantFirstName: undefined,
    coRegistrantLastName: undefined,
    destinationCity: undefined,
    destinationState: undefined,
  };
  const form = {
    values: { ...untouched, ...(isWishlist && hidden), ...values },
    eventDate: eventDayOf(source.eventDate)?.toDate() ?? null,
    isPrivate: false,
    hidePurchaseDetails: false,
  };
  return updatesOf({ ...form, ...edits }, registry);
}

test.each([
  ['nothing on a registry for those with its link', wedding, {}, {}],
  ['nothing on a wishlist', wishlist, {}, {}],
  ['the name', wedding, { values: { name: 'Ours!' } }, { name: 'Ours!' }],
  ['the switch', wedding, { isPrivate: true }, { privacy: 'private' }],
  ['the day, late in the evening', wedding, { eventDate: new Date(2027, 5, 14, 23) }, {}],
  ['the day', wedding, { eventDate: new Date(2027, 5, 15, 1) }, { eventDate: '2027-06-15' }],
  [
    'one name of two people',
    wedding,
    { values: { coRegistrantLastName: 'Rowan' } },
    { coRegistrant: { firstName: 'Jules', lastName: 'Rowan', email: 'jules@jardine.example' } },
  ],
  [
    'a co-registrant who is gone',
    wedding,
    { values: { coRegistrantFirstName: '', coRegistrantLastName: '' } },
    { coRegistrant: { firstName: '', lastName: '' } },
  ],
  ['the surprise', wishlist, { hidePurchaseDetails: true }, { hidePurchaseDetails: true }],
  [
    'a wedding that becomes a wishlist',
    wedding,
    { values: { registryType: 'Holiday', holidaySubType: 'everyone' } },
    { registryType: 'Holiday', hidePurchaseDetails: false, holidaySubType: 'everyone' },
  ],
])('%s', (_, registry, edits, updates) => {
  expect(sent(registry, edits)).toEqual(updates);
});
