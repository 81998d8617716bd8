import { operation } from '@/core/store/operation';
import { ContentApi } from '@/features/content/documents/api';
import { SizeChartResponseModel } from './models';

/** Loads a size chart by its key in the content service. */
export const getSizeChart = operation(
  'getSizeChart',
  (key: string) => ContentApi.getByKey(key, SizeChartResponseModel),
  { shared: true },
);
