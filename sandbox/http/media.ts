import type { RequestContext } from './routes';

/** A placeholder for the media store's host in picture URLs. `withMedia` replaces it. */
export const MEDIA_HOST = 'media.quorvel.sandbox';

export const mediaAddress = (path: string) => `http://${MEDIA_HOST}${path}`;

/** Gives picture URLs the host of this request, because phones use another one than browsers. */
export function withMedia<T>(c: RequestContext, answer: T): T {
  const store = `${c.req.header('Host')}/amplience`;
  return JSON.parse(JSON.stringify(answer).replaceAll(MEDIA_HOST, store));
}
