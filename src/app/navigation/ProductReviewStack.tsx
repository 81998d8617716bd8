import type { StackNavigationOptions } from '@react-navigation/stack';
import { ProductReviewStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_MAIN,
    component: later('ProductReviewFeedbackScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_TEXT_AREA,
    component: later('ProductReviewTextAreaScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_TERMS,
    component: later('ProductReviewTermsScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO,
    component: later('ProductReviewVerifyPhotoScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_LINK_VIDEO,
    component: later('ProductReviewLinkVideoScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO,
    component: later('ProductReviewReviewerInfoScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_CONFIRMATION,
    component: later('ProductReviewConfirmationScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY,
    component: later('ProductReviewMediaGalleryScreen'),
    belongsTo: 'shopper',
  },
];

/** Pages to write a review, and to view the photos of a review. */
export const ProductReviewStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ gestureEnabled: false, presentation: 'card' }} />
);
