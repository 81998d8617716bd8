import { nested, nullable, number, type RecordOf, record, text } from '@/core/records/record';

const RequestModel = record({ url: '', method: nullable(text) });

/**
 * The parts of an error that may be logged. Of the request, that is only its method and address.
 */
export const NonFatalHttpErrorModel = record({
  message: nullable(text),
  name: nullable(text),
  stack: nullable(text),
  config: nested(RequestModel),
  status: nullable(number),
});
export type NonFatalHttpErrorModel = RecordOf<typeof NonFatalHttpErrorModel>;

const SECRETS: [pattern: RegExp, replacement: string][] = [
  [/(\bhttps?:\/\/[^\s?#"'<>]+)[?#][^\s"'<>]*/gi, '$1'],
  [/\b(basic|bearer)\s+[\w.~+/=-]+/gi, '$1 ***'],
  [/\beyJ[\w-]+\.[\w.-]+/g, '***'],
  [
    /(\b\w*(?:password|token|secret|authorization|cvv|cvc)\w*"?\s*[:=]\s*)("[^"]*"|[^\s,;&}]+)/gi,
    '$1***',
  ],
  [/\d(?:[ -]?\d){11,}/g, '***'],
  // Email addresses, even if they are cut off, but not the lines of a stack trace, such as
  // `g@index.android.bundle:1:3` or `g@http://host/index.bundle:1:3`. The lookbehind keeps the time
  // linear in the length of the text.
  [/(?<![\w.+-])[\w.+-]+@(?![\w.-]+:(?:\d+:|\/\/))[\w.-]+/g, '***'],
];

/** Removes URL queries, credentials, tokens, card numbers and email addresses from a text. */
export function withoutSecrets(text: string): string;
export function withoutSecrets(text: unknown): string | null;
export function withoutSecrets(text: unknown): string | null {
  if (typeof text !== 'string') return null;
  return SECRETS.reduce((clean, [pattern, put]) => clean.replace(pattern, put), text);
}

interface Failure {
  message?: unknown;
  name?: unknown;
  stack?: unknown;
  url?: string;
  config?: { url?: string; method?: string };
  status?: number;
  response?: { status?: number };
}

/** Creates a record that is safe to log from anything that was thrown or reported. */
export function cleanError(error: unknown): NonFatalHttpErrorModel {
  if (typeof error !== 'object' || error === null) {
    return NonFatalHttpErrorModel({ message: withoutSecrets(String(error)) });
  }
  const { message, name, stack, url, config, status, response }: Failure = error;
  return NonFatalHttpErrorModel({
    message: withoutSecrets(message),
    name: withoutSecrets(name),
    stack: withoutSecrets(stack),
    config: {
      url: withoutSecrets(config?.url ?? url)?.split('?')[0],
      method: config?.method?.toUpperCase(),
    },
    status: status ?? response?.status,
  });
}
