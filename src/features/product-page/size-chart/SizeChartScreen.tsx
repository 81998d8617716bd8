/*
 * Shows the size chart held in the store under a page header. The screen takes no parameters: it
 * reads title, content, loading flag and error from the state that the chart request fills. The
 * body then picks one of three views, a spinner, an error message or the chart as Markdown.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Markdown } from '@/ui/text/markdown/Markdown';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectHasSizeChartError, selectSizeChartContent } from './selectors';

/** Whoever opens the screen has asked for the chart. */
export function SizeChartScreen() {
  // The header uses a fixed title after a failure, since the title otherwise comes from the chart
  // content.
  const hasError = useAppSelector(selectHasSizeChartError);
  const { title } = useAppSelector(selectSizeChartContent);
  return (
    <View style={styles.screen}>
      <PageHeader title={hasError ? 'Size Chart' : title} />
      <SizeChart hasError={hasError} />
    </View>
  );
}

function SizeChart({ hasError }: { hasError: boolean }) {
  const isPending = useAppSelector((state) => state.sizeChart.isPending);
  const { sizeChartContent } = useAppSelector(selectSizeChartContent);
  // Loading is checked first, so a running request shows the spinner whatever else the state
  // holds.
  if (isPending) return <FullScreenActivityIndicator />;
  if (hasError) {
    return (
      <View style={LayoutStyles.center}>
        <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.errorTitle}>
          Error
        </Text>
        <Text maxFontSizeMultiplier={1.5} role="alert" style={styles.errorText}>
          Something went wrong
        </Text>
      </View>
    );
  }
  // Span tags are stripped and their text kept, so `<span>Chest</span>` reaches the Markdown
  // component as `Chest`. Content without data falls back to an empty string, which keeps
  // `replace` from being called on undefined.
  return (
    <ScrollView contentContainerStyle={styles.chart}>
      <Markdown text={(sizeChartContent?.data ?? '').replace(/<\/?span>/g, '')} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  chart: { padding: Spacing.GUTTER_TEXT, paddingBottom: Spacing.X12 },
  errorTitle: {
    ...HeadingTextStyles.title3,
    color: Colors.NEUTRAL_DARK,
    textAlign: 'center',
    marginVertical: 7,
  },
  errorText: {
    ...BodyTextStyles.medium,
    color: Colors.NEUTRAL_DARK,
    textAlign: 'center',
    marginBottom: Spacing.GUTTER_TEXT,
  },
});
