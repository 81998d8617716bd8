import { list, record, text } from '@/core/records/record';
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

function shopperMessage(body: unknown): string {
  if (typeof body !== 'object' || body === null) return '';
  const { message, detail, errors } = body as Record<string, unknown>;
  if (message) return String(message);
  if (typeof detail === 'string' && detail) return QUOTED_MESSAGE.exec(detail)?.[1] || detail;
  if (typeof errors !== 'object' || errors === null) return '';
  return Object.values(errors).flat().join('\n').slice(0, LONGEST_LIST);
}

/** What a failed request leaves behind, for the state, the screens and the logs. */
export function HttpErrorResponseModel(
  source: Partial<Omit<HttpErrorResponseModel, 'id' | 'messageFromData'>> = {},
): HttpErrorResponseModel {
  return {
    id: uuid(),
    ...fields(source),
    raw: source.raw,
    messageFromData: shopperMessage(source.raw?.data),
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
