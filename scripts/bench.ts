import { chromium } from 'playwright-core';
import { benchChoice } from './bench/choice';
import { buildEmptyApp } from './bench/emptyApp';
import { benchFilters } from './bench/filters';
import { benchRecords } from './bench/records';
import { benchStart } from './bench/start';
import { browserPath } from './browser';
import { buildWeb } from './build';

await buildWeb();
await buildEmptyApp();
const browser = await chromium.launch({ executablePath: await browserPath() });
console.log('');
benchRecords();
await benchStart(browser);
await benchFilters(browser);
await benchChoice(browser);
await browser.close();
