import { useEffect, useState } from 'react';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';

export interface BioAuthCredentials {
  email: string;
  password: string;
}

/**
 * Returns the credentials for biometric sign-in if they are complete. `reader` is the caller's name
 * in error reports.
 */
export async function getCredentials(reader: string): Promise<BioAuthCredentials | undefined> {
  const stored = await Keychain.getItem(LocalStore.Credentials);
  if (!stored) return undefined;
  try {
    const { email, password } = JSON.parse(stored) ?? {};
    return email && password ? { email, password } : undefined;
  } catch {
    // The parser's message would contain the credentials.
    logNonFatal('The stored credentials are unreadable', reader);
    return undefined;
  }
}

/** Reads the credentials only once, when the component mounts. */
export function useBioAuthCredentials(): BioAuthCredentials | undefined {
  const [credentials, setCredentials] = useState<BioAuthCredentials>();
  useEffect(() => {
    getCredentials('useLocalAuthentication.getCredentials1').then(setCredentials);
  }, []);
  return credentials;
}
