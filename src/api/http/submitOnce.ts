import { errorWithMessage, type ServiceResult } from '@/core/errors/requestError';
import { watchShopper } from '@/core/store/shopperChange';
import { StringUtility } from '@/core/text/StringUtility';
import { SystemAlert } from '@/platform/alerts';
import { isRefusal } from './status';

const DOUBT = 'We could not confirm that we received this.';

/** Texts that may have arrived, by their hash. */
const inDoubt = new Map<number, { hasLeft: () => boolean }>();

const shouldSendAgain = () =>
  new Promise<boolean>((choose) => {
    SystemAlert.show(
      'Send again?',
      'We may have received this already. If you send it again, it may arrive twice.',
      [
        { text: 'Cancel', onPress: () => choose(false) },
        { text: 'Send Again', onPress: () => choose(true) },
      ],
      { cancelable: true, onDismiss: () => choose(false) },
    );
  });

/**
 * Sends a text that the app can't read afterwards, such as a question that an editor checks first. So
 * unlike `change`, it can't find out what became of it. If the connection was lost, it asks the
 * shopper before it sends the same text again. That isn't necessary if the server refuses duplicates:
 * then `isDuplicate` recognizes the message of such a refusal, which means that the text has arrived.
 */
export async function submitOnce(
  text: object,
  send: () => Promise<ServiceResult>,
  isDuplicate?: (refusal: string) => boolean,
): Promise<ServiceResult> {
  const key = StringUtility.hashCode(JSON.stringify(text));
  const last = inDoubt.get(key);
  const isRepeated = last?.hasLeft() === false;
  const doubt = { error: errorWithMessage(DOUBT, { hasTimedOut: true }) };
  if (isRepeated && !isDuplicate && !(await shouldSendAgain())) return doubt;
  // Another shopper may have answered the question.
  if (isRepeated && last.hasLeft()) return doubt;
  const result = await send();
  if (result.error && !isRefusal(result.status)) {
    inDoubt.set(key, { hasLeft: watchShopper() });
    return doubt;
  }
  const hasArrived = isRepeated && isDuplicate?.(result.error?.messageFromData ?? '');
  // After any other refusal, the first attempt may still have arrived.
  if (!result.error || hasArrived) inDoubt.delete(key);
  return hasArrived ? { data: true } : result;
}
