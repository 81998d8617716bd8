/*
 * Loads the AutoPay terms and shows a loading indicator, an error with a way to reload, or the
 * text itself.
 */
import { StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { HyperText } from '@/ui/text/HyperText';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useGetParagraphs } from './useGetParagraphs';

/** The terms that the customer accepts. */
export function AutoPayTermsParagraph() {
  const { returnData, isLoading, getParagraphsCall } = useGetParagraphs(ExternalLinks.autoPayTerms);
  // Must come before the check for a text. While the first load runs there is no text yet, and the
  // error would appear too early.
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <LoadingIndicator />
      </View>
    );
  }
  // An empty text counts as a failure too, so the customer never sees a blank space in place of
  // the terms.
  if (!returnData) {
    return (
      <ErrorBox
        actionTitle="Reload"
        message="The AutoPay terms could not be loaded."
        onPress={getParagraphsCall}
      />
    );
  }
  return (
    <View style={styles.terms}>
      <HyperText style={BodyTextStyles.extraSmall} text={returnData} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', padding: Spacing.X6 },
  terms: { paddingHorizontal: Spacing.GUTTER_TEXT, paddingVertical: Spacing.X4 },
});
