import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logNonFatal } from '@/core/reports/crashLogger';

interface DispensableProps {
  /** Names the component in error reports. */
  name: string;
  /** Drawn if the children fail to render. By default they are left out. */
  renderError?: (error: Error) => ReactNode;
  children: ReactNode;
}

/** An error boundary for something optional. If it fails to render, everything around it stays. */
export class Dispensable extends Component<DispensableProps, { error: Error | null }> {
  override state = { error: null as Error | null };

  static getDerivedStateFromError = (error: Error) => ({ error });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    const { name } = this.props;
    logNonFatal(error, name);
    logNonFatal(error, componentStack ?? `${name}.componentDidCatch`);
  }

  override render() {
    const { error } = this.state;
    return error ? this.props.renderError?.(error) : this.props.children;
  }
}
