import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logNonFatal } from '@/core/reports/crashLogger';

interface DispensableProps {
  /** Names the part in reports. */
  name: string;
  /** Drawn in place of the part when it fails; nothing unless given. */
  renderError?: (error: Error) => ReactNode;
  children: ReactNode;
}

/** A part that everything around it can do without: when it fails to draw, it is left out. */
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
