import { createContext, runInContext } from 'node:vm';

/**
 * Built-ins of newer Node versions that the phone's JavaScript engine lacks. It doesn't have
 * `Symbol.asyncIterator` either, but Expo adds that.
 */
const MISSING = [
  'AggregateError',
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'FinalizationRegistry',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Iterator',
  'Map.groupBy',
  'Object.groupBy',
  'Set.prototype.difference',
  'Set.prototype.intersection',
  'Set.prototype.isDisjointFrom',
  'Set.prototype.isSubsetOf',
  'Set.prototype.isSupersetOf',
  'Set.prototype.symmetricDifference',
  'Set.prototype.union',
  'String.prototype.isWellFormed',
  'String.prototype.toWellFormed',
];

/** Returns the global object for code that runs as on the phone. */
export function makeEngine() {
  const app = createContext();
  for (const name of MISSING) runInContext(`delete ${name}`, app);
  return app;
}
