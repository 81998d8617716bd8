/*
 * Runs a step of consumer financing inside a web view. `useFinancingPage` supplies the address
 * and, for some pages, an event that is posted with the settings once the page has loaded. The
 * page answers with messages: a new customer number goes into the financing context, and a success
 * or failure closes the screen and calls the matching callback from the route parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { use, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootStackScreens } from '@/core/routes';
import { GuardedWebView, type WebViewHandle } from '@/platform/web-views/GuardedWebView';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useParams } from '@/ui/screens/useParams';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import type { FinancingParams } from './flows';
import { SkepsFinancingContext } from './SkepsFinancingProvider';
import { useFinancingPage } from './useFinancingPage';

const SOURCE = 'SKEPS_INTEGRATED_MERCHANT';

interface PageMessage {
  type?: string;
  CIN?: string;
}

/**
 * Gives an object for any text, so callers can read its fields directly. Text that isn't JSON
 * gives an empty object, and so does "null"; without a type the message is then ignored.
 */
function read(text: string): PageMessage {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

declare module '@/core/routeParams' {
  interface RouteParams {
    [RootStackScreens.SKEPS_FINANCING_SCREEN]: FinancingParams;
  }
}

export function SkepsFinancingScreen() {
  const navigation = useNavigation();
  // Used as the key of the page. Trying again raises it, for example from 0 to 1, which mounts a
  // new page with fresh loading and failure states and a new web view.
  const [attempt, setAttempt] = useState(0);
  useLayoutEffect(() => navigation.setOptions({ title: 'Slice® by REZE' }), [navigation]);
  return <FinancingPage key={attempt} onTryAgain={() => setAttempt(attempt + 1)} />;
}

/** Shows a page of the financing service, and reports the result to the code that opened it. */
function FinancingPage({ onTryAgain }: { onTryAgain: () => void }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { type, config, redirectMsg } = useParams<typeof RootStackScreens.SKEPS_FINANCING_SCREEN>();
  const financing = use(SkepsFinancingContext);
  const { baseUrl, merchantId, storeId } = financing;
  const page = useFinancingPage({ type, config }, financing);
  const view = useRef<WebViewHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  // Runs when the web view has loaded. The page can receive the event only from then on, and a
  // page without an event needs nothing but the end of the loading state.
  function initialize() {
    setIsLoading(false);
    if (!page?.event) return;
    // The fixed fields come after `config`, so they win over fields of the same name in it.
    const settings = { ...config, platform: 'native', merchantId, storeId };
    view.current?.post({ event: page.event, sourceType: SOURCE, config: settings });
  }
  function handleMessage(text: string) {
    const message = read(text);
    // A new number doesn't end the visit: this message type is neither a success nor a failure, so
    // the function returns two lines below and the page stays open.
    if (message.type === 'updateCIN' && message.CIN) financing.setCIN(message.CIN);
    const hasSucceeded = message.type === 'success' || message.type === 'checkEligibilitySuccess';
    if (!hasSucceeded && message.type !== 'failure') return;
    // Set after a failure as well, so a banner mounted later fetches its offers again.
    financing.setReloadCIN(true);
    // Without focus, going back would act on whichever screen is in front instead of this one.
    if (navigation.isFocused()) navigation.goBack();
    const tell = hasSucceeded ? redirectMsg?.onSuccess : redirectMsg?.onFailure;
    // Comes after going back, so a callback that navigates starts from the screen below. Either
    // callback may be missing.
    tell?.({ ...message });
  }
  // Stays below the hooks, which have to run even when there is no page to show.
  if (!page) return null;
  if (hasFailed) {
    return (
      <View style={{ paddingTop: top }}>
        <ErrorBox message="This page didn’t load." onPress={onTryAgain} />
      </View>
    );
  }
  // The web view is given only the origin of `baseUrl`, without any path. The loading wheel is
  // drawn over it and not in its place, because the page has to be mounted to load.
  return (
    <View style={[LayoutStyles.fill, type !== 'Offline' && styles.below]}>
      <GuardedWebView
        onError={() => setHasFailed(true)}
        onLoad={initialize}
        onMessage={handleMessage}
        origins={[new URL(baseUrl).origin]}
        ref={view}
        style={LayoutStyles.fill}
        uri={page.uri}
      />
      {isLoading && (
        <View style={styles.wheel}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

/**
 * The wheel covers the whole page but lets touches through, so the page underneath can be used
 * while it is still loading.
 */
const styles = StyleSheet.create({
  below: { marginTop: Spacing.X6 },
  wheel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
