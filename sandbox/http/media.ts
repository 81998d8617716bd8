import type { RequestContext } from './routes';

/** Stands in every picture's address for the media store. */
export const MEDIA_HOST = 'media.quorvel.sandbox';

export const mediaAddress = (path: string) => `http://${MEDIA_HOST}${path}`;

/** An answer whose pictures lie where whoever asks can reach them: a phone knows another host. */
export function withMedia<T>(c: RequestContext, answer: T): T {
  const store = `${c.req.header('Host')}/amplience`;
  return JSON.parse(JSON.stringify(answer).replaceAll(MEDIA_HOST, store));
}
