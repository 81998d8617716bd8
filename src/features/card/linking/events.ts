import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';

const eventWithSeconds = (event: string) => (seconds: number) =>
  AppAnalytics.logEvent({ event, seconds_to_resolve: String(seconds) });

export const instantCreditApprovedTimeEvent = eventWithSeconds('instant_credit_approved_time');
export const instantCreditTimeoutTimeEvent = eventWithSeconds('instant_credit_timeout_time');

function errorStringFormatter({ raw }: HttpErrorResponseModel): string {
  const body = raw?.data as { status?: unknown; title?: unknown } | null | undefined;
  return `${body?.status} -- ${body?.title} `;
}

export const walletUnlinkMyCardErrorOnAccountDeleteEvent = (
  error: HttpErrorResponseModel,
  type: 'issuance_type_change' | 'unlink',
) =>
  AppAnalytics.logEvent({
    event: 'wallet_unlink_on_delete_error',
    error_message: `Error unlinking card - ${errorStringFormatter(error)}`,
    type,
  });
