import { reloadAppAsync } from 'expo';

/** Starts the app's code anew, with nothing left in memory. */
export const restartApp = (): Promise<void> => reloadAppAsync();
