import { StyleSheet, Text, View } from 'react-native';
import { LayoutStyles } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

export const NoScheduledPayments = () => (
  <View style={LayoutStyles.center}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {'No Scheduled\nPayments'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  text: { ...HeadingTextStyles.title3, textAlign: 'center' },
});
