import { StyleSheet, Text, View } from 'react-native';
import { selectHasQuorvelVisa } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { WalletDigitalRewardsStatusBlock } from './WalletDigitalRewardsStatusBlock';
import { WalletGiftcardStatusBlock } from './WalletGiftcardStatusBlock';
import { WalletVisaStatusBlock } from './WalletVisaStatusBlock';

/**
 * The sections of the wallet. Card holders see their card first, others the benefits of getting
 * one.
 */
export function WalletStatusBlocks() {
  const hasCard = useAppSelector(selectHasQuorvelVisa);
  if (hasCard) {
    return (
      <>
        <WalletVisaStatusBlock />
        <WalletDigitalRewardsStatusBlock />
        <View style={styles.space} />
        <WalletGiftcardStatusBlock />
      </>
    );
  }
  return (
    <>
      <WalletGiftcardStatusBlock />
      <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
        Card Member Benefits
      </Text>
      <WalletVisaStatusBlock />
      <WalletDigitalRewardsStatusBlock />
    </>
  );
}

const styles = StyleSheet.create({
  space: { height: Spacing.GUTTER },
  title: { ...HeadingTextStyles.title4, margin: Spacing.GUTTER, color: Colors.GRAY_700 },
});
