import { useNavigation } from '@react-navigation/native';
import { TouchableOpacity } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';

interface CloseIconButtonProps {
  onPress?: () => void;
  accessibilityLabel: string;
}

/** Goes back one screen, however fast it is tapped, unless it has something else to do. */
export function CloseIconButton({ onPress, accessibilityLabel }: CloseIconButtonProps) {
  const navigation = useNavigation();
  const goBack = useWhileOpen()(() => navigation.goBack());
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={ICON_HIT_SLOP}
      onPress={() => (onPress ?? goBack)()}
    >
      <Icons.Close color={Colors.NEUTRAL_DARKEST} size={ICON_SIZES.MD} />
    </TouchableOpacity>
  );
}
