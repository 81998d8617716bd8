import type { RegistrySearch } from '../api';

export type RegistrantNames = Pick<RegistrySearch, 'firstName' | 'lastName'>;

/** Identifies a search. The comma separates "Mary Ann, Lee" from "Mary, Ann Lee". */
export const searchOf = ({ firstName, lastName }: RegistrantNames): string =>
  `${firstName}, ${lastName}`;
