/*
 * Lays out an icon, a title and a text in a centred column, for both the empty cart and the cart
 * that didn't load. System font scaling is capped at 1.75 for both texts, so a size of 16 grows to
 * 28 at most.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface CartMessageProps {
  icon: ReactNode;
  title: string;
  text: string;
}

/** A message that is shown in place of products. */
export const CartMessage = ({ icon, title, text }: CartMessageProps) => (
  <View style={styles.message}>
    {icon}
    <Heading maxFontSizeMultiplier={1.75} style={styles.title}>
      {title}
    </Heading>
    <Text maxFontSizeMultiplier={1.75} style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * The presets are spread first, so the colour and alignment given here win.
 */
const styles = StyleSheet.create({
  message: {
    alignItems: 'center',
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X10,
  },
  title: {
    ...HeadingTextStyles.title3,
    marginTop: Spacing.X4,
    marginBottom: Spacing.X2,
    color: Colors.GRAY_700,
    textAlign: 'center',
  },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700, textAlign: 'center' },
});
