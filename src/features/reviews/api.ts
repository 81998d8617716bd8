import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { segment } from '@/core/text/segment';
import { CommentModel, ProductQuestionsModel } from './models';

const { ZOVODAREZA_BASEURL } = EnvironmentConfig;

export interface QuestionsPage {
  id: string;
  limit: number;
  offset: number;
  sort: string;
}

export const ProductQuestionsApi = {
  getProductQuestions: ({ id, limit, offset, sort }: QuestionsPage) =>
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.productQuestions(id)}`, {
        limit,
        offset,
        sort,
      }),
      responseToModels(ProductQuestionsModel, false),
      handleErrorResponse,
    ),
};

export const CommentsApi = {
  getComments: (productId: string) =>
    requestAction(
      HttpRequestUtility.get(
        `${ZOVODAREZA_BASEURL}${API_PATHS.products}/${segment(productId)}/${API_PATHS.comments}`,
      ),
      responseToModels<CommentModel[]>(CommentModel),
      handleErrorResponse,
    ),
};
