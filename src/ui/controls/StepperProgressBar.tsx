import { Colors } from '@/ui/theme/colors';
import { ProgressBar } from './ProgressBar';

interface StepperProgressBarProps {
  progressAsDecimal: number;
  barColor?: string;
  backgroundColor?: string;
}

/** The thin progress bar of a flow. It turns green when all steps are done. */
export function StepperProgressBar({
  progressAsDecimal,
  barColor = Colors.YELLOW,
  backgroundColor,
}: StepperProgressBarProps) {
  return (
    <ProgressBar
      backgroundColor={backgroundColor}
      barColor={progressAsDecimal < 1 ? barColor : Colors.GREEN}
      progressAsDecimal={progressAsDecimal}
      size={5}
    />
  );
}
