/*
 * Serves documents by key, singly through GET or in batches through POST. Both routes go through
 * one helper, which looks the key up in the current world and prepares the result for the device.
 * They differ on a missing document: the single route answers 404, while a batch reports it in
 * that key's place and still succeeds.
 */
import { findDocument } from '../content/documents';
import { bodyOf, listOf, shape, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';

const MOST_KEYS = 12;

/** A document with its key, and with picture URLs that work on the requesting device. */
function publish(c: RequestContext, key: string, isPreview = false): object | undefined {
  const found = findDocument(c.var.world, key, isPreview);
  if (!found) return undefined;
  const meta = '_meta' in found ? found._meta : {};
  return withMedia(c, { ...found, _meta: { ...Object(meta), deliveryKey: key } });
}

/** The content service. Its preview has another path. */
export const contentRoutes = routes()
  .get('/:service{amplience[^/]*}/content/key/:key{.+}', (c) => {
    // The path pattern lets the key contain slashes, and any service name that merely starts with
    // "amplience" counts as the preview.
    const { service, key } = c.req.param();
    const content =
      publish(c, key, service !== 'amplience') ?? refuse(404, `Content not found: ${key}`);
    return c.json({ content });
  })
  .post('/amplience/content/fetch', async (c) => {
    const { requests } = await bodyOf(c, { requests: listOf(shape({ key: text })) });
    if (requests.length > MOST_KEYS) refuse(400, `At most ${MOST_KEYS} keys at a time`);
    const responses = requests.map(({ key }) => {
      const content = publish(c, key);
      return content
        ? { content }
        : { error: { type: 'CONTENT_NOT_FOUND', data: { deliveryKey: key } } };
    });
    return c.json({ responses });
  });
