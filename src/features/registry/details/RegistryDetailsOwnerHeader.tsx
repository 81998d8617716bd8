/*
 * Stacks the owner's view of a registry's top: name, then date and privacy, then statistics. The
 * info row gets the registry itself, while the statistics get its ID and select their own figures
 * from the store.
 */
import { StyleSheet } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { RegistryHeader } from './RegistryHeader';
import { RegistryInfoRow } from './RegistryInfoRow';
import { RegistryStatsSection } from './RegistryStatsSection';
import { selectRegistryById } from './selectors';

/** The header of a registry for its owner. */
export function RegistryDetailsOwnerHeader({ registryId }: { registryId: string }) {
  const registry = useParametricSelector(selectRegistryById, registryId);
  // The store may hold no registry under this ID, and the parts below read its fields directly.
  if (!registry) return null;
  return (
    <RegistryHeader registry={registry}>
      <Heading style={styles.name}>{registry.name}</Heading>
      <RegistryInfoRow registry={registry} />
      <RegistryStatsSection registryId={registryId} />
    </RegistryHeader>
  );
}

const styles = StyleSheet.create({
  name: {
    ...HeadingTextStyles.mainHeader,
    marginHorizontal: Spacing.GUTTER_TEXT,
    marginVertical: Spacing.X4,
    textAlign: 'center',
  },
});
