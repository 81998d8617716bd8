import { callPhone } from './callPhone';

/** The `onPress` of a phone number. */
export function useCallPhone(phoneNumber?: string | null): () => void {
  return () => {
    callPhone(phoneNumber ?? '');
  };
}
