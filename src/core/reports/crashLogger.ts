import { EnvironmentConfig, reachable } from '@/core/config/environment';
import { CrashReports } from '@/platform/services/crashReports';
import { cleanError, type NonFatalHttpErrorModel } from './cleanError';

const FRAMES_SHOWN = 3;

/** An error while reporting is only printed: reporting it too could fail again. */
function guarded(report: () => void): void {
  try {
    report();
  } catch (fault) {
    console.warn('Could not report an error', String(fault));
  }
}

function report(record: NonFatalHttpErrorModel, name?: string): void {
  const { config, message, stack, status } = record;
  const request = [config.method, config.url, status].filter(Boolean).join(' ');
  const place = stack?.split('\n', FRAMES_SHOWN + 1).join('\n');
  console.error(name ?? 'failure', request ? `${message} (${request})` : (place ?? message));
  CrashReports.log(JSON.stringify(record));
  const error = Object.assign(new Error(message ?? ''), { name: record.name ?? 'Error' });
  if (stack) error.stack = stack;
  CrashReports.recordError(error, name);
}

/** Reports an error that the app recovers from. `tag` says where it was caught. */
export function logNonFatal(error: unknown, tag?: string): void {
  guarded(() => report(cleanError(error), tag));
}

/** Reports a failed request with the tag and its path. */
export function logHttpError(error: unknown, tag: string): void {
  guarded(() => {
    const record = cleanError(error);
    const path = record.config.url.replace(reachable(EnvironmentConfig.ZOVODAREZA_BASEURL), '');
    report(record, `${tag}|${path}`);
  });
}

/** Assigns later reports to a customer, or to no one if there is no id. */
export function logUserId(id?: string | null): void {
  guarded(() => CrashReports.setUserId(id ?? ''));
}
