import { useEffect, useState } from 'react';
import { Biometrics } from '@/platform/biometrics';
import { guarded } from '@/platform/optionalModule';
import { isIOS } from '@/platform/os';

export const FINGERPRINT = 1;
export const FACE = 2;
const IRIS = 3;

const NAMES: Record<number, string> = isIOS()
  ? { [FINGERPRINT]: 'TouchID', [FACE]: 'FaceID' }
  : { [FINGERPRINT]: 'Fingerprint', [FACE]: 'Facial', [IRIS]: 'Iris' };

/** Returns undefined until the phone has responded. */
function useAnswer<Answer>(ask: () => Promise<Answer>): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    guarded('Biometric check', ask).then(setAnswer);
  }, [ask]);
  return answer;
}

/** Whether biometrics are available and set up. */
export const useHasBioAuthHardware = (): boolean => useAnswer(Biometrics.isEnrolled) ?? false;

export const useBioAuthKinds = (): number[] | undefined => useAnswer(Biometrics.kinds);

/** Such as "Use Fingerprint or Facial recognition". Empty until the phone has responded. */
export function useBioAuthHardwareLabel(prefix = 'Use'): string {
  const kinds = useBioAuthKinds();
  if (!kinds) return '';
  const names = kinds.map((kind) => NAMES[kind]).filter(Boolean);
  return `${prefix} ${names.join(' or ')}${isIOS() ? '' : ' recognition'}`;
}
