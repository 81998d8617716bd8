/*
 * Renders drawings as SVG in a Chromium page and saves each one as a PNG under its key. Fonts and
 * browser are prepared once, and the pages are then handled one after another.
 */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { chromiumToLaunch } from './browser';
import * as appIcons from './images/appIcons';
import { cards } from './images/cards';
import type { Drawing } from './images/drawing';
import { payments } from './images/payments';
import { scenes } from './images/scenes';
import * as vehicles from './images/vehicles';

// Draws the images that are part of the app. Run it with `npx tsx scripts/draw-images.ts`.

const FOLDER = 'src/assets/images';

const require = createRequire(import.meta.url);

/**
 * Embeds the font as base64, so that the page needs no file access or network to show it.
 */
async function fontFace(family: string, weight: number, file: string): Promise<string> {
  const font = await readFile(require.resolve(`@expo-google-fonts/${file}`), 'base64');
  return `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(data:font/ttf;base64,${font}); }`;
}

/**
 * The keys become file names. If two groups share a key, the later spread wins and the earlier
 * image isn't drawn.
 */
const drawings: Record<string, Drawing> = {
  ...appIcons,
  ...vehicles,
  ...cards,
  ...payments,
  ...scenes,
};

const browser = await chromium.launch(await chromiumToLaunch());
const fonts = await Promise.all([
  fontFace('Oswald', 700, 'oswald/700Bold/Oswald_700Bold.ttf'),
  fontFace('Roboto', 500, 'roboto/500Medium/Roboto_500Medium.ttf'),
]);

// Without a `scale`, a 320 by 202 drawing becomes 640 by 404 pixels.
for (const [name, { width, height, shapes, scale = 2 }] of Object.entries(drawings)) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.setContent(
    `<style>${fonts.join('')} body { margin: 0; } svg { display: block; }</style>
     <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shapes}</svg>`,
  );
  // Text drawn before its font is ready would appear in a fallback font.
  await page.evaluate(() => document.fonts.ready);
  await page.screenshot({ path: join(FOLDER, `${name}.png`), omitBackground: true });
  await page.close();
}
await browser.close();
