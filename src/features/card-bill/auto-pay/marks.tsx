import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { AutoPayStatus } from '../models';

interface MarkProps {
  icon: ReactNode;
  word: string;
  color: string;
}

const Mark = ({ icon, word, color }: MarkProps) => (
  <View style={styles.mark}>
    {icon}
    <Text maxFontSizeMultiplier={1.5} style={[styles.word, { color }]}>
      {word}
    </Text>
  </View>
);

// Marks for the status of AutoPay
const Hold = () => (
  <Mark
    color={Colors.BRAND_PRIMARY}
    icon={<Icons.Pause color={Colors.BRAND_PRIMARY} size={16} />}
    word="HOLD"
  />
);
const RotateOn = () => (
  <Mark color={Colors.GREEN} icon={<Icons.RotateCW color={Colors.GREEN} size={16} />} word="ON" />
);
const RotatePending = () => (
  <Mark
    color={Colors.GRAY_500}
    icon={<Icons.RotateCW color={Colors.GRAY_500} size={16} />}
    word="PENDING"
  />
);

export function markOf(status?: string) {
  if (status === AutoPayStatus.ON_HOLD) return <Hold />;
  return status === AutoPayStatus.PENDING_ENROLLMENT ? <RotatePending /> : <RotateOn />;
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  word: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 12 },
});
