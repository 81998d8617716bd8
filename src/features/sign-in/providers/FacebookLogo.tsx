import { Path } from 'react-native-svg';
import { IconWrapper } from '@/ui/icons/IconWrapper';

/** The letter f, 24 points high and wide. */
export const FacebookLogo = ({ color }: { color: string }) => (
  <IconWrapper>
    <Path d="M17 4h-1.5A3.5 3.5 0 0 0 12 7.5V22M7.5 12H16" stroke={color} strokeWidth={3.5} />
  </IconWrapper>
);
