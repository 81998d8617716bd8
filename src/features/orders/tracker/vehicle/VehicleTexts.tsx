import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

export const VehicleTexts = ({ title, text }: { title: string; text: string }) => (
  <>
    <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
      {title}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {text}
    </Text>
  </>
);

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.large, color: Colors.NEUTRAL_DARK, textAlign: 'center' },
});
