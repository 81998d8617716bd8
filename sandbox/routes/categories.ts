/*
 * Answers with the category list and the app's menus, both built from the catalogue's `KINDS`,
 * while the seasonal entries are written out here.
 */
import { KINDS } from '../catalogue/catalogue';
import { categories, siteMenu } from '../catalogue/menus';
import { image } from '../content/document';
import { withMedia } from '../http/media';
import { routes } from '../http/routes';

export const categoryRoutes = routes()
  .get('/categories/details', (c) => c.json(categories(KINDS)))
  .get('/categories/menus', (c) => {
    // The site menu's links start with the origin of the request, so they lead back to the host
    // and port that the app called.
    const { origin } = new URL(c.req.url);
    // The icon's name is also the click id. The link is an object whose keys differ by target: a
    // page, a filtered category, a slug or a product.
    const seasonal = (menuItemName: string, icon: string, menuItemLink: object) => ({
      menuItemName,
      menuItemLink,
      menuItemIcon: image(icon),
      textColor: '#1d1d1d',
      clickID: icon,
      hideInCanada: true,
    });
    return c.json(
      withMedia(c, {
        siteMenu: siteMenu(KINDS, `${origin}/site/`),
        seasonalMenu: [
          seasonal('Lake Season', 'icon-kayak-Teal', { pageID: 'lake-season' }),
          seasonal('On Sale Now', 'icon-giftCard-Crimson', { category: 'all', onSale: true }),
          seasonal('Sneaker Release Calendar', 'icon-sneaker-Ember', {
            urlSlug: '/sneaker-release-calendar',
          }),
          seasonal('Gift Cards', 'icon-giftCard-Forest', { productID: 'GiftCard' }),
        ],
      }),
    );
  });
