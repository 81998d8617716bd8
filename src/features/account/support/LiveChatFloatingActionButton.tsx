/*
 * Draws a round chat button that appears only while its feature flag is on. A press runs the
 * screen's own action first, if there is one, and then opens the chat with the name of the screen.
 */
import { StyleSheet, Text } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useLiveChat } from './useLiveChat';

interface LiveChatFloatingActionButtonProps {
  /** Names the screen to analytics and to the chat. */
  origin: string;
  /** Adds the word to the icon. */
  isExtended?: boolean;
  /**
   * Distance from the bottom of the containing view, for screens that have something there.
   */
  marginBottom?: number;
  /** Runs before the chat opens. */
  secondaryAction?: () => void;
}

/** Floats over the bottom right corner of a screen. */
export function LiveChatFloatingActionButton({
  origin,
  isExtended = false,
  marginBottom = Spacing.X3,
  secondaryAction,
}: LiveChatFloatingActionButtonProps) {
  const isEnabled = useFeatureFlag('liveChatFloatingButtonEnabled');
  const openLiveChat = useLiveChat();
  // Must stay below the hooks: React needs the same hooks in each render, also when the flag
  // changes.
  if (!isEnabled) return null;

  function openChat() {
    secondaryAction?.();
    openLiveChat(origin);
  }
  return (
    <Tappable
      accessibilityLabel="Chat"
      accessibilityRole="button"
      onPress={openChat}
      style={[styles.button, { marginBottom }]}
    >
      <Icons.MessageCircle color={Colors.WHITE} />
      {isExtended && (
        <Text maxFontSizeMultiplier={1.25} style={styles.text}>
          Chat
        </Text>
      )}
    </Tappable>
  );
}

/**
 * Half the height as radius gives fully rounded ends. The minimum width equals the height, so the
 * icon alone doesn't make a narrow button, while the word may widen it.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: Spacing.GUTTER,
    bottom: 0,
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
