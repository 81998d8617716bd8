import { CardGroup } from './customerGroups';

/**
 * The names of some modules contain the group of card holders that they are for. The longest names
 * come first.
 */
const NAMED_FOR = [
  ['premiercardholder', CardGroup.PREMIER],
  ['noncardholder', CardGroup.NONE],
  ['cardholder', CardGroup.CARDHOLDER],
] as const;

export function isNamedForOthers(name: string, customerGroups: string[]): boolean {
  const lowerCased = name.toLowerCase();
  const named = NAMED_FOR.filter(([part]) => lowerCased.includes(part));
  // Each of the longer names also contains "cardholder", so ignore that match.
  const counting = named.length > 1 ? named.slice(0, -1) : named;
  return counting.some(([, group]) => !customerGroups.includes(group));
}
