import {
  NavigationContainer,
  type Theme,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { AppAnalytics } from '@/core/reports/analytics';
import { RootStackScreens } from '@/core/routes';
import { setScreen } from '@/core/screen/slices';
import { useAppDispatch } from '@/core/store/hooks';
import { SkepsFinancingProvider } from '@/features/checkout/financing/SkepsFinancingProvider';
import { WalletContextProvider } from '@/features/wallet/session/WalletContextProvider';
import { followPage } from '@/platform/interaction/pageFocus';
import { Upright } from '@/platform/Upright';
import { Dispensable } from '@/ui/screens/Dispensable';
import { useScreenCaptureReset } from '@/ui/screens/usePreventScreenCapture';
import { useCanTurn } from '@/ui/sheets/frontWindows';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY } from '@/ui/theme/type';
import { ToastModalController } from '@/ui/toasts/ToastModalController';
import { AlertModalController } from '../alerts/AlertModalController';
import { layoutWithErrorPage } from '../error-boundary/ErrorBoundary';
import { useApplicationStateChange } from '../foreground/useApplicationStateChange';
import { useDeepLinking } from '../links/useDeepLinking';
import { useOpenLinkOnce } from '../links/useOpenLinkOnce';
import { usePushNotificationPayload } from '../links/usePushNotificationPayload';
import { NoticeModalController } from '../notices/NoticeModalController';
import type { OnboardingStatus } from '../startup/useOnboardingComplete';
import { fetchScreens } from './lazyScreen';
import { MainStack } from './MainStack';
import { ownHistory } from './ownHistory';
import { PageStack, type StackRoute } from './pages';
import { ROOT_ROUTES } from './rootRoutes';
import { useBrowserKeysAndLinks } from './useBrowserKeysAndLinks';
import { useOrderInDoubt } from './useOrderInDoubt';
import { useRemoteUserProperties } from './useRemoteUserProperties';

const { REGULAR, MEDIUM, BOLD } = FONT_FAMILY.ROBOTO;

const THEME: Theme = {
  dark: false,
  fonts: {
    regular: { fontFamily: REGULAR, fontWeight: '400' },
    medium: { fontFamily: MEDIUM, fontWeight: '500' },
    bold: { fontFamily: BOLD, fontWeight: '700' },
    heavy: { fontFamily: BOLD, fontWeight: '700' },
  },
  colors: {
    primary: Colors.BRAND_PRIMARY,
    background: Colors.WHITE,
    card: Colors.WHITE,
    text: Colors.TEXT,
    border: Colors.NEUTRAL_DARK,
    notification: Colors.BRAND_PRIMARY,
  },
};

interface RootStackProps {
  onboardingStatus: OnboardingStatus;
  deepLinkUrl?: string;
}

/** All screens of the app, with the toasts, alerts and notices above them. */
export function RootStack({ onboardingStatus, deepLinkUrl }: RootStackProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigationContainerRef();
  const { linking } = useDeepLinking(onboardingStatus);
  const openLinkOnce = useOpenLinkOnce();
  const canTurn = useCanTurn();

  useRemoteUserProperties();
  useApplicationStateChange();
  usePushNotificationPayload(openLinkOnce);
  useBrowserKeysAndLinks(navigation, linking);
  useOrderInDoubt(navigation);
  useScreenCaptureReset();
  useEffect(() => openLinkOnce(deepLinkUrl), [deepLinkUrl, openLinkOnce]);

  useEffect(() => {
    fetchScreens();
  }, []);

  const reportScreen = () => {
    const route = navigation.getCurrentRoute();
    if (!route) return;
    followPage(route.key);
    dispatch(setScreen(route.name));
    AppAnalytics.setCurrentScreen(route.name);
  };

  const main: StackRoute = {
    name: RootStackScreens.MAIN,
    component: MainStack,
    belongsTo: 'everyone',
    initialParams: { onboardingStatus },
  };
  return (
    <SkepsFinancingProvider>
      <ToastModalController>
        <NavigationContainer
          documentTitle={{ enabled: false }}
          linking={linking}
          onReady={reportScreen}
          onStateChange={reportScreen}
          ref={navigation}
          theme={THEME}
        >
          <WalletContextProvider>
            <Upright isReleased={canTurn}>
              <PageStack
                UNSTABLE_router={ownHistory}
                routes={[main, ...ROOT_ROUTES]}
                screenLayout={layoutWithErrorPage}
                screenOptions={{ headerShown: false, presentation: 'modal' }}
              />
            </Upright>
          </WalletContextProvider>
        </NavigationContainer>
        <Dispensable name="AlertModalController">
          <AlertModalController />
        </Dispensable>
        <Dispensable name="NoticeModalController">
          <NoticeModalController />
        </Dispensable>
      </ToastModalController>
    </SkepsFinancingProvider>
  );
}
