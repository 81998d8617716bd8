import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { LoadingText } from '@/ui/loaders/LoadingText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { useWalletCardIdSelector } from '../card-choice/useWalletCardIdSelector';
import { selectSummaryHeaderBalances } from '../summary';
import { OverScrollBand } from './OverScrollBand';
import { useCardColor } from './useCardColor';
import { WalletScanInStoreButton } from './WalletScanInStoreButton';

/** How far the slope rises on its way across the page, as a share of the page's width. */
const RISE = 0.144;
/** The balance may be this long, as a share of the width, before it meets the slope. */
const LONGEST_BALANCE = 0.7;

export function WalletHeaderCardHolderView() {
  const hasRealTimeRewards = useFeatureFlag('realTimeRewardsEnabled');
  return (
    <View style={styles.block}>
      <RewardsBalance />
      {!hasRealTimeRewards && <WalletScanInStoreButton />}
    </View>
  );
}

/** Goes on with the header's colour down to a slope, which makes room for large text. */
function RewardsBalance() {
  const color = useCardColor();
  const { rewardsBalance } = useWalletCardIdSelector(selectSummaryHeaderBalances);
  const { width } = useWindowDimensions();
  const rise = width * RISE;
  return (
    <View
      style={[styles.balance, { backgroundColor: color, paddingBottom: rise * LONGEST_BALANCE }]}
    >
      <OverScrollBand color={color} />
      <Svg height={rise} style={styles.slope} width={width}>
        <Polygon fill={Colors.WHITE} points={`0,${rise} ${width},0 ${width},${rise}`} />
      </Svg>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        Rewards Balance
      </Text>
      <LoadingText style={styles.amount} text={rewardsBalance} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: Colors.WHITE },
  balance: { paddingTop: Spacing.X2, paddingHorizontal: Spacing.GUTTER },
  slope: { position: 'absolute', left: 0, bottom: 0 },
  label: { ...BodyTextStyles.small, fontSize: 16, fontWeight: '500', color: Colors.WHITE },
  amount: { ...HeadingTextStyles.title1, color: Colors.WHITE },
});
