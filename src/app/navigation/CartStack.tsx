import { createStackNavigator } from '@react-navigation/stack';
import { CartStackScreens } from '@/core/routes';
import { CartScreenOptions } from '@/features/cart/screen/CartScreenOptions';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { idIn } from './idIn';
import { later } from './later';
import { NotBuiltScreen } from './notBuilt';

const Stack = createStackNavigator();

/** The cart, and what it leads to. */
export function CartStack() {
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
      <Stack.Screen component={NotBuiltScreen} name={CartStackScreens.REVIEWS} />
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
      <Stack.Screen component={NotBuiltScreen} name={CartStackScreens.OFFERS} />
      <Stack.Screen component={NotBuiltScreen} name={CartStackScreens.OFFER_DETAILS} />
    </Stack.Navigator>
  );
}
