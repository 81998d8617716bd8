import { View } from 'react-native';
import { AccountStackScreens, type CartStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AccountLoaded } from '@/features/account/AccountLoaded';
import { useGuestSignIn } from '@/features/sign-in/useGuestSignIn';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useIsVisit } from '@/ui/headers/useHeaderBack';
import { useParams } from '@/ui/screens/useParams';
import { LayoutStyles } from '@/ui/theme/spacing';
import { selectOffersErrorMessage } from '../selectors';
import { clearOffersError } from '../slice';
import { AccountSavedOffers } from './AccountSavedOffers';

interface OffersRoute {
  /** The screen that the back button opens. */
  returnScreen?: typeof AccountStackScreens.ACCOUNT | typeof CartStackScreens.CART;
}

declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.OFFERS]: OffersRoute;
    [CartStackScreens.OFFERS]: OffersRoute;
  }
}

/** The customer's offers. Guests are asked to sign in, but only once. */
export function AccountOffersScreen() {
  const dispatch = useAppDispatch();
  const { returnScreen } = useParams<
    typeof AccountStackScreens.OFFERS | typeof CartStackScreens.OFFERS
  >();
  const isVisit = useIsVisit();
  const errorMessage = useAppSelector(selectOffersErrorMessage);
  useGuestSignIn(AccountStackScreens.OFFERS, 'Please sign in to view your offers.');
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader
        alternateScreenForNavigation={isVisit ? undefined : returnScreen}
        title="Offers"
      />
      <ErrorBox message={errorMessage} onClose={() => dispatch(clearOffersError())} />
      <AccountLoaded>
        <AccountSavedOffers />
      </AccountLoaded>
    </View>
  );
}
