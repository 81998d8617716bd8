import { Icons } from '@/ui/icons/Icons';
import { FACE, FINGERPRINT, useBioAuthKinds } from './hardware';

/** The sign of the phone's first kind of biometric check. */
export function BioAuthIcon({ color, size = 32 }: { color?: string; size?: number }) {
  const first = useBioAuthKinds()?.[0];
  if (first === FACE) return <Icons.FaceId color={color} size={size} />;
  if (first === FINGERPRINT) return <Icons.TouchId color={color} size={size} />;
  return <Icons.Lock color={color} size={size} />;
}
