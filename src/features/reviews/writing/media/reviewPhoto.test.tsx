/*
 * Tests that a review survives when Android ends the app during a photo pick. Each test writes a
 * draft, leaves the gallery open, simulates a restart and opens a review form again. The store is
 * new after the restart, so a text that comes back was kept outside it. The helpers share `app`,
 * which is replaced on the way.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { ProductReviewStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn, simulateRestart } from '@/testing/session';
import { setProductReviewText, setProductReviewTitle, setStarRating } from '../../slice';
import { ProductReviewFeedbackScreen } from '../ProductReviewFeedbackScreen';
import { ProductReviewVerifyPhotoScreen } from './ProductReviewVerifyPhotoScreen';

/**
 * Vitest moves `vi.mock` above the imports, so the object that its factory returns has to be
 * hoisted as well.
 */
const picker = vi.hoisted(() => ({
  launchImageLibraryAsync: vi.fn(),
  getPendingResultAsync: vi.fn(),
}));
vi.mock('expo-image-picker', () => picker);
// Tests get the browser's version by default. This is the phone's.
vi.mock('@/platform/jpeg', () => vi.importActual('@/platform/jpeg.ts'));
vi.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    // The address ends up in the photo's data, so that a test can tell which file the photo came
    // from.
    manipulate: (uri: string) => ({
      release() {},
      renderAsync: async () => ({
        release() {},
        saveAsync: async () => ({ base64: `photo in ${uri}`, width: 4, height: 3 }),
      }),
    }),
  },
}));

testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  // By default, no photo is waiting from an earlier run.
  picker.getPendingResultAsync.mockResolvedValue(null);
});

const { PRODUCT_REVIEW_MAIN: FORM, PRODUCT_REVIEW_VERIFY_PHOTO: PHOTO } = ProductReviewStackScreens;

async function open(productId: string) {
  // A test can open several forms, so the screens of the last one are removed first.
  cleanup();
  drawScreens(app.store, {
    Product: () => null,
    [FORM]: ProductReviewFeedbackScreen,
    [PHOTO]: ProductReviewVerifyPhotoScreen,
  });
  act(() => navigation.navigate(FORM, { productId }));
  await act(app.rest);
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/** Writes a review and opens the gallery. Android then ends the app. */
async function writeUntilTheAppEnds() {
  app.store.dispatch(setStarRating(4));
  app.store.dispatch(setProductReviewTitle('Dry'));
  app.store.dispatch(setProductReviewText('Kept us dry for three nights.'));
  await open('tent');
  // The promise never settles, so the pick doesn't finish and the stored draft isn't cleared.
  picker.launchImageLibraryAsync.mockReturnValue(new Promise(() => {}));
  press('Add a Photo or Video');
  press('Select a Photo');
  // The draft is stored before the gallery opens, so the restart waits for the gallery.
  await vi.waitFor(() => expect(picker.launchImageLibraryAsync).toHaveBeenCalled());
  await simulateRestart();
  app = testApp();
}
/**
 * Reads `app` at each call, so it follows the switch to the new store.
 */
const draft = () => app.store.getState().reviews;

test('restores the review and its photo if Android ended the app while the gallery was open', async () => {
  await writeUntilTheAppEnds();
  // The stored draft belongs to the tent, so the form for another product stays empty and leaves
  // the draft for later.
  await open('lantern');
  expect(draft().productReviewText).toBe('');

  const assets = [{ uri: 'file:///cache/tent.jpg', width: 4, height: 3 }];
  picker.getPendingResultAsync.mockResolvedValue({ canceled: false, assets });
  await open('tent');
  // This button is on the preview page, so finding it shows that the restored photo opened that
  // page.
  press('Looks Good');
  await act(app.rest);
  expect(screen.getByDisplayValue('Dry')).toBeTruthy();
  expect(screen.getByText('Kept us dry for three nights.')).toBeTruthy();
  expect(screen.getByLabelText('4 out of 5 stars')).toBeTruthy();
  expect(draft().reviewMedia[0]?.photoData?.base64).toBe('photo in file:///cache/tent.jpg');
});

test('restores the text if the photo is lost, but not over another review', async () => {
  await writeUntilTheAppEnds();
  // The hook treats a failed lookup as no photo, so the form stays open.
  picker.getPendingResultAsync.mockRejectedValue(new Error('The file is gone'));
  // Typed after the restart, this must not be replaced by the stored text, even though both are
  // for the same product.
  app.store.dispatch(setProductReviewText('It has never creaked.'));
  await open('tent');
  expect(screen.getByText('It has never creaked.')).toBeTruthy();

  // This time nothing is typed after the restart, so the stored text comes back.
  await writeUntilTheAppEnds();
  await open('tent');
  expect(screen.getByText('Kept us dry for three nights.')).toBeTruthy();
});

test('never shows the review to another customer', async () => {
  await writeUntilTheAppEnds();
  await signIn(CUSTOMERS.new);
  await app.rest();
  await open('tent');
  expect(screen.getByText('Tell Us What You Think')).toBeTruthy();
  // The store is checked as well as the screen; a rating of 0 means none.
  expect(draft()).toMatchObject({ productReviewText: '', productReviewTitle: '', starRating: 0 });
});
