/*
 * Shows a content page as a scrolling list of modules below a header. The route's parameters give
 * the page's key, with which the selectors read the pending state and the module ids from the
 * store. While the page is pending, a loading indicator takes the place of the list. Each row
 * passes on just an id and leaves the rest to ContentModule.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { selectDeliveryIds, selectIsPendingContent } from '../documents/selectors';
import { ContentModule } from '../frame/ContentModule';
import { ContentModuleContextProvider } from '../press/ContentModuleContextProvider';

interface CampaignParams {
  campaignId?: string;
  /** As links name it. */
  screenId?: string;
  campaignTitle?: string;
}

/** A page of the content service. Whoever opens the screen loads the page. */
export function CampaignScreen() {
  // The default covers a route that was opened without parameters.
  const { params = {} } = useRoute<RouteProp<Record<string, CampaignParams | undefined>>>();
  // An empty campaignId is skipped too, so screenId is used then. With neither, the key is an
  // empty string.
  const pageKey = params.campaignId || params.screenId || '';
  const deliveryIds = useParametricSelector(selectDeliveryIds, pageKey);
  const isPending = useParametricSelector(selectIsPendingContent, pageKey);
  return (
    <View style={styles.screen}>
      <GlobalHeader title={params.campaignTitle} />
      {isPending ? (
        <FullScreenActivityIndicator />
      ) : (
        <ContentModuleContextProvider>
          <FlatList
            data={deliveryIds}
            keyExtractor={(id) => id}
            renderItem={({ item }) => <ContentModule id={item} />}
          />
        </ContentModuleContextProvider>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.GRAY_50 } });
