/*
 * Tests the media gallery with a review that is put straight into the store. `open` fills the
 * store and draws the screen, `swipeTo` imitates a swipe, and `players` reads from the button
 * labels which videos are playing. The last test checks `videoIdOf` by itself.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { testApp } from '@/testing/app';
import { drawScreens } from '@/testing/screens';
import { ReviewDetailsModel } from '../models';
import { getReviews } from '../operations';
import { videoIdOf } from '../video';
import { ProductReviewMediaGalleryScreen } from './ProductReviewMediaGalleryScreen';

const video = { url: 'https://youtu.be/same', caption: 'How it folds' };

function open(media: object) {
  const { store } = testApp();
  const query = { productId: 'P1', Offset: 0, Limit: 24 };
  // The id is a number here, while the route passes it as text, so the test also relies on the
  // selector matching the two.
  const page = ReviewDetailsModel({ reviews: [{ id: 7, nickName: 'Ana', media }] });
  store.dispatch(getReviews.pending('', query));
  store.dispatch(getReviews.fulfilled(page, '', query, {}));
  drawScreens(
    store,
    { Gallery: ProductReviewMediaGalleryScreen },
    { productId: 'P1', reviewId: '7' },
  );
}
const players = () =>
  screen.getAllByRole('button', { name: /video$/ }).map((one) => one.getAttribute('aria-label'));

const WIDTH = 390;

function swipeTo(place: number) {
  // Climbs from the caption to its slide, and from there to the scrolling row. Another wrapper
  // around either would make this find the wrong element.
  const slide = screen.getAllByText('How it folds')[0]?.parentElement?.parentElement;
  const row = slide?.parentElement?.parentElement as HTMLElement;
  Object.defineProperty(row, 'offsetHeight', { configurable: true, value: WIDTH });
  // The second slide, at place 1, starts at 390.
  row.scrollLeft = place * WIDTH;
  fireEvent.scroll(row);
}

test('only plays a video while it is in front, even if it starts late', () => {
  // The width must be set before the screen is drawn, because slides and scroll steps are both
  // sized by the window.
  Object.defineProperty(document.documentElement, 'clientWidth', { value: WIDTH });
  fireEvent(window, new Event('resize'));
  open({ video: [video, video] });
  const [first, second] = screen.getAllByRole('button', { name: 'Play video' });
  fireEvent.click(first as HTMLElement);
  expect(players()).toEqual(['Pause video', 'Play video']);
  swipeTo(1);
  expect(players()).toEqual(['Play video', 'Play video']);
  // Starts the first video while the second slide is in front, as a slow connection would. The
  // screen has to stop it again.
  fireEvent.click(first as HTMLElement);
  expect(players()).toEqual(['Play video', 'Play video']);
  fireEvent.click(second as HTMLElement);
  expect(players()).toEqual(['Play video', 'Pause video']);
});

test('says that a photo couldn’t be loaded', () => {
  const pictures: HTMLElement[] = [];
  // Collects every image that the code creates, so that the test can make it fail. `push` returns
  // the new length, so the first image is at 1 - 1 = 0.
  vi.stubGlobal('Image', function load() {
    return pictures[pictures.push(document.createElement('img')) - 1];
  });
  open({ photo: [{ normalUrl: 'https://photos.example/gone.jpg', caption: 'At the lake' }] });
  for (const picture of pictures) fireEvent.error(picture);
  vi.unstubAllGlobals();
  expect(screen.getByText('This photo could not be loaded')).toBeTruthy();
});

test.each([
  ['https://www.youtube.com/watch?v=a-B_9&t=3', 'a-B_9'],
  ['https://youtube.com/<script>', ''],
  ['https://video.example/v/abc', ''],
])('finds the video id in %s: “%s”', (link, id) => {
  expect(videoIdOf(link)).toBe(id);
});
