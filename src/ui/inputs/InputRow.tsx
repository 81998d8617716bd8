/*
 * Wraps its children in a View that adds space below a row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { InputStyles } from './InputStyles';

export function InputRow({ children }: { children?: ReactNode }) {
  return <View style={InputStyles.inputRow}>{children}</View>;
}
