import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { FindAStoreView } from './FindAStoreView';
import type { FindAStoreParams } from './findAStoreParams';

export function FindAStoreScreen() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { params } = useRoute<RouteProp<{ FindAStore?: FindAStoreParams }>>();
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.close}>
        <CloseIconButton accessibilityLabel="Close" />
      </View>
      <FindAStoreView
        isChangeMyStore={params?.isChangeMyStore ?? false}
        onPressComplete={whileOpen(navigation.goBack)}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  close: { alignSelf: 'flex-start', marginTop: 12, marginLeft: 20 },
});
