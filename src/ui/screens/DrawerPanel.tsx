import { useDrawerStatus } from '@react-navigation/drawer';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { keepFocus } from '@/platform/focus';
import { hiddenPanel } from '@/platform/hiddenPanel';
import { LayoutStyles } from '@/ui/theme/spacing';

/**
 * The content of a drawer, out of everyone's reach while the drawer is closed. What opened it gets
 * the focus back.
 */
export function DrawerPanel({ children }: { children: ReactNode }) {
  const isClosed = useDrawerStatus() === 'closed';
  useEffect(() => {
    if (!isClosed) return keepFocus();
  }, [isClosed]);

  return (
    <View aria-hidden={isClosed} style={[LayoutStyles.fill, isClosed && hiddenPanel]}>
      {children}
    </View>
  );
}
