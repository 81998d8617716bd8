import { createContext, use } from 'react';

/** Clears the failure toasts of the last try. */
export const ForgetFailures = createContext(() => {});

/** Makes the press of a main button a new try, for which old failures are out of date. */
export function useNewTry(onPress: () => void): () => void {
  const forgetFailures = use(ForgetFailures);
  return () => {
    forgetFailures();
    onPress();
  };
}
