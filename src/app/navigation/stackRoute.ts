import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { idIn } from './idIn';

/** One screen of a long stack. */
export interface StackRoute {
  name: string;
  component: ComponentType;
  getId?: ReturnType<typeof idIn>;
  options?: StackNavigationOptions;
  /** What is on it is the customer's own. */
  isPersonal?: boolean;
}

/** The screen as the navigator takes it. One that is personal closes with another `personalKey`. */
export const screenOf = ({ isPersonal, ...route }: StackRoute, personalKey: string) => ({
  ...route,
  navigationKey: isPersonal ? personalKey : undefined,
});
