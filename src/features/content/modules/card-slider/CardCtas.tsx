import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { CtaButton } from '../parts/CtaButton';
import type { CtaModel } from '../parts/cta';

/** The buttons of a card. Each of them can also be shown as a link. */
export const CardCtas = ({ ctas }: { ctas: CtaModel[] }) =>
  ctas.length > 0 && (
    <View style={styles.row}>
      {ctas.map((cta, position) => (
        <View key={position} style={!cta.showAsLink && styles.button}>
          <CtaButton cta={cta} ctaIsStyled showAsLinks={cta.showAsLink} />
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.X2, marginTop: Spacing.X2 },
  button: { minWidth: 100 },
});
