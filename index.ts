/*
 * Starts the app through a conditional `require`, because an `import` would run it regardless.
 */
import { isInPhoneFrame } from '@/platform/phoneFrame';

if (!isInPhoneFrame()) require('./src/app/start');
