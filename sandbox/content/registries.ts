import { background, cta, INK, image, item, page } from './document';

/** Links to the form for a new registry of this type. */
const kind = (headline: string, bodyCopy: string, picture: string, eventType: string) => ({
  headline,
  headlineColor: INK,
  bodyCopy,
  bodyCopyColor: '#4b4f54',
  image: image(picture),
  imageAlt: headline,
  ctas: [cta('Create', { urlSlug: `/s?hash=registry&id=create&eventType=${eventType}` })],
});

/** The landing page for registries. The app inserts the shopper's own after the second item. */
export const registryPage = () =>
  page('Registry', [
    item('image-banner', 'registry-welcome', {
      mobileImage: image('gift-table'),
      imageAltText: 'A gift card on a table',
      fullWidth: true,
    }),
    item('text-divider', 'registry-title', { message: 'Ask for what you will use' }),
    item('collection-module', 'registry-kinds', {
      background: background(),
      columnBackgroundColor: '#f4f5f3',
      columns: [
        kind('Wedding', 'A tent for two', 'tent-Snow-Blush-front', 'wedding'),
        kind('Baby', 'First steps outside', 'scooter-Sky-Sunflower-front', 'baby'),
        kind('Holiday', 'One list for everyone', 'beanie-Crimson-Snow-front', 'holiday'),
        kind('Anything', 'No reason needed', 'duffel-Forest-Dune-front', 'other'),
      ],
    }),
  ]);
