/*
 * Describes a divider by its headline and its padding, which is text, not a number.
 */
import { type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';

export const TextDividerModel = record({ ...baseModule, message: '', modulePadding: '20' });
export type TextDividerModel = RecordOf<typeof TextDividerModel>;
