import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { useFonts } from '@/platform/fonts';
import { Splash } from '@/platform/splash';
import { Colors } from '@/ui/theme/colors';
import { ErrorBoundary } from './error-boundary/ErrorBoundary';
import { RootStack } from './navigation/RootStack';
import { useOnboardingComplete } from './startup/useOnboardingComplete';
import { persistor, StateStore } from './store/store';

/** The root component. Draws nothing, so that the splash stays, until the first screen is known. */
export function App({ initialURL }: { initialURL?: string }) {
  const { onboardingStatus } = useOnboardingComplete();
  const areFontsReady = useFonts();
  if (onboardingStatus === 'unknown' || !areFontsReady) return null;

  return (
    <GestureHandlerRootView onLayout={Splash.hide} style={styles.root}>
      <ErrorBoundary>
        <StatusBar backgroundColor={Colors.WHITE} barStyle="dark-content" />
        <SafeAreaProvider>
          <Provider store={StateStore}>
            <PersistGate persistor={persistor}>
              <RootStack deepLinkUrl={initialURL} onboardingStatus={onboardingStatus} />
            </PersistGate>
          </Provider>
        </SafeAreaProvider>
      </ErrorBoundary>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
