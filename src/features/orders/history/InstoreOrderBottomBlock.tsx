import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export const InstoreOrderBottomBlock = () => (
  <View style={styles.row}>
    <Icons.ManWithQuestion size={72} />
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={1.25} style={styles.text}>
        Q: Why can't I find my purchase in this list?
      </Text>
      <Text maxFontSizeMultiplier={1.25} style={styles.text}>
        A: Be sure to enter your email address when checking out at Quorvel to link your in store
        purchase to your online account
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    padding: Spacing.GUTTER_TEXT,
  },
  texts: { flex: 1, gap: Spacing.X2 },
  text: BodyTextStyles.small,
});
