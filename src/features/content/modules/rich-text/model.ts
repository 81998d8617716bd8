/*
 * Describes a module of text entries.
 */
import { list, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';

/**
 * An entry without a type counts as plain text.
 */
const RichTextEntryModel = record({ type: '', data: '' });

export const RichTextJSONModel = record({ ...baseModule, text: list(RichTextEntryModel) });
export type RichTextJSONModel = RecordOf<typeof RichTextJSONModel>;
