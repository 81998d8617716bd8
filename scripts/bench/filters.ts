import type { Browser } from 'playwright-core';
export async function benchFilters(_b: Browser) {}
