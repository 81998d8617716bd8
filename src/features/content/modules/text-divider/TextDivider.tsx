import type { TextDividerModel } from './model';

export const TextDivider = (_: { module: TextDividerModel }) => null;
