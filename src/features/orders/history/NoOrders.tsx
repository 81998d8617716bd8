import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { openOnTab } from '@/ui/screens/navigation';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { InstoreOrderBottomBlock } from './InstoreOrderBottomBlock';

export function NoOrders() {
  const navigation = useNavigation();
  return (
    <SteadyScrollView contentContainerStyle={styles.page}>
      <EmptyDataState
        buttonText="Start Shopping"
        onPress={() => openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.DRAWER_HOME)}
        subtitle="Start Shopping!"
        title="No Orders Yet"
      />
      <InstoreOrderBottomBlock />
    </SteadyScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
