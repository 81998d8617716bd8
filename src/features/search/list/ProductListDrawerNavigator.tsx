import { createDrawerNavigator } from '@react-navigation/drawer';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ExploreStackScreens } from '@/core/routes';
import { DrawerPanel } from '@/ui/screens/DrawerPanel';
import { CustomDrawerProductListContent } from '../filters/CustomDrawerProductListContent';
import { dropTypedSearch } from '../screen/typedSearch';
import { ProductListScreen, type ProductListScreenProps } from './ProductListScreen';

const Drawer = createDrawerNavigator();

interface ProductListParams extends ProductListScreenProps {
  isFromSearchBar?: boolean;
}

/** The product list, with its filters in a drawer at the right. */
export function ProductListDrawerNavigator() {
  const { params } = useRoute<RouteProp<Record<string, ProductListParams | undefined>>>();
  const isFromSearchBar = params?.isFromSearchBar ?? false;

  // A text that was still being typed must not replace a category opened since.
  useEffect(() => {
    if (!isFromSearchBar) dropTypedSearch();
  }, [isFromSearchBar]);

  return (
    <Drawer.Navigator
      drawerContent={({ navigation }) => (
        <DrawerPanel>
          <CustomDrawerProductListContent navigation={navigation} />
        </DrawerPanel>
      )}
      screenOptions={{
        drawerPosition: 'right',
        drawerStyle: { width: '80%' },
        drawerType: 'front',
      }}
    >
      <Drawer.Screen name={ExploreStackScreens.PRODUCT_LIST}>
        {() => <ProductListScreen category={params?.category} title={params?.title} />}
      </Drawer.Screen>
    </Drawer.Navigator>
  );
}
