/*
 * Keeps crash reports in the browser's list. Even `crash` is only noted there, so the page keeps
 * running.
 */
import { keepReport } from './browserReports';

export const CrashReports: typeof import('./crashReports').CrashReports = {
  log: (line) => keepReport('crashReports', 'log', line),
  recordError: (error, name) => keepReport('crashReports', 'recordError', error, name),
  setUserId: (id) => keepReport('crashReports', 'setUserId', id),
  crash: () => keepReport('crashReports', 'crash'),
};
