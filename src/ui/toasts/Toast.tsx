/*
 * Draws one toast as a row that is dismissed by a tap, with an optional action beside it.
 * `useToastTiming` supplies the opacity and removes the toast when its time is over. A tap
 * dispatches the same `dismissToast(id)`, so both ways out lead through the store, and the next
 * toast arrives as new props.
 */
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { dismissToast, type ToastRecord } from '@/core/messages/toasts';
import { CartStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { isIOS } from '@/platform/os';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { Celebrate } from './Celebrate';
import { ToastIcon } from './ToastIcon';
import { useToastTiming } from './useToastTiming';

/**
 * Reads the screen from the store, so a toast that is already showing moves when the shopper
 * enters or leaves the cart.
 */
export const selectIsCartScreen = (state: RootState) =>
  state.screen.screen === CartStackScreens.CART;

/**
 * `shownSince` tells one showing from the next, even if the id and message are the same: it
 * restarts the timing and is the key of the text.
 */
interface ToastProps extends ToastRecord {
  /** In milliseconds since 1970. */
  shownSince: number;
}

/** The current toast. All toasts share this view, so that one can replace another without fading. */
export function Toast({
  shownSince,
  id,
  message,
  icon,
  actionLabel,
  actionCallback,
  backgroundColor = Colors.GRAY_900,
}: ToastProps) {
  const dispatch = useAppDispatch();
  const isCartScreen = useAppSelector(selectIsCartScreen);
  // The distance from the bottom is a share of the window's height: in a window 800 high it is 80,
  // or 160 in the cart.
  const window = useWindowDimensions();
  const hasAction = Boolean(actionLabel && actionCallback);
  // Only a toast with both a label and a callback counts as having an action. It may then stay
  // longer than usual, if the platform recommends that.
  const opacity = useToastTiming({ shownSince, id, message, hasAction });

  // In the cart the toast is higher, so that it doesn't cover the checkout button.
  const bottom = window.height * (isCartScreen ? 0.2 : 0.1);
  const dismiss = () => dispatch(dismissToast(id));

  return (
    <Animated.View style={[ToastStyles.container, { backgroundColor, bottom, opacity }]}>
      {icon === 'celebrate' && isIOS() && <Celebrate bottom={bottom - 175} />}
      {/* The toast leaves by itself, so the tab key only stops at its action. */}
      <Pressable
        onPress={dismiss}
        style={[
          ToastStyles.contentRow,
          {
            borderRightColor: hasAction ? Colors.GRAY_700 : Colors.TRANSPARENT,
          },
        ]}
        tabIndex={-1}
      >
        {!!icon && (
          <View style={ToastStyles.iconContainer}>
            <ToastIcon icon={icon} />
          </View>
        )}
        <View style={ToastStyles.textContainer}>
          {/* Screen readers only read new text, so a repeated failure needs a new key. */}
          <Text key={shownSince} style={ToastStyles.text}>
            {message}
          </Text>
        </View>
      </Pressable>
      {!!actionLabel && actionCallback && (
        <Pressable
          accessibilityRole="button"
          hitSlop={hitSlop(0, 8, 0, 0)}
          onPress={() => {
            // Dismisses first and runs the action only if that had an effect. The second tap of a
            // double tap finds the toast gone, so the action runs once.
            if (dismiss()) actionCallback();
          }}
          style={ToastStyles.actionButton}
        >
          <Text style={ToastStyles.textLink}>{actionLabel}</Text>
        </Pressable>
      )}
    </Animated.View>
  );
}

/**
 * The right border of `contentRow` is the divider before the action. It is 1 wide even when
 * transparent, so the text has the same inset with and without an action.
 */
const ToastStyles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: Spacing.X8,
    borderRadius: 25,
    paddingRight: Spacing.X2,
  },
  contentRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.X6,
    paddingRight: Spacing.X4,
    paddingVertical: 15,
    borderRightWidth: 1,
  },
  iconContainer: { marginRight: Spacing.X2 },
  textContainer: { flex: 1 },
  text: { ...BodyTextStyles.small, color: Colors.WHITE },
  textLink: { ...BodyTextStyles.small, color: Colors.WHITE, textDecorationLine: 'underline' },
  actionButton: { paddingVertical: 15, paddingHorizontal: Spacing.X4 },
});
