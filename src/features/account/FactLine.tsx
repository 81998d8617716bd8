import { StyleSheet, Text } from 'react-native';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** Such as "Status: Shipped", with a bold label. */
export const FactLine = ({ label, value = '' }: { label?: string; value?: string | null }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    {label && <Text style={styles.label}>{`${label} `}</Text>}
    {value}
  </Text>
);

const styles = StyleSheet.create({
  text: BodyTextStyles.medium,
  label: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
