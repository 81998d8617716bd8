/*
 * Runs the real review screens against a sandboxed server, from the draft in the store to the
 * review that the server holds. `beforeEach` gives each test a new app, a signed-in customer and
 * another product. Most tests then call `write` to fill the draft, `open` to show the form,
 * `press` to move on and `sent` to wait for the outcome. They check the toast, the current route,
 * the draft and the held reviews. The server's faults are set before the press that should meet
 * them.
 */
import { StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { ProductReviewStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { heldReviews } from '../../../../sandbox/routes/reviews';
import { addMediaToReview, type ReviewMedium, setProductReviewText, setStarRating } from '../slice';
import { ProductReviewConfirmationScreen } from './ProductReviewConfirmationScreen';
import { ProductReviewFeedbackScreen } from './ProductReviewFeedbackScreen';
import { ProductReviewTextAreaScreen } from './ProductReviewTextAreaScreen';
import { ProductReviewReviewerInfoScreen } from './reviewer/ProductReviewReviewerInfoScreen';

/**
 * Shared by the tests of this file, which is why some of them filter the held reviews by product.
 */
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
/** Each test reviews a different product. */
let productId = '';

const {
  PRODUCT_REVIEW_MAIN: FORM,
  PRODUCT_REVIEW_TEXT_AREA: TEXT,
  PRODUCT_REVIEW_REVIEWER_INFO: REVIEWER,
  PRODUCT_REVIEW_CONFIRMATION: THANKS,
} = ProductReviewStackScreens;

// The old session is deleted before the app is created, so that a guest or another customer from
// the previous test doesn't carry over.
beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  const { products } = catalogue(sandbox().world);
  // Moves on to the product after the last one used. If no product matches, `findIndex` gives -1
  // and -1 + 1 = 0 picks the first; after the product at index 0 comes the one at index 1.
  productId = products[products.findIndex(({ id }) => id === productId) + 1]?.id ?? '';
});

const draft = () => app.store.getState().reviews;
/**
 * The newest message, or undefined if there has been none.
 */
const toast = () => app.store.getState().toasts.toasts.at(-1)?.message;

const Stack = createStackNavigator();
/**
 * Nests the review's screens in a stack of their own, so that a test can close or cover all of
 * them with one action on the outer stack.
 */
const Flow = () => (
  <Stack.Navigator>
    <Stack.Screen component={ProductReviewFeedbackScreen} name={FORM} />
    <Stack.Screen component={ProductReviewReviewerInfoScreen} name={REVIEWER} />
    <Stack.Screen component={ProductReviewConfirmationScreen} name={THANKS} />
  </Stack.Navigator>
);

/**
 * Draws the screens in one flat stack with an empty product page, and waits until the form's
 * requests have settled.
 */
async function open() {
  drawScreens(app.store, {
    Product: () => null,
    [FORM]: ProductReviewFeedbackScreen,
    [TEXT]: ProductReviewTextAreaScreen,
    [REVIEWER]: ProductReviewReviewerInfoScreen,
    [THANKS]: ProductReviewConfirmationScreen,
  });
  act(() => navigation.navigate(FORM, { productId }));
  await act(app.rest);
}
/**
 * Takes the last match, since a page further down the stack can have a button with the same label.
 * A string must match the whole name, so "Submit" doesn't find "Submit Review".
 */
const press = (label: string) =>
  fireEvent.click(screen.getAllByRole('button', { name: label }).at(-1) as HTMLElement);

/** Waits for the form's validation, then for the request. */
async function sent() {
  // `handleSubmit` validates asynchronously. Waiting for the app at once could end before the
  // request has even begun.
  await act(async () => {});
  await act(app.rest);
}

/**
 * Fills the draft directly in the store with a rating, a text above the minimum of 10 characters
 * and one photo. Call it before pressing "Submit Review", or the form refuses to go on.
 */
function write() {
  app.store.dispatch(setStarRating(4));
  app.store.dispatch(setProductReviewText('Kept us dry for three nights.'));
  const photoData = { base64: 'abc', width: 4, height: 3, fileName: 'tent.jpg' };
  const photo = { mediaType: 'photo', id: 'tent.jpg', caption: '', photoData, videoUrl: null };
  app.store.dispatch(addMediaToReview(photo as ReviewMedium));
}

// The rating is checked before the text: with neither, the first message is about the rating, and
// after 3 stars it is about the length. The title is typed but never submitted, yet a second visit
// still shows it.
test('requires a rating and a text, and keeps the draft when the shopper leaves', async () => {
  await open();
  press('Submit Review');
  expect(toast()).toBe('Please select an overall rating');
  fireEvent.click(screen.getByLabelText('3 stars'));
  press('Submit Review');
  expect(toast()).toBe('Your review must be at least 10 characters in length');
  fireEvent.change(screen.getByLabelText('Add a Title'), { target: { value: 'Dry' } });
  act(() => navigation.goBack());

  act(() => navigation.navigate(FORM, { productId }));
  expect(screen.getByDisplayValue('Dry')).toBeTruthy();
  expect(screen.getByLabelText('3 out of 5 stars')).toBeTruthy();
});

// Tests both sides of the limit: "Nine char" has 9 characters and is refused without reaching the
// draft, "Ten chars." has exactly 10 and is stored.
test('only accepts a text that is long enough', async () => {
  await open();
  press('Tell Us What You Think');
  const type = (value: string) =>
    fireEvent.change(screen.getByLabelText('Review'), { target: { value } });
  type('Nine char');
  press('Done');
  await act(async () => {});
  expect(toast()).toBe('Your review must be at least 10 characters in length');
  expect(draft().productReviewText).toBe('');
  type('Ten chars.');
  press('Done');
  await act(async () => {});
  expect(draft().productReviewText).toBe('Ten chars.');
  expect(navigation.getCurrentRoute()?.name).toBe(FORM);
});

test('sends a review once, and doesn’t return to the form', async () => {
  write();
  await open();
  press('Submit Review');
  // Two presses with no wait between them, as in a double tap. Only one review may reach the
  // server.
  press('Submit');
  press('Submit');
  await sent();
  // `splice(0)` takes out all held reviews, so `more` would contain a duplicate.
  const [review, ...more] = heldReviews(sandbox().world).splice(0);
  expect(more).toEqual([]);
  expect(review).toMatchObject({
    rating: 4,
    user: { firstName: 'Casey', nickName: '' },
    media: { photo: [{ caption: '', b64data: 'data:image/jpeg;base64,abc' }], video: [] },
  });
  // The thanks are the only route left, so going back can't lead to a form that was already sent.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([THANKS]);
  expect(draft()).toMatchObject({ starRating: 0, productReviewText: '', reviewMedia: [] });
});

test('prevents changes while the review is being sent, and then thanks the shopper', async () => {
  write();
  await open();
  press('Submit Review');
  press('Submit');
  // Goes back while the request is still running. The form's button must not be there, and the
  // thanks must still follow.
  await act(async () => navigation.goBack());
  expect(screen.queryByRole('button', { name: 'Submit Review' })).toBeNull();
  await sent();
  expect(navigation.getCurrentRoute()?.name).toBe(THANKS);
});

// The last value of a row is the route expected after going back, if that is possible. A closed
// form leaves the shopper on the product; a covered one has changed to the thanks beneath the page
// on top.
test.each([
  ['closed the form', StackActions.popTo('Product'), 'Product'],
  ['opened another page on top', StackActions.push('Product'), THANKS],
])('thanks a shopper who has %s', async (_, leave, afterwards) => {
  write();
  drawScreens(app.store, { Product: () => null, Flow });
  act(() => navigation.navigate('Flow', { screen: FORM, params: { productId } }));
  await act(app.rest);
  press('Submit Review');
  press('Submit');
  // The key of the root state addresses the outer stack, so the action applies to the whole `Flow`
  // and not to a screen inside it.
  act(() => navigation.dispatch({ ...leave, target: navigation.getRootState()?.key }));
  await sent();
  expect(toast()).toBe('Thank you for your review');
  expect(navigation.getCurrentRoute()?.name).toBe('Product');
  if (navigation.canGoBack()) await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe(afterwards);
});

/** Sends the review. Its response arrives when something else has happened. */
async function sendDuring(meanwhile: () => Promise<unknown>) {
  write();
  await open();
  press('Submit Review');
  // Must be set before the press. The promise resolves at the point where `meanwhile` may run,
  // with the response still outstanding.
  const arrival = sandbox().trouble({ path: '/v5/products/*/create-review', overtaken: true });
  press('Submit');
  await arrival;
  await act(async () => void (await meanwhile()));
  // Also removes any trouble that `meanwhile` has set up, so it can't affect the rest of the test.
  sandbox().clearTrouble();
  await sent();
}

test('clears the draft of a review that arrives while the session ends', async () => {
  await sendDuring(() => {
    // The failing refreshes turn the customer into a guest while the review is under way. The
    // review was accepted all the same, so its draft has to go.
    sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
    return authenticateUser();
  });
  expect(AuthService.isGuest).toBe(true);
  expect(draft()).toMatchObject({ starRating: 0, productReviewText: '', reviewMedia: [] });
  expect(navigation.getCurrentRoute()?.name).toBe(THANKS);
});

// The response belongs to the first customer. It must neither clear the text that the second one
// has written since nor show them the thanks.
test('keeps the draft of another customer who has signed in meanwhile', async () => {
  await sendDuring(async () => {
    await signIn(CUSTOMERS.new);
    app.store.dispatch(setProductReviewText('Too small for two.'));
  });
  expect(draft().productReviewText).toBe('Too small for two.');
  expect(navigation.getCurrentRoute()?.name).not.toBe(THANKS);
});

test('keeps the nickname of a guest who signs in before sending the review', async () => {
  await act(async () => void (await app.store.dispatch(authLogoutCustomer())));
  write();
  await open();
  press('Submit Review');
  fireEvent.change(screen.getByLabelText('Nickname'), { target: { value: 'Trailfox' } });
  press('Submit');
  // A guest has to give a first name, so this press sends nothing. After the sign-in the account
  // supplies "Casey", while the nickname stays in the form.
  expect(await screen.findByText('First name is required')).toBeTruthy();
  await act(async () => void (await signIn(CUSTOMERS.cardHolder)));
  await act(app.rest);
  press('Submit');
  await sent();
  const [review] = heldReviews(sandbox().world).filter((held) => held.productId === productId);
  expect(review?.user).toMatchObject({ firstName: 'Casey', nickName: 'Trailfox' });
});

test('can send a review after the account has failed to load once', async () => {
  // Enough failures to outlast repeated attempts, so the account is still missing when the
  // reviewer page opens.
  sandbox().trouble({ path: '/v5/account', status: 500, times: 99 });
  await signIn(CUSTOMERS.new);
  await app.rest();
  write();
  await open();
  press('Submit Review');
  await act(app.rest);
  sandbox().clearTrouble();
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  press('Submit');
  await sent();
  const [review] = heldReviews(sandbox().world).filter((held) => held.productId === productId);
  expect(review?.user).toMatchObject({ firstName: 'Nora' });
});

test('doesn’t post a review twice if the first response was lost', async () => {
  write();
  await open();
  press('Submit Review');
  // The server stores the review but its answer is lost. The second press must end in the thanks
  // with still only one review held.
  sandbox().trouble({ path: '/v5/products/*/create-review', drop: 'answer' });
  press('Submit');
  await sent();
  expect(toast()).toContain('could not confirm');
  press('Submit');
  await sent();
  expect(screen.getByText(/^Thank you/)).toBeTruthy();
  expect(heldReviews(sandbox().world).filter((held) => held.productId === productId)).toHaveLength(
    1,
  );
});

test('keeps the draft when the server refuses the review, and shows the reason', async () => {
  write();
  await open();
  press('Submit Review');
  const message = 'User has reviewed this product';
  sandbox().trouble({ path: '/v5/products/*/create-review', status: 400, body: { message } });
  press('Submit');
  await sent();
  // The toast is the server's message with "User" replaced by "You".
  expect(toast()).toBe('You has reviewed this product');
  expect(navigation.getCurrentRoute()?.name).toBe(REVIEWER);
  expect(draft().productReviewText).not.toBe('');
});
