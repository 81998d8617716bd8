import { AS_SENT, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { CommentModel, ProductQuestionsModel } from './models';

export interface QuestionsPage {
  id: string;
  limit: number;
  offset: number;
  sort: string;
}

export const ProductQuestionsApi = {
  getProductQuestions: ({ id, limit, offset, sort }: QuestionsPage) =>
    modelOf(
      mobileApi.get(API_PATHS.productQuestions(id), { limit, offset, sort }),
      ProductQuestionsModel,
      AS_SENT,
    ),
};

export const CommentsApi = {
  getComments: (productId: string) =>
    modelsOf(
      mobileApi.get(`${API_PATHS.products}/${segment(productId)}/${API_PATHS.comments}`),
      CommentModel,
    ),
};
