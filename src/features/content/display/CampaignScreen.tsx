/*
 * Shows a content page that the shopper can pull down to load again. The page's key comes from the
 * route and goes to the read that useRefreshWhenShown receives, to the refresh and to
 * ContentWithInjections, which displays the rows. Parameter types are registered for the campaign
 * routes of two stacks, so that the same screen can serve both.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CartStackScreens, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { SNAP_ALIGNMENT } from '@/ui/controls/snapAlignment';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useParams } from '@/ui/screens/useParams';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { getContentPage } from '../documents/operations';
import { ContentWithInjections } from './ContentWithInjections';

interface CampaignParams {
  campaignId?: string;
  /** The name of `campaignId` in links. */
  screenId?: string;
  campaignTitle?: string;
}

/**
 * Merges into the app's RouteParams interface, keyed by route name. A further stack that opens
 * this screen needs its own entry here.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.CAMPAIGN]: CampaignParams;
    [CartStackScreens.CAMPAIGN]: CampaignParams;
  }
}

/** A page from the content service. It is loaded by the code that opens the screen. */
export function CampaignScreen() {
  const dispatch = useAppDispatch();
  const params = useParams<
    typeof ExploreStackScreens.CAMPAIGN | typeof CartStackScreens.CAMPAIGN
  >();
  const [isRefreshing, setIsRefreshing] = useState(false);
  // An empty campaignId counts as missing. The uses below need the same key, or a refresh would
  // load a different page from the one shown.
  const pageKey = params.campaignId || params.screenId || '';
  useRefreshWhenShown([useRead(getContentPage, { payload: pageKey })]);

  async function refresh() {
    setIsRefreshing(true);
    // Awaited so that isRefreshing stays true until the dispatch has finished.
    await dispatch(getContentPage({ payload: pageKey }));
    setIsRefreshing(false);
  }

  return (
    <View style={styles.screen}>
      <GlobalHeader textAlign="center" title={params.campaignTitle} />
      <ContentWithInjections
        contentId={pageKey}
        isRefreshing={isRefreshing}
        onRefresh={refresh}
        snapToAlignment={SNAP_ALIGNMENT}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.GRAY_50 } });
