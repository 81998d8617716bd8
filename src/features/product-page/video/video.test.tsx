/*
 * Follows a video from the product page or a carousel tile to its player, and checks the selectors
 * that sort addresses. `open` fills a store with one product and draws two screens, the page under
 * test and the video stack. The tests then press buttons by their spoken names, and tell the
 * players apart by whether a `video` element exists.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStackScreens } from '@/core/routes';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer } from '@/features/products/state/slice';
import { product, variant } from '@/testing/products';
import { drawScreens, navigation } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { selectCreateVideoCaptions, selectProductVideoDetails } from './media';
import { ProductDetailsVideoPlayer } from './ProductDetailsVideoPlayer';
import { VideoStack } from './VideoStack';
import { VideoTile } from './VideoTile';

const FILM = 'https://media.example/videos/camp.mp4';
const CLIP = 'https://youtu.be/tentpitching';

/**
 * Dispatches the fulfilled action directly, so the product is in the store without a request. The
 * id in the action and the id given to the provider must both be "P1", or the page would look up a
 * different product.
 */
function open(Page: () => React.ReactNode, expertContentMedia?: string) {
  const { store } = testStore({ products: productsReducer });
  const tent = product({}, [variant('P1', { expertContentMedia })]);
  store.dispatch(getProduct.fulfilled(tent, '', { payload: { id: 'P1' } }, {}));
  const Product = () => (
    <ProductIdContextProvider id="P1">
      <Page />
    </ProductIdContextProvider>
  );
  return drawScreens(store, { Product, [RootStackScreens.VIDEO]: VideoStack });
}

/**
 * Takes the last match because the page underneath can stay drawn with a button of the same name.
 * `getAllByRole` throws when nothing matches, so the last element exists.
 */
const press = (name: string) =>
  fireEvent.click(screen.getAllByRole('button', { name }).at(-1) as HTMLElement);

test('plays a YouTube video on the page, and stops when the shopper leaves', () => {
  open(ProductDetailsVideoPlayer, CLIP);
  press('Play video');
  expect(screen.getByRole('button', { name: 'Pause video' })).toBeTruthy();
  // Leaving runs the focus cleanup in `YouTubeVideo`, which sets `isPlaying` to false. The check
  // comes after the return, so it also shows that playback does not resume by itself.
  act(() => navigation.navigate(RootStackScreens.VIDEO));
  act(() => navigation.goBack());
  expect(screen.queryByRole('button', { name: 'Pause video' })).toBeNull();
});

test('opens other videos in full screen', () => {
  const { container } = open(ProductDetailsVideoPlayer, FILM);
  press('Play video');
  expect(container.querySelector('video')?.src).toBe(FILM);
});

// The first press opens the stack and the second starts the player there. The "?w=824" stands for
// the extra parameters that an address can carry, which must not end up in the id.
test('opens a YouTube video from the carousel in the YouTube player', () => {
  const { container } = open(() => <VideoTile style={{}} uri={`${CLIP}?w=824`} />);
  press('Play video');
  expect(container.querySelector('video')).toBeNull();
  press('Play video');
  expect(screen.getByRole('button', { name: 'Pause video' })).toBeTruthy();
});

// An empty state will do, since these selectors read only the address.
test('recognizes the type of a video by its URL', () => {
  const state = testStore({}).store.getState();
  const video = (uri: string) => selectProductVideoDetails(state, uri);
  expect(video('https://youtu.be/abc_1?t=5')).toEqual({ videoUrl: 'abc_1', videoType: 'youtube' });
  expect(video('https://media/a.mp4')).toMatchObject({ videoType: 'other' });
  expect(video('')).toEqual({ videoType: null });
  const uri = 'https://media/ecomm/videos/horizontal/a.mp4';
  expect(selectCreateVideoCaptions(state, { uri })).toBe('https://media/ecom/vtt/a-VC.vtt');
});
