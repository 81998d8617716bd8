/*
 * Shows signed-out shoppers the guest view and signed-in ones their own registries. For the
 * latter, mounting requests the content page and, if the store holds no registries, the account's
 * list as well. What is drawn then follows from the store: the list under a banner, a full-screen
 * indicator, or the page that advertises registries. A pull to refresh exists only on that last
 * page and loads both sources again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { selectAccountRegistryFeatureName } from '@/core/remote-config/selectors';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { Banner } from '@/features/content/display/Banner';
import { ContentWithInjections } from '@/features/content/display/ContentWithInjections';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage } from '@/features/content/documents/operations';
import { selectDeliveryIds, selectIsPendingContent } from '@/features/content/documents/selectors';
import { RegistryType } from '@/features/registry/types';
import { useGuestSignIn } from '@/features/sign-in/useGuestSignIn';
import { IconButton } from '@/ui/buttons/IconButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { Colors } from '@/ui/theme/colors';
import { GuestRegistryView, SIGN_IN_FIRST } from '../GuestRegistryView';
import { getAccountRegistries } from '../loading';
import { selectHasRegistries, selectIsLoadingAccountRegistries } from '../selectors';
import { MyRegistriesSection } from './MyRegistriesSection';

/**
 * Names the page in the request, in both selectors and in the drawn content. They have to agree,
 * or the indicator would wait for a different page than the one shown.
 */
const PAGE = 'registry';

/**
 * A page that already has deliveries doesn't count as coming, so loading it again leaves the old
 * content on the screen.
 */
const selectIsPageComing = (state: RootState) =>
  selectIsPendingContent(state, PAGE) && selectDeliveryIds(state, PAGE).length === 0;

/** The start page of registries. */
export function RegistryLandingScreen() {
  useGuestSignIn(RegistryStackScreens.REGISTRY_LANDING, SIGN_IN_FIRST);
  // MyRegistries is mounted only for signed-in shoppers, so its requests don't start for guests.
  return useIsSignedOut() ? <GuestRegistryView /> : <MyRegistries />;
}

function MyRegistries() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The banner's height is two thirds of the width, so a window 390 wide gets a banner 260 high.
  const { width } = useWindowDimensions();
  const title = useAppSelector(selectAccountRegistryFeatureName);
  const hasRegistries = useAppSelector(selectHasRegistries);
  const areRegistriesComing = useAppSelector(selectIsLoadingAccountRegistries);
  const isPageComing = useAppSelector(selectIsPageComing);
  // Refreshing sets the same pending states as the first load. This flag keeps the full-screen
  // indicator from replacing the page that is being pulled.
  const [isRefreshing, setIsRefreshing] = useState(false);

  // An effect event reads the current `hasRegistries` without being a dependency, so registries
  // that arrive later don't start another load.
  const load = useEffectEvent(() => {
    dispatch(getContentPage({ payload: PAGE }));
    if (!hasRegistries) dispatch(getAccountRegistries());
  });
  // A layout effect, so that the loading indicator appears from the start.
  useLayoutEffect(() => load(), []);

  async function refresh() {
    setIsRefreshing(true);
    // Both requests start together, and the refresh indicator stays until the slower one is done.
    // Unlike `load`, this asks for the registries in any case.
    await Promise.all([
      dispatch(getContentPage({ payload: PAGE })),
      dispatch(getAccountRegistries()),
    ]);
    setIsRefreshing(false);
  }
  const create = () =>
    navigation.navigate(RegistryStackScreens.CREATE_REGISTRY, {
      registryType: RegistryType.WEDDING,
    });
  const createButton = () => (
    <IconButton label="Create Registry" onPress={create}>
      <Icons.Plus size={24} />
    </IconButton>
  );

  // The order of the cases matters: existing registries come first, so that reloading the list in
  // the background doesn't hide them behind the indicator.
  return (
    <View style={styles.page}>
      <PageHeader renderRight={hasRegistries ? createButton : undefined} title={title} />
      {hasRegistries ? (
        <SteadyScrollView showsVerticalScrollIndicator={false}>
          <Banner contentId={ContentKeys.REGISTRY_LANDING_HEADER} height={(width * 2) / 3} />
          <MyRegistriesSection />
        </SteadyScrollView>
      ) : (areRegistriesComing || isPageComing) && !isRefreshing ? (
        <FullScreenActivityIndicator />
      ) : (
        <FirstRegistry isRefreshing={isRefreshing} onRefresh={refresh} />
      )}
    </View>
  );
}

const SECTION = { key: 'my-registries', component: MyRegistriesSection, afterSlotIndex: 1 };

/**
 * Advertises registries, with the buttons to create or find one after the second section of the
 * page.
 */
function FirstRegistry(refresh: { isRefreshing: boolean; onRefresh: () => void }) {
  const { length } = useParametricSelector(selectDeliveryIds, PAGE);
  // The section can only be injected if the page has a slot with index 1. With 0 or 1 deliveries
  // it becomes the footer instead; with 2, `2 <= 1` is false and it is injected after the second.
  const isShort = length <= SECTION.afterSlotIndex;
  return (
    <ContentWithInjections
      {...refresh}
      contentId={PAGE}
      injections={[SECTION]}
      ListFooterComponent={isShort ? <MyRegistriesSection /> : undefined}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.WHITE } });
