import { isIOS } from '@/platform/os';

/** Where the things in a row come to rest; elsewhere than on iOS the system knows. */
export const SNAP_ALIGNMENT = isIOS() ? 'center' : undefined;
