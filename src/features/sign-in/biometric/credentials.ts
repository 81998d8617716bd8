import { useEffect, useState } from 'react';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';

export interface BioAuthCredentials {
  email: string;
  password: string;
}

/** What the shopper left for biometric sign-in, if it is whole. `reader` names who asks in a report. */
export async function getCredentials(reader: string): Promise<BioAuthCredentials | undefined> {
  const stored = await Keychain.getItem(LocalStore.Credentials);
  if (!stored) return undefined;
  try {
    const { email, password } = JSON.parse(stored) ?? {};
    return email && password ? { email, password } : undefined;
  } catch {
    // The parser's own message quotes the text.
    logNonFatal('The stored credentials are unreadable', reader);
    return undefined;
  }
}

/** Read once, when the component first shows. */
export function useBioAuthCredentials(): BioAuthCredentials | undefined {
  const [credentials, setCredentials] = useState<BioAuthCredentials>();
  useEffect(() => {
    getCredentials('useLocalAuthentication.getCredentials1').then(setCredentials);
  }, []);
  return credentials;
}
