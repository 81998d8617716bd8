/*
 * Tests the operations, reducer and selectors for content together, without rendering. A test
 * prepares sandbox responses, dispatches to a new store, and checks the operation's result or what
 * a selector reads from the state.
 */
import { expect, test, vi } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { getContentPage, getOffersContent, getPlpFilterContent } from './operations';
import { ContentTypeSchemas } from './schemas';
import {
  createSelectSlotContentModule,
  selectDeliveryIds,
  selectPlpFilterToggleSlotContent,
} from './selectors';

const sandbox = testSandbox();

const found = (deliveryKey: string) => ({ content: { _meta: { deliveryKey } } });

test.each([
  ['an array', [found('one'), found('two')], ['one', 'two']],
  ['a single document', found('one'), ['one']],
  ['nothing', undefined, []],
])('loads documents when the response contains %s', async (_, responses, keys) => {
  // Two keys fit into one group of 12, so a single request is sent and this one response answers
  // it. The reader wraps the value in an array and flattens it, which makes a lone document a list
  // of one.
  sandbox().trouble({ path: '/amplience/content/fetch', status: 200, body: { responses } });
  const onSuccess = vi.fn();
  const { store } = testApp();
  const answer = await store
    .dispatch(getOffersContent({ payload: ['one', 'two'], onSuccess }))
    .unwrap();
  expect(answer.responses.map(({ content }) => content?._meta?.deliveryKey)).toEqual(keys);
  // An answer without documents still counts as a success, and the callback runs once per call,
  // not per document.
  expect(onSuccess).toHaveBeenCalledOnce();
});

test('removes the filter toggle of the product lists when reloading it fails', async () => {
  const { store } = testApp();
  // One memoized selector is used before and after the failure, so it must notice that the stored
  // filter changed.
  const selectToggle = selectPlpFilterToggleSlotContent();
  await store.dispatch(getPlpFilterContent());
  expect(selectToggle(store.getState())).toMatchObject({ toggleText: expect.any(String) });
  sandbox().trouble({ path: '/amplience/content/key/plp-filter-slot', status: 500 });
  await store.dispatch(getPlpFilterContent());
  // Unlike a page, which stays after a failed reload, the toggle is cleared.
  expect(selectToggle(store.getState())).toBeNull();
});

test('keeps the sneaker releases of each page apart', async () => {
  const { store } = testApp();
  const pages = ['Homepage', 'sneaker-release-calendar'];
  for (const page of pages) {
    const _meta = { schema: ContentTypeSchemas.SNEAKER_RELEASE, deliveryId: `release on ${page}` };
    const body = { content: { slots: [{ slotContent: [{ _meta }] }] } };
    sandbox().trouble({ path: `/amplience/content/key/${page}`, status: 200, body });
    await store.dispatch(getContentPage({ payload: page }));
  }
  // Checked only after both pages have loaded. Modules of all pages share one record, so if the
  // combined releases had the same id, the second page would have replaced those of the first.
  for (const page of pages) {
    const [id = ''] = selectDeliveryIds(store.getState(), page);
    expect(createSelectSlotContentModule()(store.getState(), id)).toMatchObject({
      releases: [{ _meta: { deliveryId: `release on ${page}` } }],
    });
  }
});
