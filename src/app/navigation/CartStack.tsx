import { createStackNavigator } from '@react-navigation/stack';
import { CartStackScreens } from '@/core/routes';
import { CartScreenOptions } from '@/features/cart/screen/CartScreenOptions';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { ProductReviewScreenOptions } from '@/features/reviews/list/ProductReviewScreenOptions';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { later } from './later';
import { usePersonalKey } from './usePersonalKey';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

/** The cart, and what it leads to. */
export function CartStack() {
  const personalKey = usePersonalKey();
  return (
    <Stack.Navigator>
      <Stack.Screen
        component={later('CartScreen')}
        name={CartStackScreens.CART}
        options={CartScreenOptions}
      />
      <Stack.Screen
        component={later('ProductScreen')}
        getId={idIn('id')}
        name={CartStackScreens.PRODUCT}
      />
      <Stack.Screen
        component={later('CarouselScreen')}
        name={CartStackScreens.PRODUCT_IMAGE_GALLERY}
        options={CarouselScreenOptions}
      />
      <Stack.Screen component={later('NoticeScreen')} name={CartStackScreens.NOTICE} />
      <Stack.Screen
        component={later('ProductReviewScreen')}
        getId={idIn('productId')}
        name={CartStackScreens.REVIEWS}
        options={ProductReviewScreenOptions}
      />
      <Stack.Screen component={later('GiftMessageScreen')} name={CartStackScreens.GIFT_MESSAGE} />
      <Stack.Screen
        component={later('ProductDetailsScreen')}
        name={CartStackScreens.PRODUCT_DETAILS}
      />
      <Stack.Screen
        component={later('CampaignScreen')}
        getId={idIn('campaignId', 'screenId')}
        name={CartStackScreens.CAMPAIGN}
      />
      <Stack.Screen
        component={later('AccountOffersScreen')}
        name={CartStackScreens.OFFERS}
        options={gray}
      />
      <Stack.Screen
        component={later('AccountOfferDetailsScreen')}
        getId={idIn('offerKey')}
        name={CartStackScreens.OFFER_DETAILS}
        navigationKey={personalKey}
        options={gray}
      />
    </Stack.Navigator>
  );
}
