import { PageHeader } from '@/ui/headers/PageHeader';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { useNavigateAuth } from './useNavigateAuth';

/** Shown instead of a customer's form after the session was lost. */
export function SignInAgainPage() {
  const { signIn } = useNavigateAuth();
  return (
    <>
      <PageHeader title="Sign In" />
      <EmptyDataState
        buttonText="Sign In"
        onPress={() => signIn()}
        subtitle="Sign in again to continue where you left off."
        title="You’ve been signed out"
      />
    </>
  );
}
