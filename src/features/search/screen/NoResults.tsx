/*
 * Holds the two apologies for a search without products. A typed search repeats the query and
 * lists tips for a better one, while a scanned barcode gets a shorter text below the button for
 * scanning again, as spelling tips wouldn't help there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { ScanBarcodeButton } from '../scan/ScanBarcodeButton';
import { useSearchSelector } from '../state/OwnSearch';
import { selectAlgoliaSearchQuery } from '../state/selectors';

/**
 * The tips also serve as React keys, so no two may be the same.
 */
const TIPS = [
  'Double–check the spelling.',
  'Shorten the search to one or two words.',
  'Try less specific search terms.',
];

export function NoResults() {
  const query = useSearchSelector(selectAlgoliaSearchQuery);
  const withLineBreaks = useLineBreaks();
  return (
    <View style={styles.block}>
      <Sorry />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {withLineBreaks(`Sorry, we couldn’t find any products \nfor your search: ${query}`)}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {withLineBreaks('Please try your search again using \nthese tips:')}
      </Text>
      <View>
        {TIPS.map((tip) => (
          <Text key={tip} maxFontSizeMultiplier={1.5} style={styles.tip}>
            {`• ${tip}`}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The button disappears if scanning is turned off, and the apology then stands alone. The hook is
 * called inside the JSX, which works because that part is rendered unconditionally; don't move it
 * into a condition.
 */
export const NoBarcodeScanResults = () => (
  <View>
    <ScanBarcodeButton />
    <View style={styles.block}>
      <Sorry />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {useLineBreaks()('Sorry, we couldn’t find any products \nthat match the barcode.')}
      </Text>
    </View>
  </View>
);

/**
 * Used further up, which is fine because the components run after the whole module has loaded.
 */
const Sorry = () => <Heading style={styles.heading}>We’re Sorry</Heading>;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.X4, padding: Spacing.GUTTER_TEXT },
  heading: { ...HeadingTextStyles.title3, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  tip: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE },
});
