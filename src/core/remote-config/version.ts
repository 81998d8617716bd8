const PARTS_COMPARED = 3;

/** The numbers of a version; a part that is no number is undefined. */
function partsOf(version = ''): Array<number | undefined> {
  return version.split('.').map((part) => {
    const value = Number(part);
    return Number.isNaN(value) ? undefined : value;
  });
}

/** 1 when a is the later version, -1 when b is, 0 when they are equal. A missing part is the earliest. */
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
