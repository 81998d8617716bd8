import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Dispensable } from '@/ui/screens/Dispensable';

interface ErrorBoundaryModuleProps {
  /** Whether to show error messages, for users who check content before it is published. */
  canPreview: boolean;
  children: ReactNode;
}

const showMessage = ({ message }: Error) => <Text>{message}</Text>;

/** Prevents a module that fails to render from breaking the whole page. */
export const ErrorBoundaryModule = ({ canPreview, children }: ErrorBoundaryModuleProps) => (
  <Dispensable name="ErrorBoundaryModule" renderError={canPreview ? showMessage : undefined}>
    {children}
  </Dispensable>
);
