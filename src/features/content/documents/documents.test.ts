import { expect, test, vi } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { getOffersContent, getPlpFilterContent } from './operations';
import { selectPlpFilterToggleSlotContent } from './selectors';

const sandbox = testSandbox();

const found = (deliveryKey: string) => ({ content: { _meta: { deliveryKey } } });

test.each([
  ['a list', [found('one'), found('two')], ['one', 'two']],
  ['a single document', found('one'), ['one']],
  ['nothing', undefined, []],
])('reads the answer for many keys when it holds %s', async (_, responses, keys) => {
  sandbox().trouble({ path: '/amplience/content/fetch', status: 200, body: { responses } });
  const onSuccess = vi.fn();
  const { store } = testApp();
  const answer = await store
    .dispatch(getOffersContent({ payload: ['one', 'two'], onSuccess }))
    .unwrap();
  expect(answer.responses.map(({ content }) => content?._meta?.deliveryKey)).toEqual(keys);
  expect(onSuccess).toHaveBeenCalledOnce();
});

test('drops the filter switch of the product lists when it fails to load again', async () => {
  const { store } = testApp();
  const selectToggle = selectPlpFilterToggleSlotContent();
  await store.dispatch(getPlpFilterContent());
  expect(selectToggle(store.getState())).toMatchObject({ toggleText: expect.any(String) });
  sandbox().trouble({ path: '/amplience/content/key/plp-filter-slot', status: 500 });
  await store.dispatch(getPlpFilterContent());
  expect(selectToggle(store.getState())).toBeNull();
});
