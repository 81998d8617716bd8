import { TappableRow } from '@/ui/controls/TappableRow';
import { Colors } from '@/ui/theme/colors';
import { accountRowPressEvent } from './events';

interface AccountRowProps {
  title: string;
  iconName: string;
  /** What analytics call it. */
  rowName?: string;
  isExternal?: boolean;
  /** A row without it only heads those below. */
  onPress?: () => void;
}

export const AccountRow = ({
  title,
  iconName,
  rowName = title,
  isExternal = false,
  onPress,
}: AccountRowProps) => (
  <TappableRow
    backgroundColor={Colors.GRAY_50}
    ctaIconColor={Colors.BRAND_PRIMARY}
    highlightIcon={false}
    iconName={iconName}
    onPress={
      onPress &&
      (() => {
        accountRowPressEvent(rowName);
        onPress();
      })
    }
    title={title}
    variant={isExternal ? 'external' : 'internal'}
  />
);
