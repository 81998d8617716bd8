/*
 * Builds sneaker release items dated relative to the world's clock, and a calendar page that holds
 * them. Names, colors and ids come from the catalogue.
 */
import { catalogue } from '../catalogue/catalogue';
import { picturePath } from '../catalogue/details';
import { daysAfter } from '../days';
import { mediaAddress } from '../http/media';
import type { World } from '../world';
import { item, page } from './document';

/** Two past and three upcoming releases. */
export function sneakerReleases(world: World) {
  // A negative days puts the release in the past.
  const release = (title: string, color: string, days: number) => {
    const { id, variants } = catalogue(world).named(title);
    // Picture names have the form shape-color-accent-side: 'runningShoe-Crimson-Snow-front' gives
    // shape 'runningShoe' and accent 'Snow' for the color 'Crimson'. The color has to occur in one
    // of the product's pictures.
    const [shape, , accent] =
      variants
        .flatMap(({ pictures }) => pictures)
        .map((picture) => picture.split('-'))
        .find((parts) => parts[1] === color) ?? [];
    return item('sneaker-release', `release-${id}`, {
      productName: title,
      colorText: `${color} and ${accent}`,
      releaseDate: daysAfter(world.now(), days).toISOString(),
      image: `${mediaAddress(picturePath(`release-${shape}-${color}-${accent}`))}?w=1200`,
      imageAltText: title,
      link: { productID: id },
    });
  };
  // Not in date order: 33 days comes before 19.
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
