/*
 * Shows a card holder's rewards balance on a sloped, colored area, followed by the points and
 * either the real-time rewards bar or the older notice and scan button. Values that depend on the
 * card are read through useWalletCardIdSelector, so they follow the card chosen in the wallet. The
 * parts below the balance depend on three things: the feature flag, whether the account is linked
 * and whether the wallet is locked.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { MissedPoints } from '@/features/card/rewards/real-time/MissedPoints';
import { WalletRealTimeRewardsBarView } from '@/features/card/rewards/real-time/WalletRealTimeRewardsBarView';
import {
  selectAccountTotalRewardsBalance,
  selectHasMissedRewards,
  selectIsAwaitingRewards,
  selectPointsUntilNextReward,
  selectRewardsDollarsEarned,
} from '@/features/card/rewards/selectors';
import { LoadingText } from '@/ui/loaders/LoadingText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { useWalletCardIdSelector } from '../card-choice/useWalletCardIdSelector';
import { selectSummaryHeaderBalances } from '../selectors';
import { useWalletUnlock } from '../session/useWalletUnlock';
import { useWalletIsLocked } from '../session/WalletContext';
import { OverScrollBand } from './OverScrollBand';
import { useCardColor } from './useCardColor';
import { WalletHeaderBlockStyles } from './WalletHeaderBlockStyles';
import { WalletHeaderPointsDetails } from './WalletHeaderPointsDetails';
import { WalletScanInStoreButton } from './WalletScanInStoreButton';

/** The height of the slope, as a fraction of the page's width. */
const RISE = 0.144;
/**
 * The maximum width of the balance, as a fraction of the page's width, before it would overlap the
 * slope.
 */
const MAX_BALANCE_WIDTH = 0.7;

export function WalletHeaderCardHolderView() {
  const isRealTimeRewardsEnabled = useFeatureFlag('realTimeRewardsEnabled');
  const hasLinkedAccount = useAppSelector(selectHasLinkedAccount);
  const walletIsLocked = useWalletIsLocked();
  // Both the rewards bar and the notice about missed points need a linked account and an unlocked
  // wallet.
  const isOpen = hasLinkedAccount && !walletIsLocked;
  const isAwaiting = useWalletCardIdSelector(selectIsAwaitingRewards);
  const hasMissed = useWalletCardIdSelector(selectHasMissedRewards);
  const { LOADING_TEXT, EMPTY_TEXT } = UIMessages;
  // Waiting takes precedence over missed rewards, so the loading text shows as long as an answer
  // may still come. If neither applies, no placeholder is passed on.
  const placeholder = isAwaiting ? LOADING_TEXT : hasMissed ? EMPTY_TEXT : undefined;
  // Kept here because two children share it: the points details and the rewards bar can both
  // toggle the tooltip, and the bar is told whether to show it.
  const [showTooltipBox, setShowTooltipBox] = useState(false);
  const toggleTooltip = () => setShowTooltipBox(!showTooltipBox);
  // Some props below call hooks. They must run in the same order on every render, so don't put
  // WalletHeaderPointsDetails behind a condition without moving these calls above the return.
  return (
    <View style={WalletHeaderBlockStyles.block}>
      <RewardsBalance />
      <WalletHeaderPointsDetails
        handleOnPressSignIn={useWalletUnlock()}
        handleOnPressToggleTooltip={toggleTooltip}
        hasLinkedAccount={hasLinkedAccount}
        isRealTimeRewardsEnabled={isRealTimeRewardsEnabled}
        placeholder={placeholder}
        pointsNeededDifference={useWalletCardIdSelector(selectPointsUntilNextReward)}
        rewardsCardBalanceEarned={useWalletCardIdSelector(selectRewardsDollarsEarned)}
        totalPointsData={useWalletCardIdSelector(selectAccountTotalRewardsBalance)}
        walletIsLocked={walletIsLocked}
      />
      {isRealTimeRewardsEnabled && isOpen && (
        <WalletRealTimeRewardsBarView
          handleOnPressToggleTooltip={toggleTooltip}
          showTooltipBox={showTooltipBox}
        />
      )}
      {!isRealTimeRewardsEnabled && isOpen && hasMissed && <MissedPoints />}
      {!isRealTimeRewardsEnabled && <WalletScanInStoreButton />}
    </View>
  );
}

/** The balance, on a colored area that ends in a slope. Large text makes it taller. */
function RewardsBalance() {
  const color = useCardColor();
  const { rewardsBalance } = useWalletCardIdSelector(selectSummaryHeaderBalances);
  const { width } = useWindowDimensions();
  // Follows the window's width, so the slope keeps its angle on every screen and after a rotation.
  // A width of 400 gives a rise of 57.6.
  const rise = width * RISE;
  // The white polygon climbs from the bottom left to the top right, so at 70% of the width it
  // covers 70% of the rise. The bottom padding is just that high: with a width of 400 it is 57.6 *
  // 0.7 = 40.32. Text that stays within this width therefore ends above the slope. The drawing is
  // one point taller than the rise to fill the strip by which it reaches below the area.
  return (
    <View
      style={[styles.balance, { backgroundColor: color, paddingBottom: rise * MAX_BALANCE_WIDTH }]}
    >
      <OverScrollBand color={color} />
      <Svg height={rise + 1} style={styles.slope} width={width}>
        <Polygon
          fill={Colors.WHITE}
          points={`0,${rise} ${width},0 ${width},${rise + 1} 0,${rise + 1}`}
        />
      </Svg>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        Rewards Balance
      </Text>
      <LoadingText style={WalletHeaderBlockStyles.balance} text={rewardsBalance} />
    </View>
  );
}

const styles = StyleSheet.create({
  balance: { paddingTop: Spacing.X2, paddingHorizontal: Spacing.GUTTER },
  /** One point below the colored area. Otherwise a thin line would be visible between them. */
  slope: { position: 'absolute', left: 0, bottom: -1 },
  label: { ...WalletHeaderBlockStyles.small, color: Colors.WHITE },
});
