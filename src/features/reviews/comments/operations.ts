/*
 * Defines the comment record and the operation that loads the comments of one product. The
 * comments slice stores the result under the product id given here.
 */
import { mobileApi, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { type RecordOf, record } from '@/core/records/record';
import { operation } from '@/core/store/operation';
import { segment } from '@/core/text/segment';

/**
 * The type below is derived from this record, so a field added here reaches both.
 */
export const CommentModel = record({ dateCreated: '', id: 0, nickName: '', text: '' });
export type CommentModel = RecordOf<typeof CommentModel>;

/** Loads short comments about a product. */
export const getComments = operation(
  'getComments',
  (productId: string) =>
    modelsOf(
      mobileApi.get(`${API_PATHS.products}/${segment(productId)}/${API_PATHS.comments}`),
      CommentModel,
    ),
  { shared: true },
);
