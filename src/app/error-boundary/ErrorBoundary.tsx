import { Component, type ErrorInfo, type ReactNode } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { logNonFatal } from '@/core/reports/crashLogger';
import { ErrorScreen } from './ErrorScreen';
import { resetApp } from './resetApp';

export interface PageNavigation {
  canGoBack: () => boolean;
  goBack: () => void;
}

interface ErrorBoundaryProps {
  children: ReactNode;
  /** The navigation of the page inside this boundary. */
  navigation?: PageNavigation;
}

interface ErrorBoundaryState {
  error: Error;
  errorDissmissCount: number;
  hasError: boolean;
  showErrorMessage: boolean;
}

/**
 * Shows an error page instead of content that fails to render. There is one boundary around each
 * page, so that the tabs and other pages still work, and one around the whole app.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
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
    const { navigation } = this.props;
    return (
      <ErrorScreen
        message={showErrorMessage ? error.message : undefined}
        onGoBack={navigation?.canGoBack() ? navigation.goBack : undefined}
        onReset={errorDissmissCount > 1 ? resetApp : undefined}
        onToggleMessage={this._handleShowMessage}
        onTryAgain={this.tryAgain}
      />
    );
  }
}

/** The `screenLayout` for navigators. Gives each page its own error boundary. */
export const layoutWithErrorPage = (page: ErrorBoundaryProps) => (
  <ErrorBoundary navigation={page.navigation}>{page.children}</ErrorBoundary>
);
