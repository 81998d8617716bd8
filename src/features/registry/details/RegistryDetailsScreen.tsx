/*
 * Shows one registry, once it is settled whether the viewer owns it. useLoadedRegistry gives the
 * registry and a busy flag, and the shopper's own list is consulted where the details can't settle
 * ownership. The outcome picks the button in the header and, unless a guest preview is on, the
 * owner's view in RegistryDetailsTabbedView. A registry that is neither busy nor present leads to
 * RegistryFailure.
 */
import { StyleSheet, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import type { RegistryStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { RegistryPrivacy } from '@/features/registry/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Loaded } from '@/ui/screens/Loaded';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { getAccountRegistries } from '../loading';
import { RegistryDetailsScreenActionButton } from '../options/RegistryDetailsScreenActionButton';
import { selectIsRegistryOwner } from '../selectors';
import { RegistryDetailsTabbedView } from './RegistryDetailsTabbedView';
import { RegistryFailure } from './RegistryFailure';
import { selectMayBeOwnRegistry } from './selectors';
import { useGuestPreview } from './useGuestPreview';
import { useLoadedRegistry } from './useLoadedRegistry';
import { useRegistryShare } from './useRegistryShare';

/**
 * Merges this route's parameters into the shared RouteParams interface, which types them for the
 * route across the program.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [RegistryStackScreens.REGISTRY_DETAILS]: {
      registryId: string;
      /** Shown as the title until the registry has loaded. */
      registryName?: string;
    };
  }
}

/**
 * A registry, for its owner and for people who buy gifts. The page that opens it starts to load it.
 */
export function RegistryDetailsScreen() {
  const { registryId, registryName = '' } =
    useParams<typeof RegistryStackScreens.REGISTRY_DETAILS>();
  const { registry, isBusy } = useLoadedRegistry(registryId);
  const isOwner = useParametricSelector(selectIsRegistryOwner, registryId);
  const isSignedOut = useIsSignedOut();
  const ownRegistries = useRead(getAccountRegistries, undefined);
  // Matters while the list of own registries is unanswered. A registrant email equal to the
  // account's, ignoring case, gives true, and the page waits for the list. With neither a shipping
  // address nor an email it gives false, and the guest's view can show at once.
  const mayBeOwn = useParametricSelector(selectMayBeOwnRegistry, registryId);
  // Owners mustn't see their registry as guests do, because that could spoil the surprise.
  const isRoleKnown = isOwner || isSignedOut || ownRegistries.wasAnswered || !mayBeOwn;
  const { isSwitching, preview, exitPreview, isPreviewMode } = useGuestPreview();
  const share = useRegistryShare(registryId);

  const title = registry?.name ?? registryName;
  // Handed to the header once the registry is loaded and the role is known. Before that, an owner
  // could be given the guest's share button.
  const control = () =>
    isOwner ? (
      <RegistryDetailsScreenActionButton
        isPreviewMode={isPreviewMode}
        isPrivate={registry?.privacy === RegistryPrivacy.PRIVATE}
        onExitPreview={exitPreview}
        onPreview={preview}
        onShare={share}
        registryId={registryId}
        registryName={title}
      />
    ) : (
      <IconButton label="Share registry" onPress={share}>
        <Icons.Share size={24} />
      </IconButton>
    );

  // Loaded gets the list of own registries to wait for just while the role is unknown, so a failed
  // list doesn't block a registry that can't be the shopper's. The spinner replaces the tabbed
  // view during a switch to or from the preview, so that view starts afresh on its first tab.
  return (
    <View style={styles.page}>
      <PageHeader
        renderRight={registry && !isBusy && isRoleKnown ? control : undefined}
        title={title}
      />
      {isBusy || isSwitching ? (
        <FullScreenActivityIndicator />
      ) : registry ? (
        <Loaded failure="Your registries didn’t load." reads={isRoleKnown ? [] : [ownRegistries]}>
          <RegistryDetailsTabbedView
            isOwnerView={isOwner && !isPreviewMode}
            registryId={registryId}
          />
        </Loaded>
      ) : (
        <RegistryFailure registryId={registryId} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.WHITE } });
