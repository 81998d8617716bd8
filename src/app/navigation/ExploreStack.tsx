import { createDrawerNavigator } from '@react-navigation/drawer';
import { ExploreStackScreens } from '@/core/routes';
import { ExploreScreen } from '@/features/home/ExploreScreen';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { ProductReviewScreenOptions } from '@/features/reviews/list/ProductReviewScreenOptions';
import { uuid } from '@/platform/random';
import { DrawerPanel } from '@/ui/screens/DrawerPanel';
import { SideDrawerOptions, sideDrawerRouter } from '@/ui/screens/sideDrawer';
import { layoutWithErrorPage } from '../error-boundary/ErrorBoundary';
import { idIn } from './idIn';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const Drawer = createDrawerNavigator();
const CustomDrawerContent = lazyScreen('CustomDrawerContent');

/** The explore page, with the categories in a drawer on the right. */
function DrawerNavigator() {
  return (
    <Drawer.Navigator
      drawerContent={(drawer) => (
        <DrawerPanel>
          <CustomDrawerContent {...drawer} />
        </DrawerPanel>
      )}
      screenLayout={layoutWithErrorPage}
      screenOptions={{ ...SideDrawerOptions, headerShown: false }}
      UNSTABLE_router={sideDrawerRouter}
    >
      <Drawer.Screen component={ExploreScreen} name={ExploreStackScreens.EXPLORE_LANDING} />
    </Drawer.Navigator>
  );
}

const ROUTES: StackRoute[] = [
  {
    name: ExploreStackScreens.DRAWER_HOME,
    component: DrawerNavigator,
    belongsTo: 'shopper',
    options: { headerShown: false },
  },
  {
    name: ExploreStackScreens.CAMPAIGN,
    component: lazyScreen('CampaignScreen'),
    belongsTo: 'shopper',
    getId: idIn('campaignId', 'screenId'),
  },
  {
    name: ExploreStackScreens.DRAWER_PRODUCT_LIST,
    component: lazyScreen('ProductListDrawerNavigator'),
    belongsTo: 'shopper',
    // Always open a new page, so that the shopper can go back to the previous list and its search.
    getId: uuid,
    options: { headerShown: false },
  },
  {
    name: ExploreStackScreens.PRODUCT,
    component: lazyScreen('ProductScreen'),
    belongsTo: 'shopper',
    getId: idIn('id'),
  },
  {
    name: ExploreStackScreens.PRODUCT_CAROUSEL,
    component: lazyScreen('CarouselScreen'),
    belongsTo: 'shopper',
    options: CarouselScreenOptions,
  },
  { name: ExploreStackScreens.NOTICE, component: lazyScreen('NoticeScreen'), belongsTo: 'shopper' },
  {
    name: ExploreStackScreens.REVIEWS,
    component: lazyScreen('ProductReviewScreen'),
    belongsTo: 'shopper',
    getId: idIn('productId'),
    options: ProductReviewScreenOptions,
  },
  { name: ExploreStackScreens.SEARCH, component: lazyScreen('SearchScreen'), belongsTo: 'shopper' },
  {
    name: ExploreStackScreens.PRODUCT_DETAILS,
    component: lazyScreen('ProductDetailsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: ExploreStackScreens.FOREVER_CHEMICAL_WARNING,
    component: lazyScreen('ForeverChemicalWarningScreen'),
    belongsTo: 'shopper',
  },
];

export const ExploreStack = () => <PageStack routes={ROUTES} />;
