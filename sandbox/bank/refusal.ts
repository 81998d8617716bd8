import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { RequestContext } from '../http/routes';

/** An error in the bank's own format. The app shows its title. */
export const refusal = (
  c: RequestContext,
  status: ContentfulStatusCode,
  title: string,
  detail = title,
) => c.json({ status, title, detail }, status);
