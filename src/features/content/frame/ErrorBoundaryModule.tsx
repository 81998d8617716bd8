import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Dispensable } from '@/ui/screens/Dispensable';

interface ErrorBoundaryModuleProps {
  /** Whether the shopper is one who checks content, and should see what went wrong. */
  canPreview: boolean;
  children: ReactNode;
}

const showMessage = ({ message }: Error) => <Text>{message}</Text>;

/** Keeps a module that can't be drawn from taking its page along. */
export const ErrorBoundaryModule = ({ canPreview, children }: ErrorBoundaryModuleProps) => (
  <Dispensable name="ErrorBoundaryModule" renderError={canPreview ? showMessage : undefined}>
    {children}
  </Dispensable>
);
