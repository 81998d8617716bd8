/*
 * Draws content modules through `ContentModuleFactory` and checks what they show and which links
 * they report. The `draw` helper surrounds each module with a test store and a press handler, so
 * tests can compare presses with a plain array. Documents come from the sandbox helpers and pass
 * through `keyedModuleOf`. A test may draw twice, and then both modules are in the document
 * together.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { AppAnalytics } from '@/core/reports/analytics';
import { testStore } from '@/testing/store';
import { cta, image, item } from '../../../../sandbox/content/document';
import { ContentModuleFactory } from '../display/ContentModuleFactory';
import { ContentModuleContext } from '../links/ContentModuleContext';
import type { EmbeddedText } from './app-text/model';
import { keyedModuleOf } from './moduleRecords';

/** Renders a document. Returns an array to which each press on a link adds the link's category. */
function draw(kind: string, fields: object, text: EmbeddedText = {}) {
  // A press without a link, or with one that has no category, adds `undefined`, so unexpected
  // presses still change the array.
  const ways: (string | undefined)[] = [];
  render(
    <Provider store={testStore().store}>
      <ContentModuleContext value={{ onPressContent: (link) => ways.push(link?.category) }}>
        <ContentModuleFactory module={keyedModuleOf(item(kind, 'one', fields))} {...text} />
      </ContentModuleContext>
    </Provider>,
  );
  // Still empty here. The handler keeps adding to this same array, so read it after the presses.
  return ways;
}

test('a column with a single button can be pressed itself, others can’t', () => {
  const logged = vi.spyOn(AppAnalytics, 'logEvent').mockImplementation(() => {});
  const ways = draw('collection-module', {
    columns: [
      { headline: 'One', ctas: [cta('Tents', { category: 'tents' })] },
      { headline: 'Two', ctas: [cta('Bikes', { category: 'bikes' }), cta('Balls', {})] },
      { headline: 'None' },
    ],
  });
  for (const headline of ['One', 'Two', 'None']) fireEvent.click(screen.getByText(headline));
  // Only 'One' has exactly one button, so its text follows that button's link. The columns with
  // two buttons and with none add nothing.
  expect(ways).toEqual(['tents']);
  // Pressing the column follows the link without logging a button press.
  expect(logged).not.toHaveBeenCalled();

  for (const label of ['Tents', 'Bikes']) fireEvent.click(screen.getByText(label));
  expect(ways).toEqual(['tents', 'tents', 'bikes']);
  expect(logged.mock.calls.flat()).toMatchObject([{ id: 'tents' }, { id: 'bikes' }]);
});

test('a slide and its button can have different links', () => {
  const ways = draw('content-slider', {
    slides: [
      {
        diImage: { image: image('first-snow') },
        imageAlt: 'Skis',
        imageLink: { category: 'winter' },
        ctas: [cta('Gloves', { category: 'gloves' })],
      },
    ],
  });
  fireEvent.click(screen.getByRole('link', { name: 'Skis' }));
  fireEvent.click(screen.getByRole('button', { name: 'Gloves' }));
  expect(ways).toEqual(['winter', 'gloves']);
});

test('shows the bottom image of a campaign below the text, and ignores it for banners', () => {
  const fields = {
    message: { headline: 'Snow' },
    image: { moduleImage: image('first-snow'), imageAlt: 'Skis', mobilePosition: 'bottom' },
  };
  draw('banner-module', fields);
  expect(screen.queryByLabelText('Skis')).toBeNull();
  draw('campaign-module', fields);
  // The banner drawn before is still in the document, so the first 'Snow' is its headline and the
  // second is the campaign's.
  const [, headline] = screen.getAllByText('Snow');
  const order = headline?.compareDocumentPosition(screen.getByLabelText('Skis'));
  expect(order).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
});

test('leaves out tiles and offers that are hidden on this phone', () => {
  draw('scroller', {
    links: [
      { label: 'Tents' },
      { label: 'Sleds', hideOnApp: { hideOnAndroid: true } },
      { label: 'Bikes', hideOnApp: { hideOnApple: true } },
    ],
  });
  // Sleds are hidden on Android and Bikes on Apple devices, so this list holds when the tests run
  // as Android.
  expect(screen.getAllByRole('link').map(({ textContent }) => textContent)).toEqual([
    'Tents',
    'Bikes',
  ]);
  draw('tolv', {
    settings: { hideOnApp: { hideOnAndroid: true } },
    headlineSection: { headlineTitle: '$30 off' },
  });
  expect(screen.queryByText('$30 off')).toBeNull();
});

test.each([
  [{ body: 'You must be' }, 21, 'You must be 21'],
  [{ headline: 'Proof of age' }, 21, 'Proof of age'],
  [{ body: 'Bring<br/>your ID', bodySpan: 'Always.' }, undefined, 'Bring\nyour ID Always.'],
  [{ body2: 'Later', bulletPoint: ['One', 'Two'] }, undefined, 'Later● One● Two'],
])('a text of %j for the minimum age %s is shown as %j', (block, ageRestrictionValue, shown) => {
  draw('app-text-module', { textModules: [block] }, { ageRestrictionValue });
  expect(document.body.textContent).toBe(shown);
});

test('starts a video when its image is pressed, or with the player’s own button if it has none', () => {
  const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  const videoURL = 'https://media.test/trip.mp4';
  draw('video-module', { videoURL, videoPlaceholderImage: image('lake-camp') });
  // With a placeholder image, the player is only mounted by the press.
  expect(document.querySelector('video')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Play video' }));
  expect(document.querySelector('video')?.src).toBe(videoURL);
  expect(play).toHaveBeenCalledOnce();

  draw('video-module', { videoURL });
  // The first video is still in the document, so two are expected. The second one appears without
  // a press, and the count of `play` calls stays at one.
  expect(document.querySelectorAll('video')).toHaveLength(2);
  expect(play).toHaveBeenCalledOnce();
});
