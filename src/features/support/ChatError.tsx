/*
 * Tells the shopper that the chat couldn't be loaded, and leaves both ways on, another attempt or
 * closing, to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface ChatErrorProps {
  onTryAgain: () => void;
  onClose: () => void;
}

export const ChatError = ({ onTryAgain, onClose }: ChatErrorProps) => (
  <View style={styles.block}>
    <AlertText style={styles.title}>Error loading chat</AlertText>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      We are having trouble connecting to our chat service. Please try again later.
    </Text>
    <GlobalButton onPress={onTryAgain} title="Try Again" />
    <GlobalButton onPress={onClose} title="Close" variant="secondary" />
  </View>
);

/**
 * The shared text styles are spread first, so the colors and alignment after them win. The full
 * width gives the centered texts and the buttons the whole row even in a parent that centers its
 * children.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.X4, width: '100%', padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, color: Colors.BRAND_PRIMARY, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
