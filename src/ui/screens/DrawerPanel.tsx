import { useDrawerStatus } from '@react-navigation/drawer';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { hiddenPanel } from '@/platform/hiddenPanel';
import { LayoutStyles } from '@/ui/theme/spacing';

/** The content of a drawer. While the drawer is closed, screen readers and keys can't reach it. */
export function DrawerPanel({ children }: { children: ReactNode }) {
  const isClosed = useDrawerStatus() === 'closed';
  return (
    <View aria-hidden={isClosed} style={[LayoutStyles.fill, isClosed && hiddenPanel]}>
      {children}
    </View>
  );
}
