import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { usePaddingBottom } from './usePaddingBottom';

interface SheetBodyProps extends Pick<ScrollViewProps, 'children'> {
  ref?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
}

/** What a sheet holds, clear of the phone's bottom edge. It scrolls where the window is too low. */
export function SheetBody({ style, ...content }: SheetBodyProps) {
  const paddingBottom = usePaddingBottom();
  return <ScrollView {...content} contentContainerStyle={[style, { paddingBottom }]} />;
}
