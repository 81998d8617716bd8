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

/** A failed answer without what the request held: no headers, no body that was sent. */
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
  /** The server's own words for the shopper; empty when it gave none. */
  messageFromData: string;
}

const QUOTED_MESSAGE = /"message":"(.*?)"/;
const LONGEST_LIST = 100;

/** Messages in a list, or under the name of the field that each is about. */
const messages: Field<string[]> = {
  read: (errors) =>
    typeof errors === 'object' ? list(text).read(Object.values(errors ?? {}).flat()) : [],
};

/** What the body of a failed answer can tell. */
const FailedAnswer = record({
  message: optional(text),
  detail: optional(text),
  title: optional(text),
  status: optional(number),
  errors: messages,
});

export const failedAnswerOf = (error?: Pick<HttpErrorResponseModel, 'raw'> | null) =>
  FailedAnswer(error?.raw?.data);

function shopperMessage({ message, detail, errors }: RecordOf<typeof FailedAnswer>): string {
  if (message) return message;
  if (detail) return QUOTED_MESSAGE.exec(detail)?.[1] || detail;
  return errors.join('\n').slice(0, LONGEST_LIST);
}

/** What a failed request leaves behind, for the state, the screens and the logs. */
export function HttpErrorResponseModel(
  source: Partial<Omit<HttpErrorResponseModel, 'id' | 'messageFromData'>> = {},
): HttpErrorResponseModel {
  return {
    id: uuid(),
    ...fields(source),
    raw: source.raw,
    messageFromData: shopperMessage(failedAnswerOf(source)),
  };
}

/** What every API service gives; a set `error` means failure, and nothing is ever thrown. */
export interface ServiceResult<T = unknown> {
  data?: T;
  error?: HttpErrorResponseModel;
  status?: number;
  /** The moment (`nextMoment`) of which the data speak. */
  asOf?: number;
  /** What was asked, for as long as the answer is being read. */
  call?: { method: string; url: string };
}
