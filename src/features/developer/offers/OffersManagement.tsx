/*
 * Connects the offer form and the offer list to the store. It loads the offers on mount, sends the
 * requests to create and delete, and turns their outcome into toasts. A successful change is
 * followed by a new load, which updates the list instead of a local edit. The progress of both
 * requests is tracked here and passed down.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import {
  createAccountOffer,
  deleteAccountOffer,
  getAccountOffers,
} from '@/features/wallet/offers/operations';
import { DeveloperStyles } from '../developerStyles';
import { CreateOfferSection } from './CreateOfferSection';
import { OffersList } from './OffersList';

/** Adds offers to the signed-in customer's account, and removes them. */
export const OffersManagement = () => (useIsSignedOut() ? null : <AccountOffers />);

/**
 * A component of its own, so that the load and the request state exist only while a customer is
 * signed in.
 */
function AccountOffers() {
  const dispatch = useAppDispatch();
  const [isCreating, setIsCreating] = useState(false);
  const [deletedKey, setDeletedKey] = useState<string>();
  useEffect(() => {
    dispatch(getAccountOffers());
  }, [dispatch]);

  const refresh = () => dispatch(getAccountOffers());
  function succeed(message: string) {
    dispatch(successToast(message));
    refresh();
  }

  function create(keys: string[]) {
    // A second key decides the wording: one key "a" gives `Offer "a"`, while "a" and "b" give `2
    // offers`.
    const [one, another] = keys.map((key) => `"${key}"`);
    setIsCreating(true);
    dispatch(
      createAccountOffer({
        payload: keys,
        onSuccess() {
          setIsCreating(false);
          succeed(`${another ? `${keys.length} offers` : `Offer ${one}`} created successfully`);
        },
        // The reason that comes with the failure is preferred; the general message is for an empty
        // one.
        onError(reason) {
          setIsCreating(false);
          const what = another ? `${keys.length} offers` : `offer ${one}`;
          dispatch(failureToast(reason || `Failed to create ${what}`));
        },
      }),
    );
  }
  function remove(key: string) {
    // Set before the request starts, so the row is already disabled while it runs.
    setDeletedKey(key);
    dispatch(
      deleteAccountOffer({
        payload: key,
        onSuccess() {
          setDeletedKey(undefined);
          succeed(`Offer "${key}" deleted successfully`);
        },
        onError(reason) {
          setDeletedKey(undefined);
          dispatch(failureToast(reason || `Failed to delete offer "${key}"`));
        },
      }),
    );
  }

  return (
    <View style={DeveloperStyles.container}>
      <CreateOfferSection isLoading={isCreating} onCreateOffer={create} />
      <OffersList deletedKey={deletedKey} onDeleteOffer={remove} onRefresh={refresh} />
    </View>
  );
}
