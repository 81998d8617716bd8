/*
 * Shows why loading a registry failed and dispatches the same request again on a press. The reason
 * is looked up by the request's type prefix, not by registry ID, with a general sentence as the
 * fallback.
 */
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { getRegistryById } from '../loading';
import { selectRegistryFailure } from '../selectors';

/** Shown if a registry failed to load. */
export function RegistryFailure({ registryId }: { registryId: string }) {
  const dispatch = useAppDispatch();
  const reason = useParametricSelector(selectRegistryFailure, getRegistryById.typePrefix);
  return (
    <EmptyDataState
      onPress={() => dispatch(getRegistryById(registryId))}
      subtitle={reason || 'Unable to load this registry. Please try again.'}
      title="Error"
    />
  );
}
