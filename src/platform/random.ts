import * as Crypto from 'expo-crypto';

/** Fills the array with secure random values and returns it. */
export const getRandomValues = <T extends Uint8Array | Uint16Array | Uint32Array>(array: T): T =>
  Crypto.getRandomValues(array);

export const uuid = (): string => Crypto.randomUUID();

/** Adds `globalThis.crypto` if it is missing, because libraries use it. */
export function installRandomSource(): void {
  if (!globalThis.crypto)
    Object.assign(globalThis, { crypto: { getRandomValues, randomUUID: uuid } });
}
