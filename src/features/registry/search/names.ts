import type { RegistrySearch } from '../api';

export type RegistrantNames = Pick<RegistrySearch, 'firstName' | 'lastName'>;

/** Tells a search from others: Mary Ann Lee may be looked for as Mary, and as Mary Ann. */
export const searchOf = ({ firstName, lastName }: RegistrantNames): string =>
  `${firstName}, ${lastName}`;
