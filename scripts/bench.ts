import { chromium } from 'playwright-core';
import { benchChoice } from './bench/choice';
import { buildEmptyApp } from './bench/emptyApp';
import { benchFilters } from './bench/filters';
import { benchRecords } from './bench/records';
import { benchStart } from './bench/start';
import { browserPath } from './browser';
import { buildWeb } from './build';

console.log('Building the app, and an empty one to hold it against …');
await buildWeb();
await buildEmptyApp();
const browser = await chromium.launch({ executablePath: await browserPath() });
benchRecords();
await benchStart(browser);
await benchFilters(browser);
await benchChoice(browser);
await browser.close();
