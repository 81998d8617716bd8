import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { RequestContext } from '../http/routes';

/** The bank says no in a form of its own; the app shows the title. */
export const refusal = (
  c: RequestContext,
  status: ContentfulStatusCode,
  title: string,
  detail = title,
) => c.json({ status, title, detail }, status);
