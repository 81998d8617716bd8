import { keepReport } from './browserReports';

/** A browser window cannot be felt; what would have been played is kept for the tests. */
export const HapticFeedback: typeof import('./haptics').HapticFeedback = {
  selection: () => keepReport('haptics', 'selection'),
  light: () => keepReport('haptics', 'light'),
  medium: () => keepReport('haptics', 'medium'),
  heavy: () => keepReport('haptics', 'heavy'),
  success: () => keepReport('haptics', 'success'),
  warning: () => keepReport('haptics', 'warning'),
  error: () => keepReport('haptics', 'error'),
};
