/*
 * Draws one row of the account tab, and logs a press before passing it on to the caller's handler.
 */
import { TappableRow } from '@/ui/controls/TappableRow';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { accountRowPressEvent } from './events';

interface AccountRowProps {
  title: string;
  iconName: string;
  /** The row's name in analytics. */
  rowName?: string;
  /**
   * Selects the row's 'external' variant, for pages that open outside the app.
   */
  isExternal?: boolean;
  /** Without this, the row is only a heading for the rows below it. */
  onPress?: () => void;
}

/**
 * Pass `rowName` where the title can change: "My Offers (3)" is logged as "Offers".
 */
export function AccountRow({
  title,
  iconName,
  rowName = title,
  isExternal = false,
  onPress,
}: AccountRowProps) {
  const whileOpen = useWhileOpen();
  // Stays undefined without `onPress`, so a heading gets no press handler and logs nothing.
  const open =
    onPress &&
    whileOpen(() => {
      accountRowPressEvent(rowName);
      onPress();
    });
  return (
    <TappableRow
      backgroundColor={Colors.GRAY_50}
      ctaIconColor={Colors.BRAND_PRIMARY}
      highlightIcon={false}
      iconName={iconName}
      isHeading={!onPress}
      onPress={open}
      title={title}
      variant={isExternal ? 'external' : 'internal'}
    />
  );
}
