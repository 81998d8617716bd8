/*
 * Checks `updatesOf` without drawing the form. The helper `sent` builds the form as it would be
 * for an untouched registry, applies a few edits and returns the resulting updates. Each row of
 * the table names a case, its registry, the edits and the exact updates expected, so a value that
 * is sent needlessly fails the test too.
 */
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
/**
 * Keeps the wedding's co-registrant and destination, although a wishlist hides those fields. An
 * unchanged wishlist thus proves that hidden values aren't sent as cleared.
 */
const wishlist = { ...wedding, registryType: 'Holiday', holidaySubType: 'kids' };

/**
 * Returns what is sent if only these values were changed. Fields that are hidden for wishlists are
 * undefined.
 */
function sent(
  source: typeof wedding | typeof wishlist,
  { values, ...edits }: Partial<Omit<RegistryEditForm, 'values'>> & { values?: object },
) {
  const registry = RegistryDetailsModel(source);
  const untouched = formValuesOf(registry);
  // The edits come last, so a type chosen in the test decides which fields are hidden, not the
  // stored type.
  const isWishlist = { ...untouched, ...values }.registryType === 'Holiday';
  const hidden = {
    coRegistrantFirstName: undefined,
    coRegistrantLastName: undefined,
    destinationCity: undefined,
    destinationState: undefined,
  };
  // The order matters: `hidden` replaces stored values with undefined, and the test's own values
  // replace both. `isPrivate` is false because "shareable" isn't private.
  const form = {
    values: { ...untouched, ...(isWishlist && hidden), ...values },
    eventDate: eventDayOf(source.eventDate),
    isPrivate: false,
    hidePurchaseDetails: false,
  };
  return updatesOf({ ...form, ...edits }, registry);
}

// Months count from 0, so 5 is June. June 14 at 23:00 is still 2027-06-14 and gives no update,
// while June 15 at 01:00 gives 2027-06-15.
test.each([
  ['nothing, for an unchanged registry that is visible with the link', wedding, {}, {}],
  ['nothing, for an unchanged wishlist', wishlist, {}, {}],
  ['the name', wedding, { values: { name: 'Ours!' } }, { name: 'Ours!' }],
  ['the privacy switch', wedding, { isPrivate: true }, { privacy: 'private' }],
  [
    'nothing, for the same date late in the evening',
    wedding,
    { eventDate: new Date(2027, 5, 14, 23) },
    {},
  ],
  ['the date', wedding, { eventDate: new Date(2027, 5, 15, 1) }, { eventDate: '2027-06-15' }],
  [
    'both names, if one was changed',
    wedding,
    { values: { coRegistrantLastName: 'Rowan' } },
    { coRegistrant: { firstName: 'Jules', lastName: 'Rowan', email: 'jules@jardine.example' } },
  ],
  [
    'empty names, for a removed co-registrant',
    wedding,
    { values: { coRegistrantFirstName: '', coRegistrantLastName: '' } },
    { coRegistrant: { firstName: '', lastName: '' } },
  ],
  ['the surprise setting', wishlist, { hidePurchaseDetails: true }, { hidePurchaseDetails: true }],
  [
    'a wedding registry that becomes a wishlist',
    wedding,
    { values: { registryType: 'Holiday', holidaySubType: 'everyone' } },
    { registryType: 'Holiday', hidePurchaseDetails: false, holidaySubType: 'everyone' },
  ],
])('sends only what was changed: %s', (_, registry, edits, updates) => {
  expect(sent(registry, edits)).toEqual(updates);
});
