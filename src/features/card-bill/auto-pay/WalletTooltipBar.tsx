import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface WalletTooltipBarProps {
  showTooltip: boolean;
  message: string;
  onPress: () => void;
}

/** The bank's warning about AutoPay. */
export const WalletTooltipBar = ({ showTooltip, message, onPress }: WalletTooltipBarProps) =>
  showTooltip &&
  message !== '' && (
    <View style={styles.bar}>
      <AlertText style={styles.message}>{message}</AlertText>
      <IconButton label="Close" onPress={onPress}>
        <Icons.Close color={Colors.WHITE} />
      </IconButton>
    </View>
  );

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X2,
    backgroundColor: Colors.GRAY_700,
  },
  message: { ...BodyTextStyles.small, flex: 1, color: Colors.WHITE },
});
