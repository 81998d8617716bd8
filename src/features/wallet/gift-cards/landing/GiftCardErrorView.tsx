/*
 * A full error page with a retry button, for when there is nothing else to show.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * Holds no state of its own: it stays until the parent stops drawing it, and a press simply calls
 * `onTryAgain`. The question mark in the button's title is what the landing test uses to tell this
 * page from the other retry button, "Try Again".
 */
export const GiftCardErrorView = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View style={[LayoutStyles.center, styles.page]}>
    <Icons.CircleClose color={Colors.BRAND_PRIMARY} size={36} />
    <Heading style={HeadingTextStyles.title3}>Error</Heading>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      Something went wrong
    </Text>
    <View style={styles.button}>
      <GlobalButton onPress={onTryAgain} title="Try Again?" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: Spacing.X3, padding: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: Spacing.X3 },
});
