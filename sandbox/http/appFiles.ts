import { serveStatic } from '@hono/node-server/serve-static';
import { routes } from './routes';

const YEAR = 31_536_000;

/** The built app: its files, and its first page for every address that the app itself knows. */
export function appFiles(folder: string) {
  // The web site's product links end in ".html", and the app takes them as they are.
  const isFile = (path: string) => /\.(?!html$)\w+$/.test(path);
  const files = serveStatic({
    root: folder,
    precompressed: true,
    onFound: (path, c) => {
      // Expo names these files by their content.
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
