import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

type Routes = Record<string, object | undefined>;

/** "Wallet Landing Screen" is the page "Wallet". */
const titleOf = (name: string) => name.replace(/\s*\b(stack|landing|screen)\b/gi, '').trim();

/**
 * Routes whose screens are still to be built. Each shows `NotBuiltScreen` under its own name, so
 * that links, headers and the way back work already. A screen that gets built leaves this file.
 */
export function NotBuiltScreen() {
  const { name } = useRoute<RouteProp<Routes>>();
  return (
    <View style={styles.screen}>
      <GlobalHeader textAlign="center" title={titleOf(name)} titleStyle="secondary" />
      <Text style={styles.text}>This page is on its way.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Colors.WHITE,
  },
  text: BodyTextStyles.medium,
});
