import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { getRegistryById } from '../operations';
import { selectRegistryFailure } from '../selectors';

/** Stands where a registry would be that could not be loaded. */
export function RegistryFailure({ registryId }: { registryId: string }) {
  const dispatch = useAppDispatch();
  const reason = useParametricSelector(selectRegistryFailure, getRegistryById.typePrefix);
  return (
    <EmptyDataState
      buttonText="Try Again"
      onPress={() => dispatch(getRegistryById(registryId))}
      subtitle={reason || 'Unable to load this registry. Please try again.'}
      title="Error"
    />
  );
}
