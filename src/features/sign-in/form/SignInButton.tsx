import { selectIsSigningIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';

/** Disabled while any sign-in is in progress. */
export function SignInButton({
  title = 'Sign In',
  onPress,
}: {
  title?: string;
  onPress: () => void;
}) {
  const isSigningIn = useAppSelector(selectIsSigningIn);
  return (
    <GlobalButton
      disabled={isSigningIn}
      onPress={onPress}
      renderIcon={buttonSpinner(isSigningIn)}
      title={title}
    />
  );
}
