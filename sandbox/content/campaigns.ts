import { catalogue } from '../catalogue/catalogue';
import { picturePath } from '../catalogue/details';
import { MEDIA_HOST } from '../http/media';
import type { World } from '../world';
import { background, cta, INK, image, item, page, RED } from './document';

const DAY = 86_400_000;

export const lakeSeason = () =>
  page('Lake Season', [
    item('image-banner', 'lake-season-banner', {
      mobileImage: image('quiet-water'),
      imageAltText: 'A fishing rod by the lake',
      fullWidth: true,
    }),
    item('text-divider', 'lake-season-title', { message: 'Lake season', modulePadding: '24' }),
    item('algolia-recommender', 'lake-season-boats', {
      recommenderType: 'search',
      title: 'On the water',
      filterString: 'shop:Paddling',
      limit: 10,
    }),
    item('campaign-module', 'lake-season-night', {
      background: background('#24364a'),
      image: { moduleImage: image('night-camp'), mobilePosition: 'top', imagePadding: '0px' },
      message: {
        headline: 'Stay for the stars',
        headlineColor: INK,
        bodyCopy: 'A tent, a lantern, and something on the grill.',
        mobileTextSize: '2',
        colorBlock: '#ffffff',
      },
      ctas: [cta('Shop tents', { category: 'tents' })],
    }),
  ]);

/** Two lie behind the shopper, three ahead. */
export function sneakerReleases(world: World) {
  const release = (title: string, color: string, days: number) => {
    const { id, variants } = catalogue(world).named(title);
    const [shape, , accent] =
      variants
        .flatMap(({ pictures }) => pictures)
        .map((picture) => picture.split('-'))
        .find((parts) => parts[1] === color) ?? [];
    return item('sneaker-release', `release-${id}`, {
      productName: title,
      colorText: `${color} and ${accent}`,
      releaseDate: new Date(world.now().getTime() + days * DAY).toISOString(),
      image: `http://${MEDIA_HOST}${picturePath(`release-${shape}-${color}-${accent}`)}?w=1200`,
      imageAltText: title,
      link: { productID: id },
    });
  };
  return [
    release('Quillfoot Court Royal Sneakers', 'Snow', -21),
    release('Stridemoor Arcade 84 Sneakers', 'Crimson', -3),
    release('Stridemoor Halfpipe Sneakers', 'Forest', 5),
    release('Quillfoot Gable Sneakers', 'Crimson', 33),
    release('Quillfoot Court Royal Mid Sneakers', 'Blush', 19),
  ];
}

export const sneakerCalendar = (world: World) =>
  page('Sneaker Release Calendar', sneakerReleases(world));

const landing = (
  name: string,
  picture: string,
  headline: string,
  bodyCopy: string,
  label: string,
) =>
  page(name, [
    item('centered-campaign', `${name}-welcome`, {
      background: background('#eef2f4'),
      message: {
        headline,
        headlineColor: INK,
        bodyCopy,
        bodyCopyColor: INK,
        headlineImage: image(picture),
        headlineImageAlt: 'The Quorvel card',
        headlineImagePosition: 'above headline',
        mobileTextSize: '3',
      },
      ctas: [cta(label, { category: 'all' }, { bgColor: RED })],
    }),
    item('rich-text-json', `${name}-points`, {
      text: [
        {
          type: 'markdown',
          data: '### How it works\n\n- Points on every purchase\n- Rewards twice a year',
        },
      ],
    }),
  ]);

/** What the card's landing page shows to each kind of shopper. */
export const cardPages = {
  visanoncardholder: () =>
    landing(
      'noncardholder',
      'card-standard',
      '$30 off today',
      'Apply in two minutes.',
      'Keep shopping',
    ),
  cardholder: () =>
    landing(
      'my-card',
      'card-standard',
      'Three points a dollar',
      'Thank you for carrying it.',
      'Earn points',
    ),
  premiercardholder: () =>
    landing(
      'my-premier',
      'card-premier',
      'Five points a dollar',
      'The most we give.',
      'Earn points',
    ),
};
