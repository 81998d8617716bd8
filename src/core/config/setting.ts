import { isDev } from './buildEnvironment';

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
