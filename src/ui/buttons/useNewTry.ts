import { createContext, use } from 'react';

/** Removes the failure toast that is showing. */
export const ForgetFailures = createContext(() => {});

/** Wraps a main button's `onPress`, so that it first removes the failure toast of the last try. */
export function useNewTry(onPress: () => void): () => void {
  const forgetFailures = use(ForgetFailures);
  return () => {
    forgetFailures();
    onPress();
  };
}
