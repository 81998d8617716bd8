/*
 * Shows a bottom sheet that brings a signed-out customer back with a biometric check.
 * BioAuthButton does the check and hands over the stored credentials, which then go to the same
 * customer sign-in operation together with a flag for biometrics. The sheet's visibility lives in
 * the store, and closing it clears that flag.
 */
import { StyleSheet, Text, View } from 'react-native';
import { emailAuthCustomer } from '@/api/auth/operations';
import { showBioAuthScreen } from '@/core/screen/slices';
import { useAppDispatch } from '@/core/store/hooks';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { useSignInError } from '../form/useSignInError';
import { BioAuthButton } from './BioAuthButton';
import { useBioAuthHardwareLabel } from './hardware';

/** Lets a customer sign in again after their session has ended. */
export function BioAuthLoginSheet() {
  const dispatch = useAppDispatch();
  // The argument becomes the start of the label, so the sentence below reads, for example, "with
  // your Fingerprint recognition for".
  const kinds = useBioAuthHardwareLabel('your');
  const onError = useSignInError();

  return (
    <BottomSheet
      spokenTitle="You have been signed out"
      onClose={() => dispatch(showBioAuthScreen(false))}
      renderComponent={(close) => (
        <View style={styles.content}>
          <Heading style={styles.title}>Oops, you've been signed out!</Heading>
          <Text style={styles.text}>
            {`Let's get you back in quickly with ${kinds} for a seamless experience.`}
          </Text>
          <BioAuthButton
            color={Colors.BRAND_PRIMARY}
            onPress={(credentials) => {
              // The sheet starts to close without waiting for the server, so a refused sign-in is
              // reported through onError and not in the sheet.
              close();
              const payload = { ...credentials, useBioAuth: true };
              dispatch(emailAuthCustomer({ payload, onError }));
            }}
            size={64}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: Spacing.X4,
    paddingBottom: Spacing.X8,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
