import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';

/** Keeps what Apple tells only once; gives what was kept when it is silent. */
const remembered = (key: string) => async (told: string | null) => {
  if (!told) return (await Keychain.getItem(key)) ?? '';
  Keychain.setItem(key, told);
  return told;
};

export const AppleAuthCache = {
  firstName: remembered(LocalStore.AppleAuthFirstName),
  lastName: remembered(LocalStore.AppleAuthLastName),
  email: remembered(LocalStore.AppleAuthEmail),
};
