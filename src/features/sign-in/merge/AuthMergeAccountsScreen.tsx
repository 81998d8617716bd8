import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { mergeAccountErrorEvent, mergeAccountSuccessEvent } from '@/api/auth/events';
import { authThirdPartyCustomer, emailAuthCustomer } from '@/api/auth/operations';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import type { AuthStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { BodyTextStyles } from '@/ui/theme/type';
import { EmailAndPassword, type SignInValues } from '../form/EmailAndPassword';
import { ForgotPasswordButton } from '../form/ForgotPasswordButton';
import { SignInButton } from '../form/SignInButton';
import { SignInPage } from '../form/SignInPage';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AuthStackScreens.MERGE_ACCOUNTS]: { authPayload?: ThirdPartyIdentity };
  }
}

/**
 * Merges a provider's account with an existing one that has the same email address. The shopper has
 * to enter its password.
 */
export function AuthMergeAccountsScreen() {
  const identity = useParams<typeof AuthStackScreens.MERGE_ACCOUNTS>().authPayload;
  const navigation = useNavigation();
  useEffect(() => {
    if (!identity) navigation.goBack();
  }, [identity, navigation]);
  return identity && <MergeAccounts identity={identity} />;
}

function MergeAccounts({ identity }: { identity: ThirdPartyIdentity }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { control, formState, handleSubmit, setFocus } = useForm<SignInValues>({
    defaultValues: { email: identity.email ?? '', password: '' },
  });
  useFirstFocus(() => setFocus(identity.email ? 'password' : 'email'));

  const showError = (message: string) => dispatch(failureToast(message));
  const goBack = whileOpen(() => navigation.goBack());

  function fail() {
    mergeAccountErrorEvent(identity.provider);
    showError('Unable to merge accounts. Please try again.');
  }
  const joinAccounts = () =>
    dispatch(
      authThirdPartyCustomer({
        payload: identity,
        onSuccess() {
          mergeAccountSuccessEvent(identity.provider);
          goBack();
        },
        onError: fail,
        onSecondaryError: fail,
      }),
    );
  const submit = handleSubmit((payload) => {
    Keyboard.dismiss();
    dispatch(emailAuthCustomer({ payload, onSuccess: joinAccounts, onError: showError }));
  });

  return (
    <SignInPage title="Duplicate Account">
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {UIMessages.MERGE_ACCOUNTS_MESSAGE}
      </Text>
      <EmailAndPassword
        control={control}
        errors={formState.errors}
        onSubmit={submit}
        setFocus={setFocus}
      />
      <SignInButton onPress={submit} title="Merge Accounts" />
      <ForgotPasswordButton />
    </SignInPage>
  );
}

const styles = StyleSheet.create({ text: { ...BodyTextStyles.medium, textAlign: 'center' } });
