import { isDev } from './buildEnvironment';

/**
 * Returns a build setting (`.env.example` lists them all). Development builds have a default for
 * each one, so they need no settings.
 */
export const setting = (given: string | undefined, developmentDefault: string): string =>
  given || (isDev() ? developmentDefault : '');

/** Like `setting`, for a comma-separated list. */
export const settings = (given: string | undefined, developmentDefault: string): string[] =>
  setting(given, developmentDefault)
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);
