/**
 * Tells production from development builds; only the exact value `production` counts.
 */
export const isProd = (): boolean => process.env.EXPO_PUBLIC_APP_ENV === 'production';

export const isDev = (): boolean => !isProd();
