import { CrashReports } from '@/platform/crashReports';

export function logNonFatal(error: unknown, tag?: string): void {
  console.error(tag, error);
  CrashReports.recordError(error as Error, tag);
}
