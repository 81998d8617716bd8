import { Icons } from '@/ui/icons/Icons';
import { FACE, FINGERPRINT, useBioAuthKinds } from './hardware';

/** The icon for the phone's first type of biometrics. */
export function BioAuthIcon({ color, size = 32 }: { color?: string; size?: number }) {
  const first = useBioAuthKinds()?.[0];
  if (first === FACE) return <Icons.FaceId color={color} size={size} />;
  if (first === FINGERPRINT) return <Icons.TouchId color={color} size={size} />;
  return <Icons.Lock color={color} size={size} />;
}
