/*
 * Checks which single target a content link leads to. Navigation, search and the browser are
 * replaced by recorders that write to one list, so a test sees both what was called and in which
 * order.
 */
import { expect, test, vi } from 'vitest';
import { type ContentLink, handleCTABehavior } from './handleCTABehavior';

const PAIR = { attributeName: 'brand', attributeValue: 'Tarnfell' };

/** Where a link leads: the calls of the navigation, the search and the browser. */
function follow(link: ContentLink, title = 'Shop now') {
  const ways: unknown[][] = [];
  const tell =
    (way: string) =>
    (...args: unknown[]) => {
      ways.push([way, ...args]);
    };
  // Returns null as no window is opened, and records only the address.
  vi.spyOn(window, 'open').mockImplementation((url) => {
    ways.push(['browser', url]);
    return null;
  });
  // Dispatched operations never run, so no page is loaded and no error callback fires.
  const dispatch = () => ({}) as never;
  const navigation = { navigate: tell('navigate'), push: tell('push') } as never;
  // The lock always agrees here, so only the choice of target is tested.
  handleCTABehavior(dispatch, () => true, navigation, tell('search'), title, link, '');
  return ways;
}

// The first row also has a `pageID`, which proves that the registry goes first; the third does the
// same for a page over a category. In the last row two ids become one more attribute after the
// link's own.
test.each<[string, ContentLink, unknown[]]>([
  [
    'the registry before all else',
    { urlSlug: 'registry', pageID: 'lake' },
    ['navigate', 'Account Tab', expect.objectContaining({ screen: 'Registry Screen Stack' })],
  ],
  [
    'the sneaker calendar',
    { urlSlug: '/sneaker-release-calendar' },
    [
      'push',
      'Explore Campaign',
      { campaignId: 'sneaker-release-calendar', campaignTitle: 'Sneaker Release Calendar' },
    ],
  ],
  [
    'a page',
    { pageID: 'lake', category: 'boats' },
    ['push', 'Explore Campaign', { campaignId: 'lake' }],
  ],
  ['a category', { category: 'boats', onSale: true }, ['search', [], 'boats', true, 'Shop now']],
  [
    'several products',
    { productID: '1|2', attributes: [PAIR] },
    [
      'search',
      [PAIR, { attributeName: 'objectID', attributeValue: '1|2' }],
      'all',
      false,
      'Shop now',
    ],
  ],
])('a content link leads to %s', (_, link, way) => {
  // Comparing the whole list also proves that nothing else was called.
  expect(follow(link)).toEqual([way]);
});

test('a link without a target leads nowhere', () => {
  expect(follow({})).toEqual([]);
});

test.each(['/journal', 'journal'])('"%s" is a page of our own site', async (urlSlug) => {
  const ways = follow({ urlSlug });
  // The browser may be called after `follow` has returned, so the list is polled. The pattern
  // allows just one slash on each side of "site", with or without a leading slash in the slug.
  await expect.poll(() => ways).toEqual([['browser', expect.stringMatching(/\w\/site\/journal$/)]]);
});
