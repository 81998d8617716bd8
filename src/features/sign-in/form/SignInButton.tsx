import { selectIsSigningIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';

/** One sign-in at a time, whichever way. */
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
