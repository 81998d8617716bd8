/*
 * Draws the checkout's chat button and, after a failed order, a tooltip that points to it. The
 * offer needs three things at once: no earlier dismissal, a failed order and the remote config.
 * Opening the chat and closing the tooltip both go through close, which reports the answer and
 * ends the offer.
 */
import { StyleSheet, View } from 'react-native';
import { selectCheckoutLiveChatTooltipEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectError } from '@/features/orders/placing/failureTexts';
import { checkoutLiveChatTooltipInteractionEvent } from '@/features/support/events';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { useIsChatAway } from '@/features/support/PageWithChat';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { TooltipTextBox } from '@/ui/controls/TooltipTextBox';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { useCheckoutChatTooltip } from './useCheckoutChatTooltip';

/** The chat button. After a failed order, a tooltip offers help. */
export function CheckoutFooterTooltip() {
  const { showTooltip, dismissTooltip } = useCheckoutChatTooltip();
  // Reduced to a boolean here, so replacing one error with another leaves the result the same.
  const hasOrderFailed = useAppSelector((state) => selectError(state, 'submitOrder') !== null);
  const isEnabled = useAppSelector(selectCheckoutLiveChatTooltipEnabled);
  // Without an offer, the button isn't extended and gets no secondary action, so opening the chat
  // then isn't reported as an answer to the tooltip.
  const isOffered = showTooltip && hasOrderFailed && isEnabled;
  // This hides only the tooltip. The button is still extended while the offer stands.
  const isAway = useIsChatAway();

  function close(action: Parameters<typeof checkoutLiveChatTooltipInteractionEvent>[0]) {
    checkoutLiveChatTooltipInteractionEvent(action);
    dismissTooltip();
  }
  return (
    <>
      <LiveChatFloatingActionButton
        isExtended={isOffered}
        origin="Checkout Screen"
        secondaryAction={isOffered ? () => close('open live chat') : undefined}
      />
      {isOffered && !isAway && (
        <View pointerEvents="box-none" style={styles.anchor}>
          <TooltipTextBox
            backgroundColor={Colors.GRAY_700}
            onPress={() => close('close tooltip')}
            position="top"
            text="Having problems with checkout? Chat to get support."
          />
        </View>
      )}
    </>
  );
}

/**
 * The anchor lies over the chat button, which is why it is drawn with box-none: presses on it go
 * through to the button, and only the tooltip inside takes them.
 */
const styles = StyleSheet.create({
  /** The position of the chat button. */
  anchor: {
    position: 'absolute',
    right: Spacing.GUTTER,
    bottom: Spacing.X3,
    width: DEFAULT_BUTTON_HEIGHT,
    height: DEFAULT_BUTTON_HEIGHT,
  },
});
