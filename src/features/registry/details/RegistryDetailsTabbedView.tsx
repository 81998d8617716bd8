/*
 * Puts the items of a registry and the gift tracker behind two tabs, or shows the items alone if
 * the registry has no tabs. The selected tab is local state, and the store decides whether tabs
 * exist. The owner or guest view is passed straight on to RegistryDetailsView.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { hiddenPanel } from '@/platform/hiddenPanel';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { RegistryGiftTrackerScreen } from '../gift-tracker/RegistryGiftTrackerScreen';
import { useIsWishlist } from '../selectors';
import { nounOf } from '../texts';
import { RegistryDetailsView } from './RegistryDetailsView';
import { RegistryTab } from './RegistryTab';
import { selectRegistryById, selectShouldShowTabView } from './selectors';

enum RegistryDetailsTab {
  MY_REGISTRY = 'MY_REGISTRY',
  GIFT_TRACKER = 'GIFT_TRACKER',
}

interface RegistryDetailsTabbedViewProps {
  registryId: string;
  /** Whether to show the registry as its owner sees it. */
  isOwnerView: boolean;
}

/** The items of a registry and, for some owners, a tab for the gift card that they earn. */
export function RegistryDetailsTabbedView({
  registryId,
  isOwnerView,
}: RegistryDetailsTabbedViewProps) {
  const registry = useParametricSelector(selectRegistryById, registryId);
  // Depends on real ownership and not on isOwnerView, so an owner keeps the tabs during a guest
  // preview.
  const hasTabs = useParametricSelector(selectShouldShowTabView, registryId);
  const noun = nounOf(useIsWishlist(registry?.registryType));
  const [tab, setTab] = useState(RegistryDetailsTab.MY_REGISTRY);
  // Checks hasTabs as well as the stored tab. If the promotion goes away while the tracker is
  // open, tab still says GIFT_TRACKER, but this turns false and the items come back.
  const isTracking = hasTabs && tab === RegistryDetailsTab.GIFT_TRACKER;
  // The items stay mounted under the tracker, hidden from touch and from screen readers, because
  // unmounting them would lose the chosen sort and filter. The tracker is mounted just while its
  // tab is selected, and it covers the same area.
  return (
    <View style={LayoutStyles.fill}>
      {hasTabs && (
        <View role="tablist" style={styles.tabs}>
          <RegistryTab
            isActive={!isTracking}
            onPress={() => setTab(RegistryDetailsTab.MY_REGISTRY)}
            title={`My ${noun}`}
          />
          <RegistryTab
            isActive={isTracking}
            onPress={() => setTab(RegistryDetailsTab.GIFT_TRACKER)}
            title="Gift Tracker"
          />
        </View>
      )}
      <View style={LayoutStyles.fill}>
        <View aria-hidden={isTracking} style={[LayoutStyles.fill, isTracking && styles.hidden]}>
          <RegistryDetailsView isOwnerView={isOwnerView} registryId={registryId} />
        </View>
        {isTracking && (
          <View style={StyleSheet.absoluteFill}>
            <RegistryGiftTrackerScreen registryId={registryId} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingTop: Spacing.X3, backgroundColor: Colors.WHITE },
  hidden: { ...hiddenPanel, opacity: 0, pointerEvents: 'none' },
});
