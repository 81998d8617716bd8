/*
 * Picks the icon for a toast, all in one size.
 */
import type { ToastIconName } from '@/core/messages/toasts';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';

const SIZE = 20;

export function ToastIcon({ icon }: { icon: ToastIconName }) {
  switch (icon) {
    case 'alert':
      return <Icons.AlertTriangle color={Colors.WHITE} size={SIZE} />;
    case 'heart':
      return <Icons.Heart color={Colors.BRAND_PRIMARY} size={SIZE} />;
    case 'info':
      return <Icons.Info color={Colors.WHITE} size={SIZE} />;
    case 'success':
      return <Icons.CircleCheck color={Colors.WHITE} size={SIZE} />;
    // Draws nothing for a name without a case, such as `celebrate`, for which `Toast` has its
    // confetti.
    default:
      return null;
  }
}
