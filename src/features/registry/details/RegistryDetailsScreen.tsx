import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RegistryPrivacy } from '@/core/constants/enums';
import { useParametricSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { RegistryDetailsScreenActionButton } from '../options/RegistryDetailsScreenActionButton';
import { selectIsRegistryOwner } from '../selectors';
import { RegistryDetailsTabbedView } from './RegistryDetailsTabbedView';
import { RegistryFailure } from './RegistryFailure';
import { useGuestPreview } from './useGuestPreview';
import { useLoadedRegistry } from './useLoadedRegistry';
import { useRegistryShare } from './useRegistryShare';

interface RegistryRoute {
  registryId: string;
  /** Stands above the page until the registry is there. */
  registryName?: string;
}

/** One registry, for its owner and for all who buy from it. Whoever opens it has it loaded. */
export function RegistryDetailsScreen() {
  const { params } = useRoute<RouteProp<Record<string, Partial<RegistryRoute> | undefined>>>();
  const { registryId, registryName } = params ?? {};
  return registryId ? <RegistryPage registryId={registryId} registryName={registryName} /> : null;
}

function RegistryPage({ registryId, registryName = '' }: RegistryRoute) {
  const { registry, isBusy } = useLoadedRegistry(registryId);
  const isOwner = useParametricSelector(selectIsRegistryOwner, registryId);
  const { isSwitching, preview, exitPreview, isPreviewMode } = useGuestPreview();
  const share = useRegistryShare(registryId);

  const title = registry?.name ?? registryName;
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

  return (
    <View style={styles.page}>
      <PageHeader renderRight={registry && !isBusy ? control : undefined} title={title} />
      {isBusy || isSwitching ? (
        <FullScreenActivityIndicator />
      ) : registry ? (
        <RegistryDetailsTabbedView
          isOwnerView={isOwner && !isPreviewMode}
          registryId={registryId}
        />
      ) : (
        <RegistryFailure registryId={registryId} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.WHITE } });
