import { useEffect, useState } from 'react';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';

export interface BioAuthCredentials {
  email?: string;
  password?: string;
}

async function getCredentials(): Promise<BioAuthCredentials | undefined> {
  const stored = await Keychain.getItem(LocalStore.Credentials);
  if (!stored) return undefined;
  try {
    return JSON.parse(stored);
  } catch {
    // The parser's own message quotes the text.
    logNonFatal('The stored credentials are unreadable', 'useLocalAuthentication.getCredentials1');
    return undefined;
  }
}

/** What the shopper left for biometric sign-in; read once, when the component first shows. */
export function useBioAuthCredentials(): BioAuthCredentials | undefined {
  const [credentials, setCredentials] = useState<BioAuthCredentials>();
  useEffect(() => {
    getCredentials().then(setCredentials);
  }, []);
  return credentials;
}
