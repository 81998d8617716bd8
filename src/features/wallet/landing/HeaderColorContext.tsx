import { createContext, type ReactNode, useState } from 'react';
import type { BarStyle } from '@/ui/headers/FocusStatusBar';

interface HeaderColor {
  backgroundColor?: string;
  setBackgroundColor: (color: string) => void;
  /**
   * The status bar's text color. "light-content" is for dark headers and also makes their own text
   * light.
   */
  statusBarStyle?: BarStyle;
  setStatusBarStyle: (style: BarStyle) => void;
}

const warn = () => console.warn('no theme provider');

export const HeaderColorContext = createContext<HeaderColor>({
  setBackgroundColor: warn,
  setStatusBarStyle: warn,
});

/** Shares the header's color with the page below it. */
export function HeaderColorContextProvider({ children }: { children: ReactNode }) {
  const [backgroundColor, setBackgroundColor] = useState<string>();
  const [statusBarStyle, setStatusBarStyle] = useState<BarStyle>('default');
  return (
    <HeaderColorContext.Provider
      value={{ backgroundColor, setBackgroundColor, statusBarStyle, setStatusBarStyle }}
    >
      {children}
    </HeaderColorContext.Provider>
  );
}
