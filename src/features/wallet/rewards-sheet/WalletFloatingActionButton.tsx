/*
 * Draws the round gift button, the circle that grows behind its icon, and a tooltip. The parent
 * owns the animation and the opening of the sheet, while `useWalletFAB` decides whether the
 * tooltip is due. Pressing either the button or the tooltip dismisses the tooltip, but only the
 * button opens the sheet.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { TooltipTextBox } from '@/ui/controls/TooltipTextBox';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { useWalletFAB } from './useWalletFAB';
import { WalletRewardsSheetStyles } from './WalletRewardsSheetStyles';

interface WalletFloatingActionButtonProps {
  /** The diameter of the circle that expands from behind the button. */
  rippleSize: number;
  /**
   * Applied to the circle alone, so the gift icon keeps its size while the circle grows.
   */
  scale: Animated.AnimatedInterpolation<number>;
  handleOnPress: () => void;
  /**
   * Whether the button can be seen and pressed. If false, it stays mounted and keeps its space,
   * but is transparent and disabled.
   */
  showSheet: boolean;
  /** The tooltip appears only when the button has reached its place. */
  animationComplete: boolean;
}

export function WalletFloatingActionButton({
  rippleSize,
  scale,
  handleOnPress,
  showSheet,
  animationComplete,
}: WalletFloatingActionButtonProps) {
  const { showTooltip, dismissWalletFABTooltip, fetchShowWalletFABTooltip } = useWalletFAB();
  // A radius of half the size makes the square a circle: 800 wide gives a radius of 400.
  const ripple = { width: rippleSize, height: rippleSize, borderRadius: rippleSize / 2 };

  // Dismisses the tooltip first and only then fetches again whether to show it.
  function closeTooltip() {
    dismissWalletFABTooltip();
    fetchShowWalletFABTooltip();
  }
  function press() {
    handleOnPress();
    closeTooltip();
  }
  return (
    <>
      <Tappable
        aria-label="Show digital rewards barcode"
        disabled={!showSheet}
        onPress={press}
        role="button"
        style={[WalletRewardsSheetStyles.circle, !showSheet && styles.unseen]}
      >
        <Animated.View
          style={[
            WalletRewardsSheetStyles.ripple,
            styles.untouched,
            ripple,
            { transform: [{ scale }] },
          ]}
        />
        <View style={styles.icon}>
          <Icons.Gift color={Colors.WHITE} size={40} />
        </View>
      </Tappable>
      {showTooltip && animationComplete && (
        <View style={styles.anchor}>
          <TooltipTextBox
            backgroundColor={Colors.GRAY_700}
            onPress={closeTooltip}
            position="top"
            text="Tap to Scan Your Digital Rewards and Gift Cards In-Store"
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  untouched: { pointerEvents: 'none' },
  icon: { zIndex: 1 },
  anchor: { position: 'absolute', top: 0, right: 0, pointerEvents: 'box-none' },
});
