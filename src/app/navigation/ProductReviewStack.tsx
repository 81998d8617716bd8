import { createStackNavigator } from '@react-navigation/stack';
import { ProductReviewStackScreens } from '@/core/routes';
import { later } from './later';
import { NotBuiltScreen } from './notBuilt';

const Stack = createStackNavigator();

/** Writing a review, and looking at the pictures of one. */
export const ProductReviewStack = () => (
  <Stack.Navigator screenOptions={{ gestureEnabled: false, presentation: 'card' }}>
    <Stack.Screen component={NotBuiltScreen} name={ProductReviewStackScreens.PRODUCT_REVIEW_MAIN} />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_TEXT_AREA}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_TERMS}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_VERIFY_PHOTO}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_LINK_VIDEO}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_REVIEWER_INFO}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_CONFIRMATION}
    />
    <Stack.Screen
      component={later('ProductReviewMediaGalleryScreen')}
      name={ProductReviewStackScreens.PRODUCT_REVIEW_MEDIA_GALLERY}
    />
  </Stack.Navigator>
);
