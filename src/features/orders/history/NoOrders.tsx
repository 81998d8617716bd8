import { useNavigation } from '@react-navigation/native';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { openOnTab } from '@/ui/screens/ways';
import { InstoreOrderBottomBlock } from './InstoreOrderBottomBlock';

export function NoOrders() {
  const navigation = useNavigation();
  return (
    <>
      <EmptyDataState
        buttonText="Start Shopping"
        onPress={() => openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.DRAWER_HOME)}
        subtitle="Start Shopping!"
        title="No Orders Yet"
      />
      <InstoreOrderBottomBlock />
    </>
  );
}
