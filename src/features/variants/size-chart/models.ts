/*
 * Describes the size chart response: a `content` object with a title and a list of texts. Calling
 * a model without arguments yields its defaults.
 */
import { list, nested, type RecordOf, record } from '@/core/records/record';
import { Meta } from '@/features/content/documents/base';

const SizeChartContentModel = record({
  type: '',
  /** Markdown. */
  data: '',
});

export const SizeChartModel = record({
  _meta: nested(Meta),
  sizeChartContent: list(SizeChartContentModel),
  title: '',
});
export type SizeChartModel = RecordOf<typeof SizeChartModel>;

export const SizeChartResponseModel = record({ content: nested(SizeChartModel) });
