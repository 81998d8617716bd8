import type { AxiosError, InternalAxiosRequestConfig } from 'axios';
import { AuthApi } from '@/api/auth/api';
import { updateAuth } from '@/api/auth/slice';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import type { AppDispatch, RootState, StoreServices } from '@/core/store/state';
import { AuthService } from './AuthService';

declare module 'axios' {
  interface InternalAxiosRequestConfig {
    /** The call is sent for the second time, under a new guest session. */
    isRetry?: boolean;
  }
}

/** Whether a call failed because the session it should renew is refused; it is saved only once. */
export function isRecoverable({ config, response }: AxiosError): boolean {
  return (
    response?.status === HttpStatusCodes.UNAUTHORIZED &&
    config !== undefined &&
    config.url?.includes(API_PATHS.authRefresh) === true &&
    !config.isRetry &&
    !String(config.headers.Authorization ?? '').includes('Basic')
  );
}

/** Opens a guest session in place of the refused one, and readies the call to be sent again. */
export const recoverSession =
  (call: InternalAxiosRequestConfig) =>
  async (
    dispatch: AppDispatch,
    getState: () => RootState,
    { sessionFollowUps }: StoreServices,
  ): Promise<void> => {
    call.isRetry = true;
    const { customerId } = AuthService;
    const { data, error } = await AuthApi.authGuestCustomer();
    if (error) throw error;
    sessionFollowUps.afterGuestSession({ state: getState(), customerId });
    dispatch(updateAuth(data));
    call.headers.set(AuthService.headers);
  };
