/*
 * The view for a wallet without cards: a dashed frame with a short explanation and a button that
 * leads to the screen for adding a card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { AccountStackScreens } from '@/core/routes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export function GiftCardsEmptyView() {
  const navigation = useNavigation();
  const withLineBreaks = useLineBreaks();
  // The text carries its own line break, with a space before it so the words stay apart if the
  // break is dropped. It has to go through `withLineBreaks` rather than straight into `Text`.
  return (
    <View style={styles.frame}>
      <View style={[LayoutStyles.center, styles.texts]}>
        <SectionHeader title="No Gift Cards Available" />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {withLineBreaks('Upload your gift cards to use \nonline or in the store anytime.')}
        </Text>
      </View>
      <GlobalButton
        onPress={() => navigation.navigate(AccountStackScreens.ADD_GIFTCARD)}
        title="Upload Gift Card"
      />
    </View>
  );
}

/**
 * `flex: 1` stretches the dashed frame over the height its parent leaves, and the margin keeps the
 * border off the screen's edges.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    margin: Spacing.GUTTER_TEXT,
    padding: Spacing.X4,
    borderColor: Colors.GRAY_350,
    borderRadius: 8,
    borderStyle: 'dashed',
    borderWidth: 2,
  },
  texts: { gap: Spacing.X4 },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
