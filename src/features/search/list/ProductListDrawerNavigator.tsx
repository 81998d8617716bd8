import { createDrawerNavigator } from '@react-navigation/drawer';
import { ExploreStackScreens } from '@/core/routes';
import { HeaderOptions } from '@/ui/headers/headerOptions';
import { DrawerPanel } from '@/ui/screens/DrawerPanel';
import { SideDrawerOptions, sideDrawerRouter } from '@/ui/screens/sideDrawer';
import { useParams } from '@/ui/screens/useParams';
import { CustomDrawerProductListContent } from '../filters/CustomDrawerProductListContent';
import { OwnSearch } from '../state/OwnSearch';
import { ProductListScreen, type ProductListScreenProps } from './ProductListScreen';

const Drawer = createDrawerNavigator();

declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.DRAWER_PRODUCT_LIST]: ProductListScreenProps & {
      /** What a link searches for. The link itself starts the search. */
      refinements?: string;
    };
    [ExploreStackScreens.PRODUCT_LIST]: ProductListScreenProps;
  }
}

/** The product list, with the filters in a drawer on the right. */
export function ProductListDrawerNavigator() {
  const params = useParams<typeof ExploreStackScreens.DRAWER_PRODUCT_LIST>();
  return (
    <OwnSearch>
      <Drawer.Navigator
        drawerContent={({ navigation }) => (
          <DrawerPanel>
            <CustomDrawerProductListContent navigation={navigation} />
          </DrawerPanel>
        )}
        screenOptions={{ ...HeaderOptions, ...SideDrawerOptions }}
        UNSTABLE_router={sideDrawerRouter}
      >
        {/* The header reads the params of this route to know where the back button leads. */}
        <Drawer.Screen initialParams={params} name={ExploreStackScreens.PRODUCT_LIST}>
          {() => <ProductListScreen category={params.category} title={params.title} />}
        </Drawer.Screen>
      </Drawer.Navigator>
    </OwnSearch>
  );
}
