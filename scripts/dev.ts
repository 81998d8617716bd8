/*
 * Starts the sandbox first, because Expo's web server needs its address.
 */
import { expo } from './expo';
import { openSandbox } from './sandbox';

const { origin } = await openSandbox();
await expo(['start', '--web'], { EXPO_PUBLIC_SANDBOX_URL: origin });
