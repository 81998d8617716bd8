/*
 * Wraps the store finder as a page of its own, with a close button above it. The route's
 * parameters go to FindAStoreView unchanged, and completing the choice there goes back to the page
 * before.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { FindAStoreStackScreens } from '@/core/routes';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { FindAStoreView } from './FindAStoreView';
import type { FindAStoreParams } from './findAStoreParams';

/**
 * Merges this route's parameters into the shared RouteParams, beside the screen that reads them.
 * The route name is needed only as a type, here and in useParams below, so its import is
 * type-only.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [FindAStoreStackScreens.FIND_A_STORE]: FindAStoreParams;
  }
}

export function FindAStoreScreen() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const params = useParams<typeof FindAStoreStackScreens.FIND_A_STORE>();
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.close}>
        <CloseIconButton accessibilityLabel="Close" />
      </View>
      <FindAStoreView onPressComplete={whileOpen(navigation.goBack)} params={params} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  close: { alignSelf: 'flex-start', marginTop: 12, marginLeft: 20 },
});
