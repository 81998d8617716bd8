/*
 * Draws a markdown table as rows of `Text` cells. Native views have no table layout, so cells in
 * different rows can't agree on a width by themselves. `Table` therefore estimates one width for
 * each column from its longest text, header included, and gives it to all cells of that column.
 */
import type { Tokens } from 'marked';
import {
  ScrollView,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { Inline } from './Inline';

interface TableProps {
  table: Tokens.Table;
  style: TextStyle;
}

/**
 * Limits the font scale of the cells and also the estimate in `columnWidth`. If the two differed,
 * large text could outgrow its column.
 */
const LARGEST_TEXT = 1.25;
const CHARACTER_WIDTH = 10;
/** Short words may consist of wide characters. */
const EXTRA_WIDTH = 6;
const MOST_CHARACTERS = 20;

/** The width of a column's longest text. Texts of more than 20 characters take several lines. */
function columnWidth(cells: (Tokens.TableCell | undefined)[], fontScale: number): number {
  // A row without a cell in this column counts as 0.
  const longest = Math.max(...cells.map((cell) => cell?.text.length ?? 0));
  // With "Chest" as the longest text this is 5 * 10 + 6 = 56. A text of 50 characters counts as 20
  // and gives 206.
  const textWidth = Math.min(longest, MOST_CHARACTERS) * CHARACTER_WIDTH + EXTRA_WIDTH;
  // Only the text grows with the font scale: at a scale of 2, 56 becomes 56 * 1.25 = 70. The
  // padding must match that of `cell`, because a width in React Native includes it.
  return textWidth * Math.min(fontScale, LARGEST_TEXT) + 2 * Spacing.X2;
}

/** Scrolls sideways if it is too wide for the screen. */
export function Table({ table, style }: TableProps) {
  const { fontScale } = useWindowDimensions();
  const rows = [table.header, ...table.rows];
  const widths = table.header.map((_, column) =>
    columnWidth(
      rows.map((row) => row[column]),
      fontScale,
    ),
  );
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      keyboardShouldPersistTaps="handled"
    >
      <View role="table" style={styles.table}>
        {rows.map((row, line) => (
          <View key={line} role="row" style={[styles.row, line === 0 && styles.header]}>
            {row.map(({ align, tokens }, column) => (
              <Text
                key={column}
                maxFontSizeMultiplier={LARGEST_TEXT}
                role={line === 0 ? 'columnheader' : 'cell'}
                style={[
                  style,
                  styles.cell,
                  { width: widths[column], textAlign: align ?? 'left' },
                  line === 0 && styles.strong,
                ]}
              >
                <Inline tokens={tokens} />
              </Text>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The `flexGrow` values let a narrow table fill the screen. Cells share the spare width equally,
 * so columns stay aligned while rows have the same number of cells.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row', borderBottomColor: Colors.GRAY_100, borderBottomWidth: 1 },
  header: { borderBottomColor: Colors.GRAY_300 },
  cell: { flexGrow: 1, flexShrink: 0, padding: Spacing.X2 },
  strong: { fontWeight: '700' },
});
