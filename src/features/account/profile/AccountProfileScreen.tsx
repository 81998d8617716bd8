/*
 * Puts the profile page together from sections that mostly read their own data. Mounting requests
 * the account and the gift cards. While the account is pending, a spinner replaces the whole body
 * and the header loses its sign-out button. Deletion is left to a hook, and its button waits for
 * the gift cards.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getAccountInfo } from '@/api/account/operations';
import { selectAccountInfo, selectAccountIsPending } from '@/api/account/selectors';
import { signOutEvent } from '@/api/auth/events';
import { authLogoutCustomer } from '@/api/auth/operations';
import { selectIsSocialSignIn } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Loaded } from '@/ui/screens/Loaded';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { AccountLoaded } from '../AccountLoaded';
import { AccountBioAuthRow } from './AccountBioAuthRow';
import { AccountChangePasswordRow } from './AccountChangePasswordRow';
import { AccountProfileInformation } from './AccountProfileInformation';
import { DeleteAccountButton } from './DeleteAccountButton';
import { Fact, Panel } from './Panel';
import { useAccountDeletion } from './useAccountDeletion';

/** The customer's profile, with buttons to sign out and to delete the account. */
export function AccountProfileScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Tells the sign-out event which screen the customer left from.
  const { name } = useRoute();
  const isPending = useAppSelector(selectAccountIsPending);
  // Selects only the text, so other changes to the account don't redraw the page through this
  // selector. Without an account it is ''.
  const email = useAppSelector((state) => selectAccountInfo(state)?.email ?? '');
  // After a social sign-in the password section is left out.
  const isSocialSignIn = useAppSelector(selectIsSocialSignIn);
  // Supplies the state that `Loaded` needs to hold back the delete button or show the failure
  // text.
  const giftCards = useRead(getGiftCards, undefined);
  const askToDelete = useAccountDeletion();
  // `dispatch` keeps its identity, so this runs after mounting and not after each render. It asks
  // for both, whatever the store already holds.
  useEffect(() => {
    dispatch(getAccountInfo());
    dispatch(getGiftCards());
  }, [dispatch]);

  // The event is sent before the logout starts. The logout isn't awaited, so the page closes right
  // away.
  function signOut() {
    signOutEvent(name);
    dispatch(authLogoutCustomer());
    navigation.goBack();
  }
  // A function because the header takes a renderer; while the account is pending it gets undefined
  // instead.
  const signOutButton = () => <TextButton onPress={signOut} title="Sign out" />;
  // Switching to the spinner unmounts the sections, so their local state starts anew afterwards.
  // The credentials row, for one, asks the Keychain again.
  return (
    <>
      <PageHeader renderRight={isPending ? undefined : signOutButton} title="Personal Info" />
      {isPending ? (
        <FullScreenActivityIndicator />
      ) : (
        <AccountLoaded>
          <ScrollView contentContainerStyle={styles.panels} style={styles.page}>
            <AccountProfileInformation />
            <Panel>
              <Fact isStrong label="Email" value={email} />
            </Panel>
            {!isSocialSignIn && <AccountChangePasswordRow />}
            <AccountBioAuthRow />
            {/* The customer is warned about money on gift cards before the account is deleted. */}
            <Loaded failure="Your gift cards didn’t load." reads={[giftCards]}>
              <DeleteAccountButton onPress={askToDelete} />
            </Loaded>
          </ScrollView>
        </AccountLoaded>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.GRAY_100 },
  panels: { gap: Spacing.X2, paddingBottom: Spacing.X8 },
});
