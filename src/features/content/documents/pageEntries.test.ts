/*
 * Tests how a raw page becomes an ordered list of ids and a record of modules. The `entries`
 * helper passes raw documents through `ContentPageModel` first, so the checks cover both steps:
 * the model removes what it can't read, and `entriesOf` removes what this app must not show and
 * combines the releases.
 */
import { expect, test } from 'vitest';
import { type ContentDocument, ContentPageModel } from './models';
import { entriesOf } from './pageEntries';
import { ContentTypeSchemas } from './schemas';

/**
 * The fields are spread last, at the top level of the document, where the models expect
 * `hideOnApp`, `locale` and `groups`.
 */
const item = (schema: string, deliveryId: string, fields: object = {}): ContentDocument => ({
  _meta: { schema, deliveryId, name: deliveryId },
  ...fields,
});

const { BANNER_MODULE, SNEAKER_RELEASE, PERSONALIZED_CONTENT_GROUP, STORY_MODULE } =
  ContentTypeSchemas;

const entries = (...slotContent: unknown[]) =>
  entriesOf('page', ContentPageModel({ slots: [{ slotContent }] }));

test('lists only modules for this app, and combines all sneaker releases', () => {
  const { deliveryIds, modules } = entries(
    item(BANNER_MODULE, 'first'),
    item(SNEAKER_RELEASE, 'red'),
    null,
    item('unknown', 'odd'),
    item(BANNER_MODULE, 'web only', { hideOnApp: { hideOnApp: true } }),
    item(BANNER_MODULE, 'other phone', { hideOnApp: { hideOnApple: true } }),
    item(BANNER_MODULE, 'canada', { locale: 'en-ca' }),
    item(SNEAKER_RELEASE, 'blue'),
    item(BANNER_MODULE, 'last'),
    item(BANNER_MODULE, 'first'),
  );
  // "red" and "blue" become one entry in the place of "red". "other phone" stays because it is
  // hidden only on Apple devices and the tests don't run as iOS. The repeated "first" stays in the
  // list, although the record holds it once.
  expect(deliveryIds).toEqual(['first', 'sneakerRelease-page', 'other phone', 'last', 'first']);
  expect(modules['sneakerRelease-page']).toMatchObject({
    releases: [{ _meta: { deliveryId: 'red' } }, { _meta: { deliveryId: 'blue' } }],
  });
});

test.each([{}, { slots: null }, { slots: [{}] }, { slots: [{ slotContent: 'none' }] }])(
  'a page with the content %j is empty',
  (content) => {
    // Missing, null or wrongly typed lists are read as empty ones, so a malformed page gives no
    // modules instead of an exception.
    expect(entriesOf('page', ContentPageModel(content)).deliveryIds).toEqual([]);
  },
);

test('keeps only modules that are allowed in a group', () => {
  // Both are known schemas, but a group accepts fewer kinds than a page. The story is dropped and
  // the group itself remains with the banner.
  const components = [item(STORY_MODULE, 'story'), item(BANNER_MODULE, 'banner')];
  const { modules } = entries(
    item(PERSONALIZED_CONTENT_GROUP, 'group', { groups: [{ components }] }),
  );
  expect(modules.group).toMatchObject({
    groups: [{ components: [{ _meta: { deliveryId: 'banner' } }] }],
  });
});
