import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { CtaButton } from './CtaButton';
import type { CtaModel } from './cta';

interface ContentModuleCtasProps {
  ctas: CtaModel[];
  /** What the buttons are about, if other parts of the module have the same buttons. */
  topic?: string;
  /** Shows the buttons in two columns. */
  showAsGrid?: boolean;
  showAsLinks?: boolean;
}

/** The buttons of a module. They are shown in one or two columns, or as links in a row. */
export function ContentModuleCtas({
  ctas,
  topic,
  showAsGrid = false,
  showAsLinks = false,
}: ContentModuleCtasProps) {
  if (ctas.length === 0) return null;
  const slot = showAsGrid && (showAsLinks ? styles.half : styles.sharedHalf);
  return (
    <View style={showAsGrid || showAsLinks ? styles.row : styles.column}>
      {ctas.map((cta, position) => (
        <View key={position} style={[styles.slot, slot]}>
          <CtaButton cta={cta} showAsLinks={showAsLinks} topic={topic} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15, paddingVertical: Spacing.X2 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: Spacing.X1,
    paddingVertical: Spacing.X2,
  },
  slot: { maxWidth: '100%' },
  half: { width: '49%' },
  sharedHalf: { flexBasis: '49%', flexGrow: 1 },
});
