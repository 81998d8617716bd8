/*
 * Wraps its children in a View that adds padding below a section.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { InputStyles } from './InputStyles';

export function InputSection({ children }: { children?: ReactNode }) {
  return <View style={InputStyles.inputSection}>{children}</View>;
}
