import { serveStatic } from '@hono/node-server/serve-static';
import { routes } from './routes';

const YEAR = 31_536_000;

/** The built app: its files, and its first page for every address that the app itself knows. */
export function appFiles(folder: string) {
  const isFile = (path: string) => /\.\w+$/.test(path);
  const files = serveStatic({
    root: folder,
    onFound: (path, c) => {
      // Expo names these files by their content.
      if (/[\\/](_expo|assets)[\\/]/.test(path)) {
        c.header('Cache-Control', `public, max-age=${YEAR}, immutable`);
      }
    },
  });
  const firstPage = serveStatic({ root: folder, path: 'index.html' });
  return routes()
    .use(files)
    .get('*', (c, next) => (isFile(c.req.path) ? c.notFound() : firstPage(c, next)));
}
