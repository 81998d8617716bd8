import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { handOver } from '@/core/links/handOver';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { Linking } from '@/platform/linking';
import { Colors } from '@/ui/theme/colors';
import { callPhone } from './callPhone';
import { readFragment, type TextRun } from './readFragment';

/** Some fragments are written by shoppers, so no other kinds of links are opened. */
const ALLOWED = /^(https?|mailto|tel):/i;

async function openAddress(address: string): Promise<void> {
  if (!ALLOWED.test(address) || !(await Linking.canOpen(address))) {
    throw new Error('The address cannot be opened');
  }
  await handOver(address);
}

interface HyperTextProps {
  text?: string | null;
  style?: StyleProp<TextStyle>;
}

/** A small HTML fragment as one block of text, with links and phone numbers to press. */
export function HyperText({ text, style }: HyperTextProps) {
  const dispatch = useAppDispatch();

  function press({ href, phoneNumber }: TextRun) {
    if (phoneNumber) callPhone(phoneNumber);
    if (!href) return;
    openAddress(href.replaceAll('&amp;', '&').trim()).catch(() => {
      dispatch(failureToast('Error opening URL'));
    });
  }

  return (
    <Text maxFontSizeMultiplier={1.5} style={style}>
      {readFragment(text ?? '').map((run, position) => {
        const isLink = run.href !== undefined || run.phoneNumber !== undefined;
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the runs are identified by position
            key={position}
            maxFontSizeMultiplier={1.5}
            onPress={isLink ? () => press(run) : undefined}
            role={isLink ? 'link' : undefined}
            style={isLink && styles.link}
          >
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.BRAND_PRIMARY, textDecorationLine: 'underline' },
});
