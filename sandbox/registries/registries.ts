/*
 * Makes the sandbox's first registries and records gifts bought for them. The fixtures are built
 * from short wish tuples and two helpers that fill in defaults, one for the registries of a single
 * customer and one for owners without an account. The result is a map by id for each world.
 * buyGifts raises the counts on the line objects in that map, so whoever reads the same map
 * afterwards sees the purchases.
 */
import { dayAsSent } from '@/core/dates/format';
import { catalogue } from '../catalogue/catalogue';
import { daysAfter } from '../days';
import { perWorld, type World } from '../world';
import type { Registry, RegistryLine } from './registry';

/** A product's title, how many are wanted and already bought, and other fields of its line. */
type Wish = [title: string, wanted: number, bought?: number, more?: Partial<RegistryLine>];

/** One line of each kind. */
const WEDDING_WISHES: Wish[] = [
  ['Tarnfell Ridgeline Tent', 1, 0, { isMostWanted: true }],
  ['Emberkettle Tundra Box 45 Cooler', 1, 1],
  ['Oakhollow Fireside Chair', 4, 1],
  ['Emberkettle Hearth Lantern', 2, 3],
  ['Quillfoot Gable Sneakers', 1],
  ['Farholm Whittler Knife', 1],
  ['Quorvel First Kayak Lesson', 2],
  ['Marrowby Back Nine Club Set', 1, 0, { hasNoCategory: true }],
  ['Farholm Clay Day 20 Gauge Target Loads', 2],
];

/**
 * Only the first two words of the name are used, and a missing one becomes an empty string. Street
 * and phone are the same for all addresses.
 */
const at = (city: string, stateProvince: string, postalCode: string, name: string) => {
  const [first = '', last = ''] = name.split(' ');
  return {
    name: { first, last },
    address1: '12 Larch Lane',
    address2: '',
    city,
    stateProvince,
    postalCode,
    phone: '5552343322',
  };
};

/**
 * The name should be two words: further words are dropped from the last name, and only the first
 * space becomes a dot in the email address.
 */
const person = (name: string) => {
  const [firstName = '', lastName = ''] = name.split(' ');
  const email = `${name.toLowerCase().replace(' ', '.')}@quorvel.example`;
  return { firstName, lastName, email };
};

/**
 * All dates are counted from the world's clock, so an event stays as far ahead or behind whenever
 * the world starts.
 */
function firstRegistries(world: World): Registry[] {
  // Products are looked up by title, so each title in the wishes has to match one in the
  // catalogue.
  const { named } = catalogue(world);
  const dayIn = (days: number) => dayAsSent(daysAfter(world.now(), days));
  // Line ids count from 1 within a registry: the third wish of 'rowan-wedding' gets the id
  // 'rowan-wedding-3'. The extra fields of a wish are spread last, so that they can replace a
  // default such as isMostWanted.
  const lines = (id: string, wishes: Wish[]): RegistryLine[] =>
    wishes.map(([title, requestedQuantity, purchasedQuantity = 0, more], place) => ({
      id: `${id}-${place + 1}`,
      sku: named(title).id,
      requestedQuantity,
      purchasedQuantity,
      isMostWanted: false,
      addedAt: daysAfter(world.now(), -9).toISOString(),
      ...more,
    }));

  // The given words come last and replace the defaults. The event date has no default, which is
  // why the type demands it.
  const own = (
    id: string,
    name: string,
    words: Partial<Registry> & Pick<Registry, 'eventDate'>,
  ) => ({
    id,
    name,
    ownerId: 'riley.rowan',
    registryType: 'Other' as const,
    customLink: id,
    privacy: 'public' as const,
    registrant: person('Riley Rowan'),
    lines: [],
    ...words,
  });
  /** A registry whose owner has no account in the sandbox. */
  const foreign = (
    id: string,
    name: string,
    words: Partial<Registry> & Pick<Registry, 'registryType'>,
  ) => ({
    id,
    name: `${name.split(' ')[1]} ${words.registryType}`,
    customLink: id,
    eventDate: dayIn(45),
    privacy: 'public' as const,
    registrant: person(name),
    lines: [],
    ...words,
  });

  // Together these cover the cases that differ elsewhere: each privacy, a past event, registries
  // without lines, and a line with more bought than wanted. A foreign registry is named after its
  // owner's last name and its type, so that of Hollis Hart is 'Hart Wedding'. The Smith registries
  // alternate between Wedding and Baby and rotate through three cities: place 0 is a wedding in
  // Millbrook in 10 days, and place 20 is a wedding in Copper Bay in 30 days.
  return [
    own('rowan-wedding', 'Riley and Jules', {
      registryType: 'Wedding',
      eventDate: dayIn(60),
      registryCode: 'RW-4471',
      coRegistrant: { firstName: 'Jules', lastName: 'Jardine', email: 'jules@jardine.example' },
      destination: { city: 'Millbrook', state: 'WI' },
      registryMessage: 'Come as you are. We would rather hike with you than own a toaster.',
      shippingAddress: at('Millbrook', 'WI', '53086', 'Riley Rowan'),
      lines: lines('rowan-wedding', WEDDING_WISHES),
    }),
    own('rowan-wishlist', 'Riley’s Winter Wishes', {
      registryType: 'Holiday',
      holidaySubType: 'everyone',
      hidePurchaseDetails: true,
      eventDate: dayIn(20),
      lines: lines('rowan-wishlist', [
        ['Frostmere Cornice Jacket', 1, 1],
        ['Tarnfell Summit Headlamp', 2],
      ]),
    }),
    own('rowan-cabin', 'A Roof over the Cabin', { eventDate: dayIn(200), privacy: 'private' }),
    own('rowan-baby', 'Baby Rowan', {
      registryType: 'Baby',
      privacy: 'shareable',
      eventDate: dayIn(-400),
      shippingAddress: at('Millbrook', 'WI', '53086', 'Riley Rowan'),
      lines: lines('rowan-baby', [['Pebble & Pine Little Camper Chair', 1, 1]]),
    }),

    foreign('registry-hart', 'Hollis Hart', {
      registryType: 'Wedding',
      destination: { city: 'Millbrook', state: 'WI' },
      registryMessage: 'Thank you for thinking of us!',
      coRegistrant: { firstName: 'Noa', lastName: 'Nash' },
      shippingAddress: at('Millbrook', 'WI', '53086', 'Hollis Hart'),
      lines: lines('registry-hart', WEDDING_WISHES),
    }),
    foreign('registry-birch', 'Bryn Birch', {
      registryType: 'Baby',
      shippingAddress: at('Pinecrest', 'IL', '61101', 'Bryn Birch'),
    }),
    foreign('wishlist-snow', 'Sascha Snow', {
      registryType: 'Holiday',
      holidaySubType: 'kids',
      shippingAddress: at('Copper Bay', 'MI', '49931', 'Sascha Snow'),
      lines: lines('wishlist-snow', [['Tarnfell Cairn 65 Backpack', 1]]),
    }),
    foreign('registry-quill', 'Quinn Quill', { registryType: 'Other', privacy: 'private' }),
    // Enough registries with the same name for two pages of search results.
    ...Array.from({ length: 21 }, (_, place) =>
      foreign(`registry-smith-${place + 1}`, 'Sam Smith', {
        registryType: place % 2 ? 'Baby' : 'Wedding',
        eventDate: dayIn(10 + place),
        destination: { city: ['Millbrook', 'Pinecrest', 'Copper Bay'][place % 3], state: 'WI' },
      }),
    ),
  ];
}

/** All registries by id. */
export const registries = perWorld(
  (world) => new Map(firstRegistries(world).map((registry) => [registry.id, registry])),
);

/** Records products that were bought for registries. */
export function buyGifts(
  world: World,
  gifts: Array<{ registryId?: string; sku: string; quantity: number }>,
): void {
  // Gifts are handled one by one, so two entries for the same line add up.
  for (const { registryId = '', sku, quantity } of gifts) {
    // The sku picks the first line that has it. A gift whose registry or line isn't found is
    // skipped without an error, and the others are still recorded.
    const line = registries(world)
      .get(registryId)
      ?.lines.find((one) => one.sku === sku);
    // The count may pass the requested quantity. The records show such a line with 0 remaining,
    // not with a negative number.
    if (line) line.purchasedQuantity += quantity;
  }
}
