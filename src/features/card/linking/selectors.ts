/*
 * Reads what the `bankCustomers` slice holds about linking and unlinking the card, and sorts a
 * failed link into one of three types. The type depends on the text of the answer:
 * `selectErrorOnLinkingMessage` takes the detail out of the stored error, and
 * `selectLinkingErrorType` searches it for known phrases.
 */
import { reasonOf } from '@/core/errors/reason';
import { failedAnswerOf } from '@/core/errors/requestError';
import type { RootState } from '@/core/store/state';

/** Why linking failed. The first two texts occur in the bank's response. */
export const LinkingVisaErrorTypeEnum = {
  ALREADY_LINKED: 'customer already linked',
  MATCH_NOT_FOUND: 'customer match not found',
  GENERIC_ERROR: 'generic error',
} as const;
export type LinkingVisaErrorTypeEnum =
  (typeof LinkingVisaErrorTypeEnum)[keyof typeof LinkingVisaErrorTypeEnum];

export const selectHasErrorOnLinking = ({ bankCustomers }: RootState) =>
  bankCustomers.error !== null;
export const selectIsPendingLinking = ({ bankCustomers }: RootState) => bankCustomers.isPending;
export const selectIsPendingUnlink = ({ bankCustomers }: RootState) =>
  bankCustomers.isPendingUnlink;
/** The data of the failed attempt, for `WalletLandingScreenLinkingError`. */
export const selectRefusedLinkForm = ({ bankCustomers }: RootState) => bankCustomers.refusedForm;
export const selectHasOverwriteFailed = ({ bankCustomers }: RootState) =>
  bankCustomers.hasOverwriteFailed;

/** Why linking failed, in the app's own words. */
export const selectReasonOfLinkingError = ({ bankCustomers: { error } }: RootState) =>
  error && reasonOf(error);

export const selectErrorOnLinkingMessage = ({ bankCustomers }: RootState): string | undefined =>
  failedAnswerOf(bankCustomers.error).detail;

export function selectLinkingErrorType(state: RootState): LinkingVisaErrorTypeEnum {
  const { ALREADY_LINKED, MATCH_NOT_FOUND, GENERIC_ERROR } = LinkingVisaErrorTypeEnum;
  // Without a message this becomes the text 'undefined', which contains neither phrase, so the
  // type is GENERIC_ERROR. Lower case is needed because the phrases are written that way:
  // 'Customer Already Linked.' is found as ALREADY_LINKED.
  const message = String(selectErrorOnLinkingMessage(state)).toLowerCase();
  const reason = [ALREADY_LINKED, MATCH_NOT_FOUND].find((phrase) => message.includes(phrase));
  return reason ?? GENERIC_ERROR;
}
