import type { Tokens } from 'marked';
import { ScrollView, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { Inline } from './Inline';

interface TableProps {
  table: Tokens.Table;
  style: TextStyle;
}

/** Columns of equal width. A table too wide for the screen moves sideways. */
export const Table = ({ table, style }: TableProps) => (
  <ScrollView contentContainerStyle={styles.content} horizontal>
    <View role="table" style={styles.table}>
      {[table.header, ...table.rows].map((row, line) => (
        <View key={line} role="row" style={[styles.row, line === 0 && styles.header]}>
          {row.map(({ align, tokens }, column) => (
            <Text
              key={column}
              maxFontSizeMultiplier={1.25}
              role={line === 0 ? 'columnheader' : 'cell'}
              style={[
                style,
                styles.cell,
                { textAlign: align ?? 'left' },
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

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row', borderBottomColor: Colors.GRAY_100, borderBottomWidth: 1 },
  header: { backgroundColor: Colors.GRAY_50 },
  cell: {
    flexBasis: 84,
    flexGrow: 1,
    paddingHorizontal: Spacing.X3,
    paddingVertical: Spacing.X2,
  },
  strong: { fontWeight: '700' },
});
