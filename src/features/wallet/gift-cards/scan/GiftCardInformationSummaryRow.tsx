/*
 * Draws one row of the summary, with the number and the upload date on the left, the balance on
 * the right and a line below. Without a card the fixed words remain and the balance is blank, so
 * the row already holds its place in the list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { Hr } from '@/ui/headers/Hr';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { balanceText } from '../balance';
import type { GiftCardModel } from '../models';

/** A card that was just added. The row has no details until the card has loaded. */
export const GiftCardInformationSummaryRow = ({ cardInfo }: { cardInfo?: GiftCardModel }) => (
  <>
    <View style={styles.row}>
      <View>
        <Text maxFontSizeMultiplier={1.5} style={styles.large}>
          Card #{cardInfo?.number}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.small}>
          Uploaded {FormatUtility.toReadableStringDate(cardInfo?.dateUploaded, true)}
        </Text>
      </View>
      <Text maxFontSizeMultiplier={1.5} style={styles.large}>
        {cardInfo && balanceText(cardInfo)}
      </Text>
    </View>
    <Hr marginVertical={Spacing.X3} />
  </>
);

/**
 * Wrapping lets the balance move below the number when large text leaves no room for both side by
 * side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  large: { ...BodyTextStyles.large, color: Colors.TEXT },
  small: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
