/*
 * Passes log lines, errors and the user's id to Firebase Crashlytics. Every call goes through
 * `report`, which drops it if the service isn't there.
 */
import { guarded } from '../optionalModule';
import { firebaseService } from './firebase';

const crashlytics = firebaseService('Crash reporting', () => {
  const library: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  return { ...library, reports: library.getCrashlytics() };
});

type Crashlytics = NonNullable<ReturnType<typeof crashlytics>>;

/**
 * Returns at once and doesn't wait for the service, so callers can report from code that isn't
 * async. They don't learn whether the report was sent.
 */
function report(call: (service: Crashlytics) => unknown): void {
  const service = crashlytics();
  if (service) guarded('Crash reporting', () => call(service));
}

/** The phone's crash reporting. */
export const CrashReports = {
  log: (line: string): void => report(({ log, reports }) => log(reports, line)),
  recordError: (error: Error, name?: string): void =>
    report(({ recordError, reports }) => recordError(reports, error, name)),
  setUserId: (id: string): void => report(({ setUserId, reports }) => setUserId(reports, id)),
  /** Crashes the app at once, to test the crash reports. */
  crash: (): void => report(({ crash, reports }) => crash(reports)),
};
