/*
 * Serves a stylesheet and the font files it names, straight from the installed font packages. The
 * stylesheet is built once, when the module loads.
 */
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { routes } from '../http/routes';

const FACES: [family: string, weight: number, file: string][] = [
  ['Oswald', 500, 'oswald/500Medium/Oswald_500Medium.ttf'],
  ['Roboto Condensed', 700, 'roboto-condensed/700Bold/RobotoCondensed_700Bold.ttf'],
  ['Roboto', 400, 'roboto/400Regular/Roboto_400Regular.ttf'],
  ['Roboto', 700, 'roboto/700Bold/Roboto_700Bold.ttf'],
];

/**
 * The src has no leading slash, so browsers resolve it against the stylesheet's own address.
 */
const STYLES = FACES.map(
  ([family, weight, file]) =>
    `@font-face { font-family: "${family}"; font-weight: ${weight}; src: url("fonts/${file}"); }`,
).join('\n');

/** The web-font service. */
export const fontRoutes = routes()
  .get('/fonts.css', (c) => c.body(STYLES, 200, { 'Content-Type': 'text/css' }))
  .get(
    '/fonts/*',
    serveStatic({
      root: join(import.meta.dirname, '../../node_modules/@expo-google-fonts'),
      // Drops the route's prefix, so "/fonts/roboto/x.ttf" is looked up as "/roboto/x.ttf" under
      // root.
      rewriteRequestPath: (path) => path.replace('/fonts', ''),
    }),
  );
