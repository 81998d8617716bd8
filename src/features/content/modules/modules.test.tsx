import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { AppAnalytics } from '@/core/reports/analytics';
import { testStore } from '@/testing/store';
import { cta, image, item } from '../../../../sandbox/content/document';
import { ContentModuleFactory } from '../frame/ContentModuleFactory';
import { ContentModuleContext } from '../press/ContentModuleContext';
import type { EmbeddedText } from './app-text/model';
import { keyedModuleOf } from './moduleRecords';

/** Draws a document, and lists the categories that its links lead to as they are pressed. */
function draw(kind: string, fields: object, text: EmbeddedText = {}) {
  const ways: (string | undefined)[] = [];
  render(
    <Provider store={testStore().store}>
      <ContentModuleContext value={{ onPressContent: (link) => ways.push(link?.category) }}>
        <ContentModuleFactory module={keyedModuleOf(item(kind, 'one', fields))} {...text} />
      </ContentModuleContext>
    </Provider>,
  );
  return ways;
}

test('a column with one button leads where the button does, one with more leads nowhere', () => {
  const logged = vi.spyOn(AppAnalytics, 'logEvent').mockImplementation(() => {});
  const ways = draw('collection-module', {
    columns: [
      { headline: 'One', ctas: [cta('Tents', { category: 'tents' })] },
      { headline: 'Two', ctas: [cta('Bikes', { category: 'bikes' }), cta('Balls', {})] },
      { headline: 'None' },
    ],
  });
  for (const headline of ['One', 'Two', 'None']) fireEvent.click(screen.getByText(headline));
  expect(ways).toEqual(['tents']);
  expect(logged).not.toHaveBeenCalled();

  for (const label of ['Tents', 'Bikes']) fireEvent.click(screen.getByText(label));
  expect(ways).toEqual(['tents', 'tents', 'bikes']);
  expect(logged.mock.calls.flat()).toMatchObject([{ id: 'tents' }, { id: 'bikes' }]);
});

test('a slide and the button on it lead to different places', () => {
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

test('a picture for the lower end stands under a campaign, and not in a banner', () => {
  const fields = {
    message: { headline: 'Snow' },
    image: { moduleImage: image('first-snow'), imageAlt: 'Skis', mobilePosition: 'bottom' },
  };
  draw('banner-module', fields);
  expect(screen.queryByLabelText('Skis')).toBeNull();
  draw('campaign-module', fields);
  const [, headline] = screen.getAllByText('Snow');
  const order = headline?.compareDocumentPosition(screen.getByLabelText('Skis'));
  expect(order).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
});

test('tiles and offers for other phones are left out', () => {
  draw('scroller', {
    links: [
      { label: 'Tents' },
      { label: 'Sleds', hideOnApp: { hideOnAndroid: true } },
      { label: 'Bikes', hideOnApp: { hideOnApple: true } },
    ],
  });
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
])('a notice of %j for the age %s reads %j', (block, ageRestrictionValue, shown) => {
  draw('app-text-module', { textModules: [block] }, { ageRestrictionValue });
  expect(document.body.textContent).toBe(shown);
});

test('a video begins when its picture is pressed; without one it waits for the player’s button', () => {
  const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  const videoURL = 'https://media.test/trip.mp4';
  draw('video-module', { videoURL, videoPlaceholderImage: image('lake-camp') });
  expect(document.querySelector('video')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Play video' }));
  expect(document.querySelector('video')?.src).toBe(videoURL);
  expect(play).toHaveBeenCalledOnce();

  draw('video-module', { videoURL });
  expect(document.querySelectorAll('video')).toHaveLength(2);
  expect(play).toHaveBeenCalledOnce();
});
