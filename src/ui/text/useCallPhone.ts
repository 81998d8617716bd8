import { callPhone } from './callPhone';

/** What a press on a phone number does. */
export function useCallPhone(phoneNumber?: string | null): () => void {
  return () => {
    callPhone(phoneNumber ?? '');
  };
}
