import { sleep } from '@/core/format/sleep';
import { logNonFatal } from '@/core/reports/crashLogger';
import { PushMessaging } from '@/platform/messaging';
import { isIOS } from '@/platform/os';

const BEFORE_THE_SECOND_TRY = 3000;

async function getToken(): Promise<string | null> {
  try {
    return await (isIOS() ? PushMessaging.getApnsToken() : PushMessaging.getToken());
  } catch (error) {
    logNonFatal(error, 'DeviceToken.getToken');
    return null;
  }
}

/** The phone's push address; right after an installation the first try can come too early. */
export async function getTokenWithRetry(): Promise<string | null> {
  const token = await getToken();
  if (token) return token;
  await sleep(BEFORE_THE_SECOND_TRY);
  return getToken();
}
