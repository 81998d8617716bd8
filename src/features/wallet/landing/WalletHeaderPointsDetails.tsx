/*
 * Picks one of three views for the points part of the wallet header, checked in a fixed order. A
 * locked wallet comes before everything else and shows only the sign-in button with its caption.
 * Next, a linked account with real-time rewards hands over to WalletHeaderRewardsLinkedAccount,
 * which shows dollars. Whatever remains is a plain number with a caption. The component holds no
 * state; the amounts and both handlers come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { HeadingTextStyles } from '@/ui/theme/type';
import { WalletHeaderBlockStyles } from './WalletHeaderBlockStyles';
import { WalletHeaderRewardsLinkedAccount } from './WalletHeaderRewardsLinkedAccount';

interface WalletHeaderPointsDetailsProps {
  isRealTimeRewardsEnabled: boolean;
  /** Shown instead of the points while they aren't known. */
  placeholder?: string;
  totalPointsData: number;
  /** The number of points still needed for the next reward. */
  pointsNeededDifference: number;
  /** In whole dollars. */
  rewardsCardBalanceEarned: number;
  walletIsLocked: boolean;
  hasLinkedAccount: boolean;
  handleOnPressSignIn: () => void;
  handleOnPressToggleTooltip: () => void;
}

/** The points of a card holder. If the wallet is locked, asks the shopper to sign in instead. */
export function WalletHeaderPointsDetails({
  isRealTimeRewardsEnabled,
  placeholder,
  totalPointsData,
  pointsNeededDifference,
  rewardsCardBalanceEarned,
  walletIsLocked,
  hasLinkedAccount,
  handleOnPressSignIn,
  handleOnPressToggleTooltip,
}: WalletHeaderPointsDetailsProps) {
  // Has to stay first, since the branches below show the points or their value, which a locked
  // wallet keeps back.
  if (walletIsLocked) {
    return (
      <View style={WalletHeaderBlockStyles.lockedRow}>
        <TextButton
          onPress={handleOnPressSignIn}
          style={WalletHeaderBlockStyles.small}
          title="Sign in"
        />
        <Text maxFontSizeMultiplier={1.5} style={styles.caption}>
          {' '}
          to see your points balance
        </Text>
      </View>
    );
  }
  // A linked account alone isn't enough: with real-time rewards off, it falls through to the
  // number of points still needed.
  if (hasLinkedAccount && isRealTimeRewardsEnabled) {
    return (
      <WalletHeaderRewardsLinkedAccount
        handleOnPressToggleTooltip={handleOnPressToggleTooltip}
        placeholder={placeholder}
        rewardsCardBalanceEarned={rewardsCardBalanceEarned}
      />
    );
  }
  // `||` binds tighter than the conditional, so '000' stands in for a needed difference of 0,
  // while a real-time total of 0 is shown as 0.
  const points = isRealTimeRewardsEnabled ? totalPointsData : pointsNeededDifference || '000';
  return (
    <View style={WalletHeaderBlockStyles.points}>
      <Text maxFontSizeMultiplier={2} style={styles.points}>
        {placeholder ?? points}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.caption}>
        {isRealTimeRewardsEnabled ? 'Your Points' : 'Points away from $25 in Rewards'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  points: { ...HeadingTextStyles.title3, color: Colors.GRAY_500 },
  caption: { ...WalletHeaderBlockStyles.small, color: Colors.GRAY_500 },
});
