import { createContext, use } from 'react';

/** Runs before what a main button does: the failures of the last try are out of date. */
export const ForgetFailures = createContext(() => {});

export function useNewTry(onPress: () => void): () => void {
  const forgetFailures = use(ForgetFailures);
  return () => {
    forgetFailures();
    onPress();
  };
}
