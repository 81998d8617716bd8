import { createContext } from 'react';

/** Removes the failure toast that is showing. A `GlobalButton` calls it before its `onPress`. */
export const ForgetFailures = createContext(() => {});
