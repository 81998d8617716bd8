/*
 * Draws the body of the confirmation sheet: an icon, a line of thanks, a sentence that depends on
 * `type` and a note about approval. It has no state and no buttons, as the sheet around it handles
 * closing. The contact info screen passes `answer` for a reply too, so a reply gets the same
 * wording.
 */
import { StyleSheet, Text } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** Thanks the shopper for a text, which an editor checks before it is published. */
export const ProductQuestionSuccessSheet = ({ type }: { type: 'question' | 'answer' }) => (
  <SheetBody style={styles.body}>
    <Icons.Airplane color={Colors.BRAND_PRIMARY} />
    <Heading style={styles.title}>{`Thank you for your ${type}`}</Heading>
    <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
      {type === 'question'
        ? 'We’ll ask our Quorvel Experts and other customers to answer.'
        : 'Your answer will help other customers, thank you!'}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.note}>
      Please allow 24 hours for approval.
    </Text>
  </SheetBody>
);

/**
 * `alignItems` centres the boxes of the texts, but not the lines inside them. Each text therefore
 * sets `textAlign` as well, which shows once it wraps.
 */
const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingTop: Spacing.X2,
  },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT, textAlign: 'center' },
  subtitle: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  note: { ...BodyTextStyles.small, color: Colors.GRAY_500, textAlign: 'center' },
});
