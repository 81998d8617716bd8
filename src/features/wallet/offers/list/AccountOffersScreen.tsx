/*
 * Puts the header and a closable error box above the customer's offers. The error text lives in
 * the store, so closing the box dispatches `clearOffersError` rather than changing local state.
 */
import { View } from 'react-native';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AccountLoaded } from '@/features/account/AccountLoaded';
import { useGuestSignIn } from '@/features/sign-in/useGuestSignIn';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LayoutStyles } from '@/ui/theme/spacing';
import { selectOffersErrorMessage } from '../selectors';
import { clearOffersError } from '../slice';
import { AccountSavedOffers } from './AccountSavedOffers';

/** The customer's offers. Guests are asked to sign in, but only once. */
export function AccountOffersScreen() {
  const dispatch = useAppDispatch();
  const errorMessage = useAppSelector(selectOffersErrorMessage);
  // A guest who goes back from the sign-in page stays on this screen, where `AccountSavedOffers`
  // shows a "Sign In" button instead of asking again.
  useGuestSignIn(AccountStackScreens.OFFERS, 'Please sign in to view your offers.');
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Offers" />
      <ErrorBox message={errorMessage} onClose={() => dispatch(clearOffersError())} />
      <AccountLoaded>
        <AccountSavedOffers />
      </AccountLoaded>
    </View>
  );
}
