/*
 * Frames the top of a registry for both the owner's and the guest's header: the content for its
 * type, then the children. An overlay covers the whole block while that content is pending, which
 * is why Content's own loading display is turned off.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Content } from '@/features/content/display/Content';
import { selectIsPendingContent } from '@/features/content/documents/selectors';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import type { RegistryDetailsModel } from '../models';
import { getRegistryContentIdByType } from '../texts';

interface RegistryHeaderProps {
  registry: RegistryDetailsModel;
  children: ReactNode;
}

/** The top of a registry, with the image for its type. */
export function RegistryHeader({ registry, children }: RegistryHeaderProps) {
  const { registryType, holidaySubType } = registry;
  // A type without content gets an empty ID, so the hook below still runs on each render and
  // Content is left out.
  const contentId = getRegistryContentIdByType(registryType, holidaySubType) ?? '';
  const isPending = useParametricSelector(selectIsPendingContent, contentId);
  return (
    <View>
      {contentId !== '' && <Content contentId={contentId} showLoading={false} />}
      {children}
      <LoadingIndicatorOverlay showLoading={isPending} />
    </View>
  );
}
