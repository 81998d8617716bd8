import { keepReport } from './services/browserReports';

/** Browsers have no haptic feedback, so the calls are only recorded. */
export const HapticFeedback: typeof import('./haptics').HapticFeedback = {
  selection: () => keepReport('haptics', 'selection'),
  light: () => keepReport('haptics', 'light'),
  medium: () => keepReport('haptics', 'medium'),
  heavy: () => keepReport('haptics', 'heavy'),
  success: () => keepReport('haptics', 'success'),
  warning: () => keepReport('haptics', 'warning'),
  error: () => keepReport('haptics', 'error'),
};
