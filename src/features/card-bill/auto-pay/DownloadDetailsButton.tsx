/*
 * Offers the texts of the last verification as a PDF. A press wraps the formatted message from the
 * store in a small HTML page and passes it to the platform's share function.
 */
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { sharePdf } from '@/platform/print';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectVerifyResponseMessageFormattedString } from '../selectors';

/**
 * Lays the page out at the width of the device and fixes the zoom at 1.
 */
const VIEWPORT =
  'width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0, user-scalable=no';

const pageWith = (content: string) => `<!DOCTYPE html>
<html>
  <head><meta name="viewport" content="${VIEWPORT}" /></head>
  <body style="text-align: center">${content}</body>
</html>`;

/** Saves the bank's texts as a PDF. */
export function DownloadDetailsButton() {
  const { messageContent } = useAppSelector(selectVerifyResponseMessageFormattedString);
  return (
    <Tappable
      accessibilityRole="button"
      onPress={() => {
        // Nothing waits for the result, so a failure leaves the screen as it is. Without the catch
        // it would be an unhandled rejection.
        sharePdf(pageWith(messageContent)).catch(() => {});
      }}
      style={styles.button}
    >
      <Icons.Download color={Colors.GRAY_500} />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Download this confirmation page
      </Text>
    </Tappable>
  );
}

/**
 * `flexShrink` lets a long or enlarged text wrap beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    minHeight: Spacing.X12,
  },
  text: { ...BodyTextStyles.small, flexShrink: 1, color: Colors.GRAY_500 },
});
