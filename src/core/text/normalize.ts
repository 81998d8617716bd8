import { toCamelCase } from './camelCase';

const MOST_NAMES_HELD = 10_000;
const camelCased = new Map<string, string>();

/** Answers repeat the same few names thousands of times, so each is worked out once. */
function camelCaseOf(name: string): string {
  const known = camelCased.get(name);
  if (known !== undefined) return known;
  if (camelCased.size >= MOST_NAMES_HELD) camelCased.clear();
  const made = toCamelCase(name);
  camelCased.set(name, made);
  return made;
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
  /** A deep copy of a decoded answer with every property name in camelCase. */
  normalize: (data: unknown): unknown => (data ? copy(data) : {}),
};
