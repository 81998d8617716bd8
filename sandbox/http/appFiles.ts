import { serveStatic } from '@hono/node-server/serve-static';
import { routes } from './routes';

/** The built app: its files, and its first page for every address that the app itself knows. */
export function appFiles(folder: string) {
  return routes()
    .use(serveStatic({ root: folder }))
    .get('*', serveStatic({ root: folder, path: 'index.html' }));
}
