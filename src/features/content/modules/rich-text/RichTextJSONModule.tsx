import type { RichTextJSONModel } from './model';

export const RichTextJSONModule = (_: { module: RichTextJSONModel }) => null;
