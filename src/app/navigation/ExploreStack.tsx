import { createDrawerNavigator } from '@react-navigation/drawer';
import { createStackNavigator } from '@react-navigation/stack';
import { ExploreStackScreens } from '@/core/routes';
import { ExploreScreen } from '@/features/content/explore/ExploreScreen';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { ProductReviewScreenOptions } from '@/features/reviews/list/ProductReviewScreenOptions';
import { uuid } from '@/platform/random';
import { DrawerPanel } from '@/ui/screens/DrawerPanel';
import { layoutWithErrorPage } from '../error-boundary/ErrorBoundary';
import { idIn } from './idIn';
import { later } from './later';

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();
const CustomDrawerContent = later('CustomDrawerContent');

/** The explore page with the categories in a drawer at its right. */
function DrawerNavigator() {
  return (
    <Drawer.Navigator
      drawerContent={(drawer) => (
        <DrawerPanel>
          <CustomDrawerContent {...drawer} />
        </DrawerPanel>
      )}
      screenLayout={layoutWithErrorPage}
      screenOptions={{
        drawerPosition: 'right',
        drawerStyle: { width: '80%' },
        drawerType: 'front',
        headerShown: false,
      }}
    >
      <Drawer.Screen component={ExploreScreen} name={ExploreStackScreens.EXPLORE_LANDING} />
    </Drawer.Navigator>
  );
}

export function ExploreStack() {
  return (
    <Stack.Navigator>
      <Stack.Screen
        component={DrawerNavigator}
        name={ExploreStackScreens.DRAWER_HOME}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        component={later('CampaignScreen')}
        getId={idIn('campaignId', 'screenId')}
        name={ExploreStackScreens.CAMPAIGN}
      />
      <Stack.Screen
        component={later('ProductListDrawerNavigator')}
        // Each opening is a list of its own, with its own search to come back to.
        getId={uuid}
        name={ExploreStackScreens.DRAWER_PRODUCT_LIST}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        component={later('ProductScreen')}
        getId={idIn('id')}
        name={ExploreStackScreens.PRODUCT}
      />
      <Stack.Screen
        component={later('CarouselScreen')}
        name={ExploreStackScreens.PRODUCT_CAROUSEL}
        options={CarouselScreenOptions}
      />
      <Stack.Screen component={later('NoticeScreen')} name={ExploreStackScreens.NOTICE} />
      <Stack.Screen
        component={later('ProductReviewScreen')}
        getId={idIn('productId')}
        name={ExploreStackScreens.REVIEWS}
        options={ProductReviewScreenOptions}
      />
      <Stack.Screen component={later('SearchScreen')} name={ExploreStackScreens.SEARCH} />
      <Stack.Screen
        component={later('ProductDetailsScreen')}
        name={ExploreStackScreens.PRODUCT_DETAILS}
      />
      <Stack.Screen
        component={later('ForeverChemicalWarningScreen')}
        name={ExploreStackScreens.FOREVER_CHEMICAL_WARNING}
      />
    </Stack.Navigator>
  );
}
