/*
 * Draws the product, swatch and content pictures that the app requests, and serves the video
 * files. Both picture routes share one path: the name selects a drawing, the query sets the size,
 * and the Accept header decides between SVG and PNG. The routes differ only in their names for the
 * size parameters. Rendered PNGs are kept in memory and used again.
 */
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Resvg } from '@resvg/resvg-js';
import { type RequestContext, routes } from '../http/routes';
import type { Picture } from '../pictures/arrangements';
import { contentPicture } from '../pictures/contentPictures';
import { COLORS, isColor } from '../pictures/paint';
import { drawProduct, parsePictureName } from '../pictures/productPicture';

/**
 * The order decides what an ambiguous name means: a product first, then a color, then content.
 * "swatch-" is optional for colors, but contentPicture gets the name with the prefix still on it.
 */
function findPicture(name: string): Picture | undefined {
  const product = parsePictureName(name);
  if (product) return { width: 400, height: 400, drawing: drawProduct(product) };
  const swatch = name.replace(/^swatch-/, '');
  if (isColor(swatch)) {
    return {
      width: 40,
      height: 40,
      drawing: `<rect width="40" height="40" fill="${COLORS[swatch]}"/>`,
    };
  }
  return contentPicture(name);
}

/** The PNGs that were rendered for phones, by URL. */
const painted = new Map<string, Buffer<ArrayBuffer>>();

/**
 * The key is the full URL with its query, so each requested size is rendered once and has its own
 * entry.
 */
function paint(address: string, svg: string) {
  const picture = painted.get(address) ?? Buffer.from(new Resvg(svg).render().asPng());
  painted.set(address, picture);
  return picture;
}

/** Responds with a picture in the requested size. Nothing of it is cropped. */
function answer(c: RequestContext, names: { width: string; height: string }) {
  const picture = findPicture(c.req.param('name') ?? '');
  if (!picture) return c.notFound();
  const { width, height, drawing } = picture;
  // Zero means that no size was asked for. Missing and non-numeric values end up there too, and
  // larger ones stop at 4000.
  const asked = (name: string) => Math.min(Number(c.req.query(name)) || 0, 4000);
  // A missing side follows from the ratio. For an 800 by 400 drawing, a height of 200 gives a
  // width of 200 * 800 / 400 = 400. Without either side, the drawing's own size is used.
  const wide = asked(names.width) || (asked(names.height) * width) / height || width;
  const high = asked(names.height) || (wide * height) / width;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${high}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  c.header('Cache-Control', 'public, max-age=86400');
  // Phones can't show SVGs, and don't accept them.
  if (!c.req.header('Accept')?.includes('image/svg')) {
    return c.body(paint(c.req.url, svg), 200, { 'Content-Type': 'image/png' });
  }
  return c.body(svg, 200, { 'Content-Type': 'image/svg+xml' });
}

const videos = serveStatic({
  root: join(import.meta.dirname, '../pictures'),
  // The folder on disk has no "amplience" level, so "/amplience/videos/a.mp4" is read from
  // "videos/a.mp4" under the pictures folder.
  rewriteRequestPath: (path) => path.replace('/amplience', ''),
});

/** The image server and the content service's media store. */
export const pictureRoutes = routes()
  .get('/images/is/image/Quorvel/:name', (c) => answer(c, { width: 'wid', height: 'hei' }))
  .get('/amplience/i/:endpoint/:name', (c) => answer(c, { width: 'w', height: 'h' }))
  .get('/amplience/videos/*', videos);
