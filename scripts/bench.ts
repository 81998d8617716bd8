/*
 * Builds the app and an empty app, then runs the chosen benchmarks in one shared browser. The
 * builds come first because benchmarks serve their output. Each benchmark is awaited before the
 * next starts, so that they don't compete for the processor.
 */
import { chromium } from 'playwright-core';
import { benchChoice } from './bench/choice';
import { buildEmptyApp } from './bench/emptyApp';
import { benchFilters } from './bench/filters';
import { benchOpenPages } from './bench/openPages';
import { benchProduct } from './bench/product';
import { benchRecords } from './bench/records';
import { benchStart } from './bench/start';
import { benchWalks } from './bench/walks';
import { chromiumToLaunch } from './browser';
import { buildWeb } from './build';

/** Without arguments all of them run. `npm run bench -- walks start` runs only those two. */
const benches = {
  records: benchRecords,
  start: benchStart,
  filters: benchFilters,
  product: benchProduct,
  choice: benchChoice,
  walks: benchWalks,
  openPages: benchOpenPages,
};
const chosen = process.argv.slice(2);

console.log('Building the app, and an empty app to compare it with …');
await buildWeb();
await buildEmptyApp();
const browser = await chromium.launch(await chromiumToLaunch());
// The order is that of `benches`, whatever the order of the arguments: "walks start" runs `start`
// first.
for (const [name, bench] of Object.entries(benches)) {
  if (!chosen.length || chosen.includes(name)) await bench(browser);
}
await browser.close();
