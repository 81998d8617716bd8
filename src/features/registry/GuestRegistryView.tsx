/*
 * Draws the page that guests get in place of their registries, with a header and a button that
 * starts signing in. The title comes from remote configuration and is used for both the header and
 * the empty state. The sign-in call names the registry landing page and carries a message for the
 * shopper.
 */
import { StyleSheet, View } from 'react-native';
import { selectAccountRegistryFeatureName } from '@/core/remote-config/selectors';
import { RegistryStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { PageHeader } from '@/ui/headers/PageHeader';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Colors } from '@/ui/theme/colors';

/** Shown to guests on the sign-in page. */
export const SIGN_IN_FIRST = 'Please sign in to view your registries.';

/** Shown instead of the registries to guests, who have none. */
export function GuestRegistryView() {
  // Read from the store, so a changed feature name reaches the header and the empty state
  // together.
  const title = useAppSelector(selectAccountRegistryFeatureName);
  // The button passes its own message, which also mentions wishlists. `SIGN_IN_FIRST` is exported
  // for other pages that send guests to sign in.
  const { signIn } = useNavigateAuth();
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <EmptyDataState
        buttonText="Sign in"
        onPress={() =>
          signIn(
            RegistryStackScreens.REGISTRY_LANDING,
            'Please sign in to view your registries & wishlists.',
          )
        }
        subtitle="Sign in to your MyQUORVEL account to view, create, and shop from registries & wishlists."
        title={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.WHITE },
});
