/*
 * Joins the confirmation, the deletion and what follows it: success leads back to the landing
 * page, and failure shows a toast and stays on the screen.
 */
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { confirm } from '@/ui/sheets/confirm';
import { deleteRegistry } from '../operations';
import { useReturnToLanding } from '../useReturnToLanding';

/** Returns a function that deletes the registry after a confirmation. */
export function useRegistryDeletion(registryId: string): () => void {
  const dispatch = useAppDispatch();
  const returnToLanding = useReturnToLanding();
  return () =>
    confirm('Please Confirm', 'Are you sure you want to delete this registry?', 'Delete', () =>
      dispatch(
        deleteRegistry({
          payload: registryId,
          onSuccess: returnToLanding,
          // The reason can be missing or empty, in which case the general text is shown.
          onError: (reason) =>
            dispatch(failureToast(reason || 'Failed to delete registry. Please try again.')),
        }),
      ),
    );
}
