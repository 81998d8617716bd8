import { createStackNavigator } from '@react-navigation/stack';
import { ProductReviewStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

/** Writing a review, and looking at the pictures of one. */
export const ProductReviewStack = () => (
  <Stack.Navigator screenOptions={{ gestureEnabled: false, presentation: 'card' }}>
    <Stack.Screen
      component={later('ProductReviewFeedbackScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_MAIN}
    />
    <Stack.Screen
      component={later('ProductReviewTextAreaScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_TEXT_AREA}
      options={gray}
    />
    <Stack.Screen
      component={later('ProductReviewTermsScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_TERMS}
      options={gray}
    />
    <Stack.Screen
      component={later('ProductReviewVerifyPhotoScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO}
    />
    <Stack.Screen
      component={later('ProductReviewLinkVideoScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_LINK_VIDEO}
    />
    <Stack.Screen
      component={later('ProductReviewReviewerInfoScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO}
    />
    <Stack.Screen
      component={later('ProductReviewConfirmationScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_CONFIRMATION}
      options={gray}
    />
    <Stack.Screen
      component={later('ProductReviewMediaGalleryScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY}
    />
  </Stack.Navigator>
);
