import {
  type Field,
  list,
  number,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { uuid } from '@/platform/random';

const fields = record({
  status: 0,
  message: '',
  errors: list(text),
  url: '',
});

/** A failed response, without the headers and body of the request. */
interface RawFailure {
  status?: number;
  statusText?: string;
  headers?: Record<string, unknown>;
  data?: unknown;
  message?: string;
}

export interface HttpErrorResponseModel {
  id: string;
  status: number;
  message: string;
  errors: string[];
  url: string;
  raw?: RawFailure;
  /** The server didn't respond in time. It may still carry out the request. */
  hasTimedOut?: boolean;
  /** The server's message for the shopper; empty if it sent none. */
  messageFromData: string;
}

const QUOTED_MESSAGE = /"message":"(.*?)"/;
/** Of the joined messages, in characters. */
const MAX_LIST_LENGTH = 100;

/** Whether a gateway has sent a web page instead of a message. */
export const isWebPage = (sent: string): boolean => /^\s*<|<html/i.test(sent);

/** A message for the shopper. A web page counts as missing. */
const message: Field<string | undefined> = {
  read(value) {
    const sent = text.read(value);
    return sent && isWebPage(sent) ? undefined : sent;
  },
};

/** Error messages, sent either as a list or as an object with the messages for each form field. */
const messages: Field<string[]> = {
  read: (errors) =>
    typeof errors === 'object' ? list(message).read(Object.values(errors ?? {}).flat()) : [],
};

/** The fields that the body of a failed response can have. */
const FailedAnswer = record({
  message: optional(message),
  detail: optional(message),
  title: optional(text),
  status: optional(number),
  errors: messages,
});

export const failedAnswerOf = (error?: Pick<HttpErrorResponseModel, 'raw'> | null) =>
  FailedAnswer(error?.raw?.data);

function shopperMessage({ message, detail, errors }: RecordOf<typeof FailedAnswer>): string {
  if (message) return message;
  if (detail) return QUOTED_MESSAGE.exec(detail)?.[1] || detail;
  return errors.join('\n').slice(0, MAX_LIST_LENGTH);
}

/** Describes a failed request, for the store, the screens and the logs. */
export function HttpErrorResponseModel(
  source: Partial<Omit<HttpErrorResponseModel, 'id' | 'messageFromData'>> = {},
): HttpErrorResponseModel {
  return {
    id: uuid(),
    ...fields(source),
    raw: source.raw,
    hasTimedOut: source.hasTimedOut,
    messageFromData: shopperMessage(failedAnswerOf(source)),
  };
}

/** A failure that the app explains to the shopper in its own words. */
export const errorWithMessage = (
  message: string,
  details?: Pick<Partial<HttpErrorResponseModel>, 'status' | 'hasTimedOut'>,
): HttpErrorResponseModel => HttpErrorResponseModel({ ...details, raw: { data: { message } } });

/**
 * The result of a call to an API service. Services never throw: if the request fails, `error` is
 * set.
 */
export interface ServiceResult<T = unknown> {
  data?: T;
  error?: HttpErrorResponseModel;
  status?: number;
  /** A read without new data, because nothing has changed since the last one. */
  isUnchanged?: boolean;
  /** How recent the data is, as a number from `nextMoment`. */
  asOf?: number;
  /** The request. Only set until the response has been converted to records. */
  call?: { method: string; url: string };
}
