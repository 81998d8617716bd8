/*
 * Puts the loader icon inside `Turning`, giving both the same size so that the icon fills what
 * turns.
 */
import { Turning } from '@/platform/Turning';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';

interface LoadingIndicatorProps {
  color?: string;
  size?: number;
}

export const LoadingIndicator = ({
  color = Colors.BRAND_PRIMARY,
  size = 24,
}: LoadingIndicatorProps) => (
  <Turning size={size}>
    <Icons.Loader color={color} size={size} />
  </Turning>
);
