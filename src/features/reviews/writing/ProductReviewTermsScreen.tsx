/*
 * Shows fixed text: a few paragraphs followed by a list of what a review must not contain. It
 * reads nothing from the store and takes no params.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FormSection } from '@/ui/inputs/FormSection';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * The last paragraph introduces the bullet points, so it has to stay last. Each text is also its
 * React key and must differ from the others.
 */
const PARAGRAPHS = [
  "We value your input and invite you to rate and review your purchases. Be sure to explain why you like or dislike the product and focus on the product's features and your own experience using it.",
  'If you wish to comment about product selection, pricing, ordering, delivery or other issues, please contact our customer support.',
  'Please refrain from including any of the following in your review:',
];

/**
 * These texts are React keys too, so no two may be the same.
 */
const NOT_ALLOWED = [
  'Obscene or discriminatory language',
  'Critical or inappropriate comments about other reviews and shoppers',
  'Advertising, spam, references to other websites or retailers',
  'Personal information such as email addresses, phone numbers or physical addresses',
];

/** The rules for reviews. */
export const ProductReviewTermsScreen = () => (
  <ScrollView>
    <PageHeader title="Leave a Review" />
    <FormSection title="Review Terms of Use">
      <View style={styles.terms}>
        {PARAGRAPHS.map((paragraph) => (
          <Text key={paragraph} maxFontSizeMultiplier={2} style={styles.text}>
            {paragraph}
          </Text>
        ))}
        <BulletPoints bullets={NOT_ALLOWED} />
      </View>
    </FormSection>
  </ScrollView>
);

/**
 * Being a const, this can stand below the screen that uses it only because the screen looks it up
 * when it renders, after the module has loaded.
 */
const BulletPoints = ({ bullets }: { bullets: string[] }) =>
  bullets.map((bullet) => (
    <View key={bullet} style={styles.bullet}>
      <Text maxFontSizeMultiplier={2} style={styles.text}>
        •
      </Text>
      <Text maxFontSizeMultiplier={2} style={[styles.text, styles.bulletText]}>
        {bullet}
      </Text>
    </View>
  ));

/**
 * The flex on bulletText gives a long text the rest of the row, so that it wraps beside its
 * bullet.
 */
const styles = StyleSheet.create({
  terms: { gap: Spacing.X5, paddingBottom: Spacing.X8 },
  text: { ...BodyTextStyles.small, lineHeight: 22, color: Colors.TEXT },
  bullet: { flexDirection: 'row', gap: Spacing.X2, marginLeft: Spacing.X2 },
  bulletText: { flex: 1 },
});
