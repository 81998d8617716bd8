/*
 * Puts the wallet's three status blocks in order, depending only on whether the account has the
 * card. The blocks take no props and read what they need themselves, so this component decides
 * nothing but order, heading and spacing.
 */
import { StyleSheet, View } from 'react-native';
import { selectHasQuorvelVisa } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Heading } from '@/ui/text/Heading';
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
  // No block keeps its position between the two branches, so React mounts all three anew when
  // hasCard changes, and any local state in them is lost.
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
      <Heading style={styles.title}>Card Member Benefits</Heading>
      <WalletVisaStatusBlock />
      <WalletDigitalRewardsStatusBlock />
    </>
  );
}

const styles = StyleSheet.create({
  space: { height: Spacing.GUTTER },
  title: { ...HeadingTextStyles.title4, margin: Spacing.GUTTER, color: Colors.GRAY_700 },
});
