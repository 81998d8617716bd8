import { isIOS } from '@/platform/os';

/** Where the items of a row stop after a swipe. Only iOS needs to be told. */
export const SNAP_ALIGNMENT = isIOS() ? 'center' : undefined;
