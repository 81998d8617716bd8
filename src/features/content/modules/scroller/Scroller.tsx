import type { ScrollerModel } from './model';

export const Scroller = (_: { module: ScrollerModel }) => null;
