import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Text } from 'react-native';
import { logNonFatal } from '@/core/reports/crashLogger';

interface ErrorBoundaryModuleProps {
  /** Whether the shopper is one who checks content, and should see what went wrong. */
  canPreview: boolean;
  children: ReactNode;
}

/** Keeps a module that can't be drawn from taking its page along. */
export class ErrorBoundaryModule extends Component<
  ErrorBoundaryModuleProps,
  { error: Error | null }
> {
  override state = { error: null as Error | null };

  static getDerivedStateFromError = (error: Error) => ({ error });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logNonFatal(error, 'ErrorBoundaryModule');
    logNonFatal(error, componentStack ?? 'ErrorBoundaryModule.componentDidCatch');
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return this.props.canPreview ? <Text>{error.message}</Text> : null;
  }
}
