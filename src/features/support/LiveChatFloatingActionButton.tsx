/*
 * Draws the round chat button and opens the chat for the screen named by `origin`. The surrounding
 * `PageWithChat` decides from scrolling and focus whether the button is away, and the button
 * follows with a fade. In return it reports its own focus to the page, which brings it back for
 * keyboard users.
 */
import { use, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { FloatingButtonContext } from '@/platform/scrolling/floatingButton';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { NATIVE_DRIVER } from '@/ui/theme/springs';
import { BodyTextStyles } from '@/ui/theme/type';
import { useIsChatAway } from './PageWithChat';
import { useLiveChat } from './useLiveChat';

interface LiveChatFloatingActionButtonProps {
  /** The name of the screen for analytics and the chat. */
  origin: string;
  /** Shows a label beside the icon. */
  isExtended?: boolean;
  marginBottom?: number;
  /** Called before the chat opens. */
  secondaryAction?: () => void;
}

/** A button in the bottom right corner of a `PageWithChat`. */
export function LiveChatFloatingActionButton({
  origin,
  isExtended = false,
  marginBottom = Spacing.X3,
  secondaryAction,
}: LiveChatFloatingActionButtonProps) {
  const isEnabled = useFeatureFlag('liveChatFloatingButtonEnabled');
  const page = use(FloatingButtonContext);
  const isAway = useIsChatAway();
  const opacity = useFade(!isAway);
  const openLiveChat = useLiveChat();
  // Returns only after all hooks have run, because React needs the same hooks in each render, even
  // when the flag changes.
  if (!isEnabled) return null;

  // The caller's action runs first, so its effects start before the chat opens.
  function openChat() {
    secondaryAction?.();
    openLiveChat(origin);
  }
  // A view with opacity 0 still catches presses. `pointerEvents` therefore lets them through to
  // the page as soon as the button is away, without waiting for the fade. The button stays
  // mounted, so a keyboard can still reach it and bring it back.
  return (
    <Animated.View
      pointerEvents={isAway ? 'none' : 'auto'}
      style={[styles.corner, { marginBottom, opacity }]}
    >
      <Tappable
        accessibilityLabel="Chat"
        accessibilityRole="button"
        onBlur={page?.onBlur}
        onFocus={page?.onFocus}
        onPress={openChat}
        style={styles.button}
      >
        <Icons.MessageCircle color={Colors.WHITE} />
        {isExtended && (
          <Text maxFontSizeMultiplier={1.25} style={styles.text}>
            Chat
          </Text>
        )}
      </Tappable>
    </Animated.View>
  );
}

/** Only fades, without movement, which also suits shoppers who prefer reduced motion. */
function useFade(isShown: boolean) {
  // Created once and kept for the life of the button. It starts at 1, so a button that is shown at
  // first appears without a fade.
  const [opacity] = useState(() => new Animated.Value(1));
  // Runs again only when `isShown` changes. A change during a fade starts from the opacity reached
  // so far.
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: 150,
      // Lists delay rendering further rows while an interaction is running.
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isShown, opacity]);
  return opacity;
}

/**
 * `minWidth` equals the height and the radius is half of it, so the button is a circle until its
 * content needs more room. The label then stretches it into a pill.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', right: Spacing.GUTTER, bottom: 0 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    minWidth: DEFAULT_BUTTON_HEIGHT,
    height: DEFAULT_BUTTON_HEIGHT,
    borderRadius: DEFAULT_BUTTON_HEIGHT / 2,
    paddingHorizontal: Spacing.X3,
    backgroundColor: Colors.BRAND_PRIMARY,
    boxShadow: `0 2px 6px ${Colors.TRANSPARENT_DARK_30}`,
  },
  text: { ...BodyTextStyles.medium, color: Colors.WHITE, fontWeight: '500' },
});
