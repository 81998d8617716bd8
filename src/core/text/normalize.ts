import { toCamelCase } from './camelCase';

const MAX_CACHED_NAMES = 10_000;
const camelCased = new Map<string, string>();

/** Responses repeat the same few names thousands of times, so the converted names are cached. */
function camelCaseOf(name: string): string {
  const known = camelCased.get(name);
  if (known !== undefined) return known;
  if (camelCased.size >= MAX_CACHED_NAMES) camelCased.clear();
  const converted = toCamelCase(name);
  camelCased.set(name, converted);
  return converted;
}

function copy(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copy);
  const source = value as Record<string, unknown>;
  const result: Record<string, unknown> = {};
  for (const name in source) {
    const entry = source[name];
    result[camelCaseOf(name)] = typeof entry === 'object' ? copy(entry) : entry;
  }
  return result;
}

export const PropertyNormalizerUtility = {
  /** Returns a deep copy of a parsed response with all property names in camelCase. */
  normalize: (data: unknown): unknown => (data ? copy(data) : {}),
};
