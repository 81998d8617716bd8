/*
 * Explains lists to a guest and offers the sign-in, with stored recommendations underneath.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { BottomTabs } from '@/core/routes';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Spacing } from '@/ui/theme/spacing';
import { SavedListNotice } from './SavedListNotice';
import { TopPicksForYouModule } from './TopPicksForYouModule';

/** Shown to guests, who have no lists. */
export function SavedListGuestView() {
  // `signIn` is given the saved tab, which ties the sign-in to the place where the guest started.
  const { signIn } = useNavigateAuth();
  // The recommendations aren't requested here, so that part stays empty unless products are
  // already in the store or on their way.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SavedListNotice
        text="Sign in to your Quorvel account to save products and organize them into shareable lists."
        title="Saved Product Lists"
      >
        <GlobalButton onPress={() => signIn(BottomTabs.SAVED)} title="Sign in" />
      </SavedListNotice>
      <TopPicksForYouModule isAsked={false} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: Spacing.X4 } });
