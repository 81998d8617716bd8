import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export const ICON_SIZES = { XS: 8, SM: 16, MD: 24, LG: 48, XL: 72 };

export interface IconProps {
  color?: string;
  size?: number;
}

interface IconWrapperProps {
  size?: number;
  viewBox?: string;
  children?: ReactNode;
}

/** The square frame of every icon. A drawing that isn't square is centered in it. */
export function IconWrapper({ size = 24, viewBox = '0 0 24 24', children }: IconWrapperProps) {
  return (
    <Svg width={size} height={size} viewBox={viewBox} fill="none">
      {children}
    </Svg>
  );
}
