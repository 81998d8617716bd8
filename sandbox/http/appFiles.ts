import { serveStatic } from '@hono/node-server/serve-static';
import { routes } from './routes';

const YEAR = 31_536_000;

/** Serves the built app: its files, and `index.html` for the paths that the app handles itself. */
export function appFiles(folder: string) {
  // Paths that end in ".html" are product links, which the app handles itself.
  const isFile = (path: string) => /\.(?!html$)\w+$/.test(path);
  const files = serveStatic({
    root: folder,
    precompressed: true,
    onFound: (path, c) => {
      // The names of these files contain a hash of their content, so they never change.
      if (/[\\/](_expo|assets)[\\/]/.test(path)) {
        c.header('Cache-Control', `public, max-age=${YEAR}, immutable`);
      }
    },
  });
  return routes()
    .use(files)
    .use(async (c, next) => {
      if (isFile(c.req.path)) return c.notFound();
      await next();
    })
    .get('*', serveStatic({ root: folder, path: 'index.html' }));
}
