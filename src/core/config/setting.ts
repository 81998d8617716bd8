import { pageOrigin } from '@/platform/pageOrigin';
import { isDev } from './buildEnvironment';

const EMULATORS_HOST = 'http://10.0.2.2:8787';

/** The local server that stands in for every service. It also serves the browser app. */
export const SANDBOX_URL = process.env.EXPO_PUBLIC_SANDBOX_URL || pageOrigin || EMULATORS_HOST;

/**
 * A value that the build is given (`.env.example` lists them all). A development build has one of
 * its own, so that it runs without any.
 */
export const setting = (given: string | undefined, inDevelopment: string): string =>
  given || (isDev() ? inDevelopment : '');

/** A list, separated by commas. */
export const settings = (given: string | undefined, inDevelopment: string): string[] =>
  setting(given, inDevelopment)
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);
