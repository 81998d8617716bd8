/*
 * Lays out a step as a FlowPage whose footer holds the main button, with optional content above
 * and below it. The other props go to FlowPage unchanged. `footer` is left out of the props
 * because it is built here.
 */
import type { ReactNode } from 'react';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { FlowPage, type FlowPageProps } from '@/ui/screens/FlowPage';

interface StepPageProps extends Omit<FlowPageProps, 'footer'> {
  aboveButton?: ReactNode;
  belowButton?: ReactNode;
  buttonTitle: string;
  /**
   * Separate from `isPending`, which is passed on as the button's loading state.
   */
  disabled?: boolean;
  isPending?: boolean;
  onSubmit: () => void;
}

/** A step of a payment, with a button to continue. */
export const StepPage = ({
  aboveButton,
  belowButton,
  buttonTitle,
  disabled = false,
  isPending = false,
  onSubmit,
  ...page
}: StepPageProps) => (
  <FlowPage
    {...page}
    footer={
      <>
        {aboveButton}
        <GlobalButton
          disabled={disabled}
          isLoading={isPending}
          onPress={onSubmit}
          renderIcon={buttonSpinner(isPending)}
          title={buttonTitle}
        />
        {belowButton}
      </>
    }
  />
);
