import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { fromAnyObject, nullable, record, text } from '@/core/records/record';

const ApplicationRedirectResponseModel = record({ redirectUrl: nullable(text) });

// The page reports all failures, so a timeout needs no alert.
const OPTIONS = { inBackground: true };

/** Gets the address of the bank's application form. */
export const CardApplicationApi = {
  getQuorvelVisaApplyUrl: () =>
    modelOf(
      mobileApi.get(API_PATHS.applyRedirectUrl, undefined, OPTIONS),
      fromAnyObject(ApplicationRedirectResponseModel),
      AS_SENT,
    ),
};
