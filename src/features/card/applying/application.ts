import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { nullable, record, text } from '@/core/records/record';

const ApplicationRedirectResponseModel = record({ redirectUrl: nullable(text) });

/** Gets the address of the bank's application form. */
export const CardApplicationApi = {
  getQuorvelVisaApplyUrl: () =>
    modelOf(mobileApi.get(API_PATHS.applyRedirectUrl), ApplicationRedirectResponseModel, AS_SENT),
};
