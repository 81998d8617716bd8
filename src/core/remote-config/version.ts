const PARTS_COMPARED = 3;

/** The parts of a version number; undefined for parts that aren't numbers. */
function partsOf(version = ''): Array<number | undefined> {
  return version.split('.').map((part) => {
    const value = Number(part);
    return Number.isNaN(value) ? undefined : value;
  });
}

/**
 * Returns 1 if `a` is newer, -1 if `b` is newer, and 0 if they are equal. A missing part counts as
 * older than 0.
 */
function compare(a?: string, b?: string): -1 | 0 | 1 {
  const [first, second] = [partsOf(a), partsOf(b)];
  for (let i = 0; i < PARTS_COMPARED; i += 1) {
    const x = first[i] ?? -1;
    const y = second[i] ?? -1;
    if (x !== y) return x > y ? 1 : -1;
  }
  return 0;
}

export const VersionUtility = { compare };
