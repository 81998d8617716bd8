import { CardGroup } from './customerGroups';

/** Editors name a module after the card holders it is for, the longest name first. */
const NAMED_FOR = [
  ['premiercardholder', CardGroup.PREMIER],
  ['noncardholder', CardGroup.NONE],
  ['cardholder', CardGroup.CARDHOLDER],
] as const;

export function isNamedForOthers(name: string, customerGroups: string[]): boolean {
  const lowerCased = name.toLowerCase();
  const named = NAMED_FOR.filter(([part]) => lowerCased.includes(part));
  // Each longer name holds "cardholder" too, which then says nothing.
  const counting = named.length > 1 ? named.slice(0, -1) : named;
  return counting.some(([, group]) => !customerGroups.includes(group));
}
