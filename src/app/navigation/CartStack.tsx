import type { StackNavigationOptions } from '@react-navigation/stack';
import { CartStackScreens } from '@/core/routes';
import { CartScreenOptions } from '@/features/cart/screen/CartScreenOptions';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { ProductReviewScreenOptions } from '@/features/reviews/list/ProductReviewScreenOptions';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: CartStackScreens.CART,
    component: lazyScreen('CartScreen'),
    belongsTo: 'shopper',
    options: CartScreenOptions,
  },
  {
    name: CartStackScreens.PRODUCT,
    component: lazyScreen('ProductScreen'),
    belongsTo: 'shopper',
    getId: idIn('id'),
  },
  {
    name: CartStackScreens.PRODUCT_IMAGE_GALLERY,
    component: lazyScreen('CarouselScreen'),
    belongsTo: 'shopper',
    options: CarouselScreenOptions,
  },
  { name: CartStackScreens.NOTICE, component: lazyScreen('NoticeScreen'), belongsTo: 'shopper' },
  {
    name: CartStackScreens.REVIEWS,
    component: lazyScreen('ProductReviewScreen'),
    belongsTo: 'shopper',
    getId: idIn('productId'),
    options: ProductReviewScreenOptions,
  },
  {
    name: CartStackScreens.GIFT_MESSAGE,
    component: lazyScreen('GiftMessageScreen'),
    belongsTo: 'shopper',
  },
  {
    name: CartStackScreens.PRODUCT_DETAILS,
    component: lazyScreen('ProductDetailsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: CartStackScreens.CAMPAIGN,
    component: lazyScreen('CampaignScreen'),
    belongsTo: 'shopper',
    getId: idIn('campaignId', 'screenId'),
  },
  {
    name: CartStackScreens.OFFERS,
    component: lazyScreen('AccountOffersScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: CartStackScreens.OFFER_DETAILS,
    component: lazyScreen('AccountOfferDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('offerKey'),
    options: gray,
  },
];

/** The cart and the pages that it opens. */
export const CartStack = () => <PageStack routes={ROUTES} />;
