const WEIGHTS = [3, 7, 1];

/** Nine digits, the last of which is the check digit of the others. */
export function isRoutingNumber(text: string): boolean {
  if (!/^\d{9}$/.test(text) || text === '000000000') return false;
  const sum = [...text].reduce(
    (total, digit, place) => total + Number(digit) * (WEIGHTS[place % 3] ?? 0),
    0,
  );
  return sum % 10 === 0;
}
