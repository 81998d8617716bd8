/** Longer than any editor should write. */
export const LONG =
  'Everything for a long weekend between two mountains, one lake and rather more rain than anybody had been told about';
