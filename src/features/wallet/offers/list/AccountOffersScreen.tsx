import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useIsGuest } from '@/api/auth/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { LayoutStyles } from '@/ui/theme/spacing';
import { selectOffersErrorMessage } from '../selectors';
import { clearOffersError } from '../slice';
import { AccountSavedOffers } from './AccountSavedOffers';

interface OffersRoute {
  /** Where back leads. */
  returnScreen?: string;
  returnScreenParams?: object;
}

/** The customer's offers. Guests are asked to sign in once. */
export function AccountOffersScreen() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<Record<string, OffersRoute | undefined>>>();
  const errorMessage = useAppSelector(selectOffersErrorMessage);
  useGuestSignIn();
  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader
        alternateScreenForNavigation={params?.returnScreen ?? AccountStackScreens.ACCOUNT}
        alternateScreenForNavigationParams={params?.returnScreenParams}
        textAlign="center"
        title="Offers"
        titleStyle="secondary"
      />
      <ErrorBox message={errorMessage} onPress={() => dispatch(clearOffersError())} />
      <AccountSavedOffers />
    </View>
  );
}

function useGuestSignIn() {
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { signIn } = useNavigateAuth();
  const askToSignIn = useEffectEvent(() => {
    if (navigation.isFocused()) {
      signIn(AccountStackScreens.OFFERS, 'Please sign in to view your offers.');
    }
  });
  useEffect(() => {
    if (isGuest) askToSignIn();
  }, [isGuest]);
}
