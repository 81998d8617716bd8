const ALIGNMENTS = ['left', 'center', 'right'] as const;

/** The alignment that an editor has written, if it is one. */
export const alignmentOf = (text?: string) => ALIGNMENTS.find((alignment) => alignment === text);
