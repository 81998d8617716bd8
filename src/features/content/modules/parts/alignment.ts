const ALIGNMENTS = ['left', 'center', 'right'] as const;

/** Returns the text if it is a valid alignment. */
export const alignmentOf = (text?: string) => ALIGNMENTS.find((alignment) => alignment === text);
