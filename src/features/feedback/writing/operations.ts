import { answerOf, mobileApi } from '@/api/http/service';
import { submitOnce } from '@/api/http/submitOnce';
import { API_PATHS } from '@/api/paths';
import { doubtIn } from '@/core/errors/reason';
import { notify, operation, type Request } from '@/core/store/operation';
import { AppInfo } from '@/platform/appInfo';
import { isIOS } from '@/platform/os';

/** Feedback about the app, or the reason for unlinking the card. */
type FeedbackText = { feedback: string } | { unlinkFeedback: string };

const NOT_SET = 'not set';

const whereFrom = () => ({
  platform: isIOS() ? 'ios' : 'android',
  appVersion: AppInfo.version || NOT_SET,
  buildNumber: AppInfo.build || NOT_SET,
});

export const submitFeedback = operation(
  'submitFeedback',
  async (
    { payload, onSuccess, onError }: Request<FeedbackText, [], [doubt: string]>,
    { getState, hasLeft },
  ) => {
    const { replacedShoppers } = getState().auth;
    const body = { ...whereFrom(), ...payload };
    const result = await submitOnce(body, () =>
      answerOf(mobileApi.post(API_PATHS.appFeedback, body)),
    );
    const { error } = result;
    // After a lost session, the form is still open and could be sent again. So `onSuccess` is only
    // skipped if another shopper has taken over.
    if (!error && getState().auth.replacedShoppers === replacedShoppers) notify(onSuccess);
    if (error && !hasLeft()) notify(onError, doubtIn(error));
    return result;
  },
  { condition: (_, { getState }) => !getState().appFeedback.isPending },
);
