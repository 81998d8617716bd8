/*
 * Draws a button that is disabled and shows a spinner while a pickup change is pending. `disabled`
 * follows the spread props, and a caller can add a reason to disable it but can't override the
 * pending state.
 */
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';

/** Disabled while a change to the pickup is being sent. */
export function CheckInButton({ disabled, ...button }: GlobalButtonProps) {
  const isPending = useAppSelector(({ orders }) => orders.isPendingPickupStatus);
  return (
    <GlobalButton
      {...button}
      disabled={disabled || isPending}
      renderIcon={buttonSpinner(isPending)}
    />
  );
}
