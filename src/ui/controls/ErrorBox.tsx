import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useKeptRoom } from '@/ui/screens/useKeptRoom';
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface ErrorBoxProps {
  /**
   * Without a message, the box isn't drawn. A message that isn't a string is shown as an unknown
   * error.
   */
  message?: unknown;
  bullets?: string[];
  /** Called by the action button. */
  onPress?: () => void;
  actionTitle?: string;
  /** Called by the close icon. */
  onClose?: () => void;
  /** Draws the box as a card, for an error that concerns only a part of the page. */
  borderRadius?: number;
}

/** Replaces messages that refer to the server's API documentation. */
function shopperText(message: unknown): string {
  if (typeof message !== 'string') return 'Unknown error occurred';
  if (!/swagger/i.test(message)) return message;
  return 'Unknown error occurred.\nPlease try again later';
}

/**
 * Says what has gone wrong. When the message is cleared, its space stays empty until the shopper
 * scrolls, so that the page doesn't jump. The close icon removes the space at once.
 */
export function ErrorBox({
  message,
  bullets = [],
  onPress,
  actionTitle = 'Try Again',
  onClose,
  borderRadius,
}: ErrorBoxProps) {
  const { room, measure, removeRoom } = useKeptRoom(!!message);
  if (!message) return room > 0 && <View style={{ height: room }} />;
  return (
    <View
      onLayout={measure}
      style={[
        ErrorBoxStyles.outerView,
        borderRadius !== undefined && ErrorBoxStyles.card,
        { borderRadius, paddingRight: onClose ? Spacing.GUTTER : Spacing.GUTTER_TEXT },
      ]}
    >
      <View style={ErrorBoxStyles.iconContainer}>
        <Icons.AlertTriangle />
      </View>
      <View style={ErrorBoxStyles.messageContainer}>
        <AlertText maxFontSizeMultiplier={2} style={ErrorBoxStyles.text}>
          {shopperText(message)}
        </AlertText>
        {bullets.length > 0 && (
          <View style={ErrorBoxStyles.bulletContainer}>
            {bullets.map((bullet, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two bullets can have the same text
              <View key={position}>
                <Text
                  maxFontSizeMultiplier={1.5}
                  style={[ErrorBoxStyles.text, ErrorBoxStyles.bulletPosition]}
                >
                  •
                </Text>
                <Text
                  maxFontSizeMultiplier={1.5}
                  style={[ErrorBoxStyles.text, ErrorBoxStyles.bulletText]}
                >
                  {bullet}
                </Text>
              </View>
            ))}
          </View>
        )}
      </View>
      {onPress && (
        <View style={ErrorBoxStyles.buttonContainer}>
          <Tappable
            accessibilityRole="button"
            hitSlop={hitSlop(8)}
            onPress={onPress}
            style={ErrorBoxStyles.button}
          >
            <Text maxFontSizeMultiplier={1.5} style={ErrorBoxStyles.buttonText}>
              {actionTitle}
            </Text>
          </Tappable>
        </View>
      )}
      {onClose && (
        <View style={ErrorBoxStyles.closeButtonContainer}>
          <Tappable
            accessibilityLabel="Close"
            accessibilityRole="button"
            hitSlop={hitSlop(8)}
            onPress={() => {
              removeRoom();
              onClose();
            }}
          >
            <Icons.Close />
          </Tappable>
        </View>
      )}
    </View>
  );
}

const ErrorBoxStyles = StyleSheet.create({
  outerView: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.YELLOW,
    paddingVertical: Spacing.X5,
  },
  card: { borderWidth: 1, borderColor: Colors.YELLOW, backgroundColor: Colors.LIGHT_YELLOW },
  iconContainer: { marginHorizontal: Spacing.GUTTER },
  messageContainer: { flex: 1 },
  text: BodyTextStyles.small,
  bulletContainer: { marginTop: Spacing.X2 },
  bulletPosition: { position: 'absolute' },
  bulletText: { marginLeft: 10 },
  buttonContainer: { marginLeft: Spacing.X2 },
  button: { padding: 8, borderWidth: 1, borderColor: Colors.GRAY_900, borderRadius: 3 },
  buttonText: {
    color: Colors.GRAY_900,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: 12,
    textTransform: 'uppercase',
  },
  closeButtonContainer: { alignSelf: 'flex-start', marginLeft: Spacing.X2 },
});
