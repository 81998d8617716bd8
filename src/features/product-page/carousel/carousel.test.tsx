import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer, setSelectedVariants } from '@/features/products/state/slice';
import { product, variant } from '@/testing/products';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { ImageCarousel } from './ImageCarousel';

/**
 * Stands in for the gallery and prints its route params as JSON, so that a test can read what was
 * passed.
 */
const Opened = () => <>{JSON.stringify(useRoute().params)}</>;
const Page = () => (
  <ProductIdContextProvider id="P1">
    <ImageCarousel width={400} />
  </ProductIdContextProvider>
);
const PageFromList = () => (
  <ProductIdContextProvider id="P1">
    <ImageCarousel standIn={{ uri: 'https://pictures.example/list?' }} width={400} />
  </ProductIdContextProvider>
);

const files = (color: string, ...names: string[]) =>
  names.map((name) => `https://pictures.example/${color}-${name}`);

/**
 * The keys of `images` become the colors, in the given order. No color is selected at first, so
 * the carousel has the pictures of all of them.
 */
function open(images: Record<string, string[]>, screen = Page) {
  const { store } = testStore({ products: productsReducer });
  const colors = Object.keys(images);
  const variants = colors.map((color) => variant(color, { color }, { images: images[color] }));
  const payload = { id: 'P1' };
  store.dispatch(getProduct.fulfilled(product({ color: colors }, variants), '', { payload }, {}));
  const { container } = drawScreens(store, {
    Product: screen,
    [ExploreStackScreens.PRODUCT_CAROUSEL]: Opened,
  });
  return { container, store };
}

const pictures = (container: HTMLElement) =>
  [...container.querySelectorAll('img')].flatMap(
    ({ src }) => /pictures\.example\/([^/]+)\?/.exec(src)?.[1] ?? [],
  );

const ROUND = ['1', '2', '3', '4', '5', '6', '7'];

test('loads pictures as the shopper gets near them, and starts at the first one for another color', () => {
  const { container, store } = open({
    Red: files('red', ...ROUND),
    Blue: files('blue', ...ROUND),
  });
  // The first page is in front and two more are loaded ahead. There is nothing before it.
  expect(pictures(container)).toEqual(['red-1', 'red-2', 'red-3']);
  const [first] = screen.getAllByRole('img');
  const row = first?.parentElement?.parentElement as HTMLElement;
  Object.defineProperty(row, 'offsetHeight', { value: 360 });
  // Pages are 0.9 * 400 = 360 wide, so this brings page 4, `red-5`, to the front. Two pages on
  // each side make `red-3` to `red-7`.
  row.scrollLeft = 4 * 360;
  fireEvent.scroll(row);
  expect(pictures(container)).toEqual(['red-3', 'red-4', 'red-5', 'red-6', 'red-7']);
  const toggleBlue = () =>
    act(
      () => void store.dispatch(setSelectedVariants({ groupId: 'color', id: 'colorBlue' }, 'P1')),
    );
  toggleBlue();
  expect(pictures(container)).toEqual(['blue-1', 'blue-2', 'blue-3']);
  expect(row.scrollLeft).toBe(0);
  // Choosing the same value again clears the choice, so the red pictures return.
  toggleBlue();
  expect(pictures(container)).toEqual(['red-1', 'red-2', 'red-3']);
});

test('keeps the picture of the list if the first picture fails to load, unless another color is chosen', () => {
  const { store } = open({ Red: files('red', '1'), Blue: files('blue', '1') }, PageFromList);
  const inFront = () => {
    const [first] = screen.getAllByRole('img', { name: 'zoomed in product image' });
    return [...(first?.querySelectorAll('img') ?? [])].at(-1) as HTMLImageElement;
  };
  expect(inFront().src).toContain('red-1');
  fireEvent.error(inFront());
  expect(inFront().src).toContain('/list');
  fireEvent.load(inFront());
  act(() => void store.dispatch(setSelectedVariants({ groupId: 'color', id: 'colorBlue' }, 'P1')));
  fireEvent.error(inFront());
  expect(inFront().src).not.toMatch(/list|blue-1/);
});

// The full order is red, blue, green with two pictures each. Starting at `blue-2` moves the three
// before it to the end, so `green-1` and `green-2` follow. An unknown name leaves the order alone.
test.each([
  ['blue-2', ['blue-2', 'green-1', 'green-2']],
  ['unknown', ['red-1', 'red-2', 'blue-1']],
  ['', ['red-1', 'red-2', 'blue-1']],
])('starts with the picture "%s" of the card, unless another color is chosen', (name, first) => {
  // Host and query differ from the product's pictures on purpose, because only the file name may
  // count.
  const card = { uri: `https://lists.example/${name}?w=500` };
  const { container, store } = open(
    { Red: files('red', '1', '2'), Blue: files('blue', '1', '2'), Green: files('green', '1', '2') },
    () => (
      <ProductIdContextProvider id="P1">
        <ImageCarousel standIn={card} width={400} />
      </ProductIdContextProvider>
    ),
  );
  const toggleGreen = () =>
    act(
      () => void store.dispatch(setSelectedVariants({ groupId: 'color', id: 'colorGreen' }, 'P1')),
    );
  expect(pictures(container)).toEqual(first);
  toggleGreen();
  // None of the green pictures has the card's file name, so they keep their own order.
  expect(pictures(container)).toEqual(['green-1', 'green-2']);
  toggleGreen();
  expect(pictures(container)).toEqual(first);
});

test('opens a picture in full screen, without the videos', () => {
  // The first two names are recognized as videos, which leaves one picture for the gallery.
  open({ Red: files('red', 'videos/a.mp4', 'youtu.be/b', 'c') });
  fireEvent.click(screen.getByRole('img', { name: 'zoomed in product image' }));
  const opened = screen.getByText(/indexOfImageToDisplay/).textContent ?? '';
  const { images, indexOfImageToDisplay } = JSON.parse(opened);
  expect(images).toHaveLength(1);
  // The picture is at index 2 in the carousel but at 0 in the gallery, so the index has to belong
  // to the filtered list.
  expect(images[indexOfImageToDisplay].uri).toContain('/red-c?');
});
