/*
 * Draws a header with an empty title and, centred in the space below it, one line of text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { LayoutStyles } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/** An ad for the card. No page links to it yet. */
export const CreditCardRewardsScreen = () => (
  <View style={LayoutStyles.fill}>
    <GlobalHeader title="" />
    <View style={styles.center}>
      <Text style={styles.title}>Get a $50 E-Gift Card</Text>
    </View>
  </View>
);

/**
 * Read only when the screen is drawn, so it can stand below the component.
 */
const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...HeadingTextStyles.title1, textAlign: 'center' },
});
