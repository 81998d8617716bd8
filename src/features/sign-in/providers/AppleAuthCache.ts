import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';

/**
 * Apple sends a person's name and email only the first time. This stores them by Apple's id of the
 * person, and returns the stored value when Apple sends none.
 */
const remembered = (key: string) => async (person: string, told: string | null) => {
  const entry = `${key}.${person}`;
  if (!told) return (await Keychain.getItem(entry)) ?? '';
  Keychain.setItem(entry, told);
  return told;
};

const forgotten = (key: string) => (person: string) => Keychain.deleteItem(`${key}.${person}`);

export const AppleAuthCache = {
  firstName: remembered(LocalStore.AppleAuthFirstName),
  lastName: remembered(LocalStore.AppleAuthLastName),
  email: remembered(LocalStore.AppleAuthEmail),
  removeAppleFirstName: forgotten(LocalStore.AppleAuthFirstName),
  removeAppleLastName: forgotten(LocalStore.AppleAuthLastName),
  removeAppleEmail: forgotten(LocalStore.AppleAuthEmail),
};
