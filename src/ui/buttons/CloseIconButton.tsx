import { useNavigation } from '@react-navigation/native';
import { Icons } from '@/ui/icons/Icons';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { IconButton } from './IconButton';

interface CloseIconButtonProps {
  onPress?: () => void;
  accessibilityLabel: string;
}

/** Calls `onPress`, or goes back one screen by default. A double tap goes back only once. */
export function CloseIconButton({ onPress, accessibilityLabel }: CloseIconButtonProps) {
  const navigation = useNavigation();
  const goBack = useWhileOpen()(() => navigation.goBack());
  return (
    <IconButton label={accessibilityLabel} onPress={() => (onPress ?? goBack)()}>
      <Icons.Close color={Colors.NEUTRAL_DARKEST} size={ICON_SIZES.MD} />
    </IconButton>
  );
}
