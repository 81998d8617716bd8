import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';

interface SwipeableRowProps {
  /** The name of the item, for screen readers. */
  name: string;
  onDelete: () => void;
  children: ReactNode;
}

const ACTION_WIDTH = 80;

/** A row that can be swiped to the left to show a delete button. */
export function SwipeableRow({ name, onDelete, children }: SwipeableRowProps) {
  const { width } = useWindowDimensions();
  return (
    <SnapRow interval={ACTION_WIDTH} isPaged>
      <View style={{ width }}>{children}</View>
      <IconButton label={`Delete ${name}`} onPress={onDelete} style={styles.action}>
        <Icons.Trash color={Colors.WHITE} size={24} />
      </IconButton>
    </SnapRow>
  );
}

const styles = StyleSheet.create({
  action: {
    width: ACTION_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    // In browsers, the touch margin would otherwise make the row wider.
    overflow: 'hidden',
    backgroundColor: Colors.BRAND_PRIMARY,
  },
});
