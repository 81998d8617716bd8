import type { ReactNode } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { type FeatureFlagId, RemoteConfigDefaults } from './defaults';

/** Whether a feature is turned on. */
export const selectIsFeatureEnabled = (state: RootState, flagId: FeatureFlagId): boolean =>
  (state.remoteConfig.config[flagId] ?? RemoteConfigDefaults[flagId]) === true;

export const useFeatureFlag = (flagId: FeatureFlagId): boolean =>
  useParametricSelector(selectIsFeatureEnabled, flagId);

/** Renders its children only if the feature is turned on. */
export function FeatureFlag({ flagId, children }: { flagId: FeatureFlagId; children: ReactNode }) {
  return useFeatureFlag(flagId) ? children : null;
}
