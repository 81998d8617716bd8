import { reloadAppAsync } from 'expo';

/** Reloads the app's code, which clears its memory. */
export const restartApp = (): Promise<void> => reloadAppAsync();
