import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { usePaddingBottom } from './usePaddingBottom';

interface SheetBodyProps extends Pick<ScrollViewProps, 'children'> {
  ref?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
}

/** The content of a sheet, clear of the phone's bottom edge. Scrolls if it is too high. */
export function SheetBody({ style, ...content }: SheetBodyProps) {
  const paddingBottom = usePaddingBottom();
  return (
    <ScrollView
      {...content}
      contentContainerStyle={[style, { paddingBottom }]}
      keyboardShouldPersistTaps="handled"
    />
  );
}
