/*
 * Checks the sandbox's content the way the app gets it, by fetching documents from the content API
 * and reading the answers. The first test walks through whole pages and follows their references
 * to categories, products and pictures. The others cover batches and the opening hours of stores.
 * Hours depend on the sandbox's clock, so those tests set `world.now` before they fetch.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import { closingSoonMessage, isStoreOpen } from '@/features/stores/hours/openingHours';
import { StoreHoursContentModel } from '@/features/stores/models';
import { testSandbox } from '@/testing/sandbox';
import { catalogue, KINDS } from '../catalogue/catalogue';
import { categories } from '../catalogue/menus';

const sandbox = testSandbox();

// Runs after a failed test too, so a faked Date can't leak into the next one.
afterEach(() => vi.useRealTimers());

const content = async (key: string) => {
  const answer = await fetch(
    `${EnvironmentConfig.AMPLIENCE_API_BASEURL}content/key/${key}?depth=all`,
  );
  return { status: answer.status, body: await answer.json() };
};

/** All values of a property in a document, at any depth. */
function all(document: unknown, name: string): unknown[] {
  // An array that is itself the value of the property is collected whole, as one entry. That is
  // why the lists of pinned products are flattened by the caller.
  if (Array.isArray(document)) return document.flatMap((one) => all(one, name));
  // `typeof null` is 'object', so null needs its own check; Object.entries would throw on it.
  if (typeof document !== 'object' || document === null) return [];
  // A matching value is both collected and searched: for the name 'a', { a: { a: 1 } } gives { a:
  // 1 } and then 1.
  return Object.entries(document).flatMap(([key, value]) => [
    ...(key === name ? [value] : []),
    ...all(value, name),
  ]);
}

/**
 * A page is checked only if its key is in this list, so a new page needs an entry here.
 */
const PAGES = [
  'Homepage',
  'lake-season',
  'first-snow',
  'home-court',
  'sneaker-release-calendar',
  'visanoncardholder',
  'cardholder',
  'premiercardholder',
  'registry',
  'Wedding-Registry-Header',
];

test.each(PAGES)('%s refers only to pictures, categories and products that exist', async (key) => {
  const { body } = await content(key);

  // The ids must not be empty, or an answer without any content would pass the checks below.
  const ids = all(body, 'deliveryId');
  expect(ids).not.toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);

  const keys = categories(KINDS).map((category) => category.key);
  // Empty categories are dropped first, since they name nothing to look up.
  expect(keys).toEqual(expect.arrayContaining(all(body, 'category').filter(Boolean)));

  const { find } = catalogue(sandbox().world);
  const products = [...all(body, 'productID'), ...all(body, 'pinnedProducts').flat()];
  expect(products.filter((id) => !find(String(id)))).toEqual([]);

  // Counts the pictures by walking the document, apart from the pattern below. The pattern needs
  // name, endpoint and host side by side in the order that `image` writes them; if that order
  // changes, the two counts differ and the test fails instead of skipping pictures.
  const pictures = all(body, 'endpoint').length;
  const addresses = JSON.stringify(body).matchAll(
    /"name":"([^"]+)","endpoint":"(\w+)","defaultHost":"([^"]+)"/g,
  );
  const answers = await Promise.all(
    [...addresses].map(([, name, endpoint, host]) =>
      fetch(reachable(`https://${host}/i/${endpoint}/${name}`)),
    ),
  );
  expect(answers).toHaveLength(pictures);
  expect(answers.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([]);
});

test('a batch has a result for each key, and at most twelve keys', async () => {
  const fetchKeys = (keys: string[]) =>
    fetch(`${EnvironmentConfig.AMPLIENCE_API_BASEURL}content/fetch`, {
      method: 'POST',
      body: JSON.stringify({ requests: keys.map((key) => ({ key })) }),
    });
  // The unknown key gets an error in its own place, and the other result still arrives in the
  // order of the request.
  const { responses } = await (await fetchKeys(['098', 'nothing'])).json();
  expect(responses).toMatchObject([
    { content: { general: { bopisOff: false } } },
    { error: { data: { deliveryKey: 'nothing' } } },
  ]);
  // Thirteen copies of one key are refused, so the limit counts requests and not different keys.
  expect((await fetchKeys(Array(13).fill('098'))).status).toBe(400);
});

test('one store is always open, and another one is closed on Sundays', async () => {
  const { body } = await content('126-hours');
  // Opening and closing at the same midnight stands for a whole day.
  expect(body.content).toMatchObject({ wednesdayOpen: '12:00 AM', wednesdayClose: '12:00 AM' });
  expect((await content('045-hours')).body.content.isClosedSunday).toBe(true);
});

test.each(['00:00', '00:30', '01:00', '02:10', '08:59', '12:00', '20:30', '23:59'])(
  'at %s, orders can be picked up everywhere but at the closed store',
  async (time) => {
    // This day is a Wednesday, so the Wednesday fields are the ones to read. Store '034' is the
    // closed one.
    const now = new Date(`2024-06-12T${time}:00`);
    sandbox().world.now = () => now;
    for (const id of ['012', '034', '072', '098']) {
      const { wednesdayOpen, wednesdayClose } = (await content(`${id}-hours`)).body.content;
      expect(isStoreOpen(now, wednesdayOpen, wednesdayClose), id).toBe(id !== '034');
    }
  },
);

// In these rows the closing time is the first quarter hour at least 15 minutes ahead: at 08:46,
// 9:00 is only 14 minutes away, so it is 9:15. Late in the evening it stops at 11:59 PM, which
// keeps it on the same day.
test.each([
  ['00:00', '12:15 AM'],
  ['08:46', '9:15 AM'],
  ['12:00', '12:15 PM'],
  ['23:31', '11:59 PM'],
  ['23:57', '11:59 PM'],
])('at %s, the app warns that a store closes at %s', async (time, closing) => {
  const now = new Date(`2024-06-12T${time}`);
  sandbox().world.now = () => now;
  // The app's side is given no time, so Date must agree with the sandbox's clock. Only Date is
  // faked; real timers keep running for the fetch.
  vi.useFakeTimers({ now, toFake: ['Date'] });
  const { body } = await content('023-hours');
  expect(closingSoonMessage(StoreHoursContentModel(body.content))).toContain(`at ${closing}`);
});
