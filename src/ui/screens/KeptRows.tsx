import { type ReactElement, useState } from 'react';
import { KeptRoom } from './KeptRoom';

type Key = ReactElement['key'];

/** The current rows, with each removed row still in its old place. */
function withGone(before: Key[], now: Key[]): Key[] {
  const all = [...now];
  before.forEach((key, at) => {
    if (!all.includes(key)) all.splice(all.indexOf(before[at - 1] ?? null) + 1, 0, key);
  });
  return all;
}

/**
 * Rows that each have a key. When one is removed, its space stays empty until the shopper scrolls, so
 * that the next row doesn't move under their finger.
 */
export function KeptRows({ children }: { children: ReactElement[] }) {
  const now = children.map(({ key }) => key);
  const [before, setBefore] = useState(now);
  const all = withGone(before, now);
  if (String(all) !== String(before)) setBefore(all);
  return all.map((key) => <KeptRoom key={key}>{children.find((row) => row.key === key)}</KeptRoom>);
}
