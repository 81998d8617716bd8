/*
 * Draws one row with the points label and an info button on the left and the pending rewards in
 * dollars on the right. It keeps no state: a press on the info button goes straight to the caller,
 * which has to show the explanation. A placeholder takes the place of the whole amount, dollar
 * sign included, so "--" appears as "--" and not as "$--".
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { WalletHeaderBlockStyles } from './WalletHeaderBlockStyles';

interface WalletHeaderRewardsLinkedAccountProps {
  /** Shown instead of the value while it isn't known. */
  placeholder?: string;
  /** In whole dollars. */
  rewardsCardBalanceEarned: number;
  handleOnPressToggleTooltip: () => void;
}

/** The value of the points, shown above the progress bar. */
export const WalletHeaderRewardsLinkedAccount = ({
  placeholder,
  rewardsCardBalanceEarned,
  handleOnPressToggleTooltip,
}: WalletHeaderRewardsLinkedAccountProps) => (
  <View style={styles.row}>
    <View style={styles.title}>
      <Text maxFontSizeMultiplier={1.5} style={styles.titleText}>
        Points Balance
      </Text>
      <IconButton label="About earned and pending points" onPress={handleOnPressToggleTooltip}>
        <Icons.Info color={Colors.BLACK} size={16} />
      </IconButton>
    </View>
    <View style={styles.rewards}>
      <Text maxFontSizeMultiplier={2} style={styles.dollars}>
        {placeholder ?? `$${rewardsCardBalanceEarned}`}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={WalletHeaderBlockStyles.small}>
        Rewards Pending
      </Text>
    </View>
  </View>
);

/**
 * The row wraps when large text leaves too little room for both halves; `marginLeft: 'auto'` then
 * keeps the rewards at the right edge of their own line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    padding: Spacing.GUTTER,
    paddingTop: 0,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  titleText: { ...HeadingTextStyles.title6, fontSize: 16 },
  rewards: { alignItems: 'center', marginLeft: 'auto' },
  dollars: { ...HeadingTextStyles.title2, color: Colors.BRAND_PRIMARY },
});
