import * as Crypto from 'expo-crypto';

/** Fills the array with random values from the phone's secure source and returns it. */
export const getRandomValues = <T extends Uint8Array | Uint16Array | Uint32Array>(array: T): T =>
  Crypto.getRandomValues(array);

export const uuid = (): string => Crypto.randomUUID();

/** Libraries look for random bytes where browsers keep them. */
export function installRandomSource(): void {
  if (!globalThis.crypto)
    Object.assign(globalThis, { crypto: { getRandomValues, randomUUID: uuid } });
}
