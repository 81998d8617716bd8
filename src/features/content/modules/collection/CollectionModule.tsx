/*
 * Lays out a headline and below it a wrapping grid of columns, two in a row. Each column gets the
 * whole module as well, because some settings are shared by all columns.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { EditorText } from '../parts/EditorText';
import { ModuleFrame } from '../parts/ModuleFrame';
import { CollectionModuleColumn } from './CollectionModuleColumn';
import type { CollectionModuleModel } from './model';

/** Images with texts, in two columns. */
export function CollectionModule({ module }: { module: CollectionModuleModel }) {
  const { background, headline, headlineColor, columns } = module;
  return (
    <ModuleFrame background={background}>
      <EditorText
        color={headlineColor}
        style={[ContentModuleStyles.headline, styles.headline]}
        text={headline}
      />
      <View style={styles.columns}>
        {columns.map((column, position) => (
          <View key={position} style={styles.column}>
            <CollectionModuleColumn column={column} module={module} />
          </View>
        ))}
      </View>
    </ModuleFrame>
  );
}

/**
 * Two columns take 96% of the row, and the gap of 10 has to fit into the rest. A row of 350 holds
 * 168 + 10 + 168 = 346, but one narrower than 250 would wrap after each column.
 */
const styles = StyleSheet.create({
  headline: { marginTop: Spacing.X5, marginHorizontal: Spacing.X5, textAlign: 'center' },
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 10,
    margin: Spacing.X5,
  },
  column: { width: '48%' },
});
