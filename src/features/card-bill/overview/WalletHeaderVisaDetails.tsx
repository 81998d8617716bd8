/*
 * Draws the top of a card's page: its picture, total balance and available credit, with the bill
 * section below. Only the card id is passed down, and both parts use it to select their own data
 * from the store. Nothing is loaded here; the section below asks for the card details to be
 * refreshed.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectCardAccountDetails } from '@/features/card/accounts/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { VisaPaymentDetailsBlock } from './VisaPaymentDetailsBlock';

/** The card's balance and available credit, with buttons to pay. */
export function WalletHeaderVisaDetails({ cardId }: { cardId: string }) {
  // This selector gets no card id, so the picture doesn't depend on which card is shown.
  const isPremium = useAppSelector(selectHasQuorvelPremiereVisa);
  // Both values are drawn as the selector returns them, so any formatting has to happen before
  // this point.
  const { currentBalance, availableCredit } = useParametricSelector(
    selectCardAccountDetails,
    cardId,
  );
  return (
    <View style={styles.block}>
      <View style={styles.balance}>
        <Image
          resizeMode="contain"
          source={isPremium ? ImageAssets.quorvelPremiereVisa : ImageAssets.quorvelVisaSmallNew}
          style={styles.card}
        />
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          Total Balance
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.amount}>
          {currentBalance}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          Available Credit {availableCredit}
        </Text>
      </View>
      <VisaPaymentDetailsBlock cardId={cardId} />
    </View>
  );
}

/**
 * The picture has a fixed frame of 64 by 40. With the "contain" mode either image fits into it
 * without being cropped or stretched.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: Colors.WHITE },
  balance: { alignItems: 'center', gap: Spacing.X1, padding: Spacing.GUTTER },
  card: { width: 64, height: 40, marginBottom: Spacing.X2 },
  label: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  amount: HeadingTextStyles.title1,
});
