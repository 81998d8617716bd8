import { Component, type ErrorInfo, type ReactNode } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { logNonFatal } from '@/core/reports/crashLogger';
import { ErrorScreen } from './ErrorScreen';
import { resetApp } from './resetApp';

interface ErrorBoundaryState {
  error: Error;
  errorDissmissCount: number;
  hasError: boolean;
  showErrorMessage: boolean;
}

/** Keeps a failure while drawing from ending the app: shows a way to go on instead. */
export class ErrorBoundary extends Component<{ children: ReactNode }, ErrorBoundaryState> {
  state: ErrorBoundaryState = {
    error: new Error(),
    errorDissmissCount: 0,
    hasError: false,
    showErrorMessage: isDev(),
  };

  static getDerivedStateFromError(error: Error): Partial<ErrorBoundaryState> {
    return { error, hasError: true, showErrorMessage: isDev() };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logNonFatal(error, 'ErrorBoundary');
    logNonFatal(error, componentStack || 'componentDidCatch');
  }

  tryAgain = () =>
    this.setState(({ errorDissmissCount }) => ({
      hasError: false,
      errorDissmissCount: errorDissmissCount + 1,
    }));

  _handleShowMessage = () =>
    this.setState(({ showErrorMessage }) => ({ showErrorMessage: !showErrorMessage }));

  render() {
    const { error, errorDissmissCount, hasError, showErrorMessage } = this.state;
    if (!hasError) return this.props.children;
    return (
      <ErrorScreen
        message={showErrorMessage ? error.message : undefined}
        onReset={errorDissmissCount > 1 ? resetApp : undefined}
        onToggleMessage={this._handleShowMessage}
        onTryAgain={this.tryAgain}
      />
    );
  }
}
