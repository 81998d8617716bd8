import { useEffect } from 'react';
import type { WebDataCleanerProps } from './WebDataCleaner';

/** Browsers don't let the app delete the data of other sites. The sandbox's pages don't store any. */
export function WebDataCleaner({ onCleaned }: WebDataCleanerProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports once
  useEffect(onCleaned, []);
  return null;
}
