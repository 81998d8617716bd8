import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { FindAStoreView } from './FindAStoreView';
import type { FindAStoreParams } from './findAStoreParams';

export function FindAStoreScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ FindAStore?: FindAStoreParams }>>();
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <Pressable
        accessibilityLabel="Close"
        hitSlop={ICON_HIT_SLOP}
        onPress={navigation.goBack}
        role="button"
        style={styles.close}
      >
        <Icons.Close />
      </Pressable>
      <FindAStoreView
        isChangeMyStore={params?.isChangeMyStore ?? false}
        onPressComplete={navigation.goBack}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  close: { alignSelf: 'flex-start', marginTop: 12, marginLeft: 20 },
});
