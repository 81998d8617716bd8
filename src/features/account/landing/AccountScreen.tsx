/*
 * Puts a shared header above one of two pages, the guest's or the signed-in customer's, depending
 * on `useIsSignedOut`. The header greets customers by first name, shows since when they have been
 * members if that is known, and has a gear button in development builds.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { selectFirstName, selectMemberSinceString } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { isDev } from '@/core/config/buildEnvironment';
import { DeveloperScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Icons } from '@/ui/icons/Icons';
import { AccountGuestLanding } from './AccountGuestLanding';
import { AccountUserLanding } from './AccountUserLanding';

/** The account tab. Guests can sign in here. */
export function AccountScreen() {
  // Checked for the title as well as for the page, so a first name that is still in the store
  // doesn't greet a guest.
  const isSignedOut = useIsSignedOut();
  // Without a first name, the title falls back to "My Account".
  const firstName = useAppSelector(selectFirstName);
  const memberSince = useAppSelector(selectMemberSinceString);
  return (
    <>
      <GlobalHeader
        backEnabled={false}
        renderRight={isDev() ? () => <DeveloperScreenIcon /> : undefined}
        secondaryTitle={
          memberSince && (
            <Text maxFontSizeMultiplier={1.25} style={styles.since}>
              {memberSince}
            </Text>
          )
        }
        title={firstName && !isSignedOut ? `Hi ${firstName}` : 'My Account'}
      />
      {isSignedOut ? <AccountGuestLanding /> : <AccountUserLanding />}
    </>
  );
}

/**
 * A component of its own, so that `useNavigation` runs only where the button is drawn.
 */
function DeveloperScreenIcon() {
  const navigation = useNavigation();
  return (
    <IconButton
      label="Open developer screen"
      onPress={() => navigation.navigate(DeveloperScreens.DEVELOPER_LANDING)}
    >
      <Icons.Gear />
    </IconButton>
  );
}

const styles = StyleSheet.create({ since: { fontSize: 12 } });
