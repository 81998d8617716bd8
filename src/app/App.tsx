import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { GestureRoot } from '@/platform/interaction/GestureRoot';
import { Splash } from '@/platform/splash';
import { ErrorBoundary } from './error-boundary/ErrorBoundary';
import { RootStack } from './navigation/RootStack';
import { useOnboardingComplete } from './startup/useOnboardingComplete';
import { persistor, StateStore } from './store/store';

/**
 * The root component. Renders nothing until the first screen is known, so that the splash screen
 * stays.
 */
export function App({ initialURL }: { initialURL?: string }) {
  const { onboardingStatus } = useOnboardingComplete();
  if (onboardingStatus === 'unknown') return null;

  return (
    <GestureRoot onLayout={Splash.hide} style={styles.root}>
      <ErrorBoundary>
        <StatusBar barStyle="dark-content" />
        <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
          <Provider store={StateStore}>
            <PersistGate persistor={persistor}>
              <RootStack deepLinkUrl={initialURL} onboardingStatus={onboardingStatus} />
            </PersistGate>
          </Provider>
        </SafeAreaProvider>
      </ErrorBoundary>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
