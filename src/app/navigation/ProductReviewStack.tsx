import type { StackNavigationOptions } from '@react-navigation/stack';
import { ProductReviewStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_MAIN,
    component: lazyScreen('ProductReviewFeedbackScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_TEXT_AREA,
    component: lazyScreen('ProductReviewTextAreaScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_TERMS,
    component: lazyScreen('ProductReviewTermsScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO,
    component: lazyScreen('ProductReviewVerifyPhotoScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_LINK_VIDEO,
    component: lazyScreen('ProductReviewLinkVideoScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO,
    component: lazyScreen('ProductReviewReviewerInfoScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_CONFIRMATION,
    component: lazyScreen('ProductReviewConfirmationScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY,
    component: lazyScreen('ProductReviewMediaGalleryScreen'),
    belongsTo: 'shopper',
  },
];

/** Pages to write a review, and to view the photos of a review. */
export const ProductReviewStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ gestureEnabled: false, presentation: 'card' }} />
);
