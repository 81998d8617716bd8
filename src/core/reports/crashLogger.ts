import { EnvironmentConfig, reachable } from '@/core/config/environment';
import { CrashReports } from '@/platform/crashReports';
import { cleanError, type NonFatalHttpErrorModel } from './cleanError';

const FRAMES_SHOWN = 3;

/** A failing report is only shown: it must never add to the trouble that it tells of. */
function guarded(report: () => void): void {
  try {
    report();
  } catch (fault) {
    console.warn('A failure could not be reported', String(fault));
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

/** Reports a failure that the app lives on with. The tag names where it was caught. */
export function logNonFatal(error: unknown, tag?: string): void {
  guarded(() => report(cleanError(error), tag));
}

/** Reports a failed request under the tag and the called path. */
export function logHttpError(error: unknown, tag: string): void {
  guarded(() => {
    const record = cleanError(error);
    const path = record.config.url.replace(reachable(EnvironmentConfig.ZOVODAREZA_BASEURL), '');
    report(record, `${tag}|${path}`);
  });
}

/** Ties later reports to a customer; without an id to nobody. */
export function logUserId(id?: string | null): void {
  guarded(() => CrashReports.setUserId(id ?? ''));
}
