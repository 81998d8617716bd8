import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { confirm } from '@/ui/sheets/confirm';
import { deleteRegistry } from '../operations';

/** Asks before it deletes the registry that the screen shows. */
export function useRegistryDeletion(registryId: string): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();

  /** There is nothing left to see, also for who is on another tab meanwhile. */
  function leave() {
    const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
    if (isOpen) navigation.dispatch(StackActions.popTo(RegistryStackScreens.REGISTRY_LANDING));
  }
  return () =>
    confirm('Please Confirm', 'Are you sure you want to delete this registry?', 'Delete', () =>
      dispatch(
        deleteRegistry({
          payload: registryId,
          onSuccess: leave,
          onError: (reason) =>
            dispatch(failureToast(reason || 'Failed to delete registry. Please try again.')),
        }),
      ),
    );
}
