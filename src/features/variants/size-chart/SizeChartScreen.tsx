/*
 * Draws the requested size chart under a page header, with a loading indicator while it is pending
 * and an error with another try when it has failed. The key in the store tells `useRead` which
 * request to follow, while the title and the text come from the response stored beside that key.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Markdown } from '@/ui/text/markdown/Markdown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { getSizeChart } from './operations';
import { selectSizeChartContent } from './selectors';

/** Shows the size chart that was requested last. */
export function SizeChartScreen() {
  // `sizeChartContent` is undefined if the chart has no texts. The screen then draws empty
  // Markdown.
  const { title, sizeChartContent } = useAppSelector(selectSizeChartContent);
  const chart = useRead(
    getSizeChart,
    useAppSelector((state) => state.sizeChart.key),
  );
  // A pending request hides both the error and the chart, so only the indicator shows during
  // another try.
  return (
    <View style={styles.screen}>
      <PageHeader title={chart.hasFailed ? 'Size Chart' : title} />
      {chart.isPending && <FullScreenActivityIndicator />}
      {!chart.isPending && chart.hasFailed && (
        <EmptyDataState onPress={chart.load} subtitle="Something went wrong" title="Error" />
      )}
      {chart.isKnown && !chart.isPending && (
        <ScrollView contentContainerStyle={styles.chart}>
          <Markdown text={(sizeChartContent?.data ?? '').replace(/<\/?span>/g, '')} />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  chart: { padding: Spacing.GUTTER_TEXT, paddingBottom: Spacing.X12 },
});
