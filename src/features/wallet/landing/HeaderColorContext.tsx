import { createContext, type ReactNode, useState } from 'react';
import type { BarStyle } from '@/ui/headers/FocusStatusBar';

interface HeaderColor {
  backgroundColor?: string;
  setBackgroundColor: (color: string) => void;
  /** "light-content" stands on a dark header, whose own texts are light as well. */
  statusBarStyle?: BarStyle;
  setStatusBarStyle: (style: BarStyle) => void;
}

const warn = () => console.warn('no theme provider');

export const HeaderColorContext = createContext<HeaderColor>({
  setBackgroundColor: warn,
  setStatusBarStyle: warn,
});

/** One colour for a page's header and what continues it below. */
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
