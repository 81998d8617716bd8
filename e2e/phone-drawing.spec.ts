/*
 * Checks how a video, a map and the scanner's camera behave on the phone, and that the app
 * survives the loss of its activity. Each test starts the app as the same signed-in customer, then
 * sets the state of the video, map or camera by hand and reads what the app made of it. The video
 * tests share one phone, which is started anew before each of them.
 */
import { image, item } from '../sandbox/content/document';
import {
  BarcodeScanStackScreens,
  OrderTrackerStackScreens,
  RootStackScreens,
} from '../src/core/routes';
import { expect, type Phone, storageOf, test } from './phone';

const CUSTOMER = 'casey.cardwell';
const VIDEO = 'https://media.quorvel.test/trip.mp4';

test.describe('a video in a text of the editors', () => {
  let phone: Phone;

  test.beforeEach(async ({ sandbox, start }) => {
    const video = { videoURL: VIDEO, videoPlaceholderImage: image('tent') };
    // Has to be set before the app starts, so that the banner's first request gets it. The real
    // answer is ignored, so the account page shows a video whatever the sandbox holds.
    sandbox.trouble({
      path: '/amplience/content/key/myquorvel-banner',
      times: 9,
      rewrite: () => ({ content: item('video-module', 'trip', video) }),
    });
    phone = start(storageOf(sandbox, CUSTOMER));
    await phone.press('Account');
    await phone.press('Play video');
    // Each test below begins with a playing video, so an empty list later means that it was
    // stopped, not that it never started.
    await expect.poll(phone.videos.playing).toEqual([VIDEO]);
  });

  test('stops when the shopper leaves its page, and waits for them to play it again', async () => {
    await phone.press('Cart');
    await expect.poll(phone.videos.playing).toEqual([]);
    await phone.press('Account');
    await phone.see('Hi Casey');
    expect(phone.videos.playing()).toEqual([]);
  });

  test('isn’t heard if the shopper leaves the app before it has loaded', async () => {
    // The order matters: the video becomes ready only after the app has gone behind, and that
    // change must not start it.
    phone.setAppInFront(false);
    phone.videos.setStatus('readyToPlay');
    await expect.poll(phone.videos.playing).toEqual([]);
  });

  test('shows an error if it can’t be loaded', async () => {
    phone.videos.setStatus('error');
    await phone.see('This video could not be loaded');
    expect(phone.announced).toContain('This video could not be loaded');
    phone.videos.setStatus('readyToPlay');
    await expect.poll(phone.texts).not.toContain('This video could not be loaded');
  });
});

test('the map to an order’s store has a pin, and stays light on a phone in dark mode', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.see('Trending Now');
  phone.navigation.open(
    [RootStackScreens.ORDER_TRACKER_MODAL, OrderTrackerStackScreens.BOPIS_LANDING],
    {
      orderNumber: 'Q1000234',
    },
  );
  // The map view has to be drawn before it can report that it has loaded, and the pin is awaited
  // only after that.
  await phone.see('RNMapsMapView');
  phone.map.load();
  await phone.see('RNMapsMarker');
  expect(phone.map.followsDarkMode()).toBe(false);
});

test('the scanner tells the shopper if the phone can’t start the camera', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.see('Trending Now');
  phone.navigation.open([
    RootStackScreens.BARCODE_SCANNER,
    BarcodeScanStackScreens.BARCODE_SCANNER,
  ]);
  await expect.poll(phone.camera.isOn).toBe(true);
  phone.camera.fail();
  await phone.see(/^The camera can’t be used/);
});

test('the app goes on when a change of the text size makes Android replace its activity', async ({
  sandbox,
  start,
}) => {
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.press('Account');
  await phone.see('Hi Casey');
  phone.replaceActivity();
  // The new activity starts at the home page, so the account page is opened again to see that the
  // customer is still signed in.
  await phone.see('Trending Now');
  await phone.press('Account');
  await phone.see('Hi Casey');
});
