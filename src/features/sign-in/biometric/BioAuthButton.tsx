/*
 * Offers sign-in with stored credentials behind a biometric check. The credentials are read when
 * the button mounts, but reach the caller through onPress only after the check has succeeded.
 */
import { selectIsSigningIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Biometrics } from '@/platform/biometrics';
import { guarded } from '@/platform/optionalModule';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { BioAuthIcon } from './BioAuthIcon';
import { type BioAuthCredentials, useBioAuthCredentials } from './credentials';
import { useHasBioAuthHardware } from './hardware';

interface BioAuthButtonProps {
  color?: string;
  size?: number;
  /** Called after the phone has confirmed the shopper's identity. */
  onPress: (credentials: BioAuthCredentials) => void;
}

/** Shown only if the phone supports biometrics and has stored credentials. */
export function BioAuthButton({ color, size, onPress }: BioAuthButtonProps) {
  const hasHardware = useHasBioAuthHardware();
  const credentials = useBioAuthCredentials();
  const isSigningIn = useAppSelector(selectIsSigningIn);
  // Both values come from hooks that may have no answer on the first render, so the button can
  // appear a moment later.
  if (!hasHardware || !credentials) return null;

  const check = async () => {
    // A cancelled check resolves with success false, and a missing outcome is treated the same
    // way: nothing happens and the shopper can press again.
    const outcome = await guarded('Biometric check', Biometrics.authenticate);
    if (outcome?.success) onPress(credentials);
  };
  return (
    <Pressable
      accessibilityLabel="Biometric sign in"
      disabled={isSigningIn}
      onPress={check}
      role="button"
    >
      {({ pressed }) => <BioAuthIcon color={pressed ? Colors.BRAND_PRIMARY : color} size={size} />}
    </Pressable>
  );
}
