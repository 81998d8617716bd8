import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from '@playwright/test';
import { PHONE_APP, SHOPPERS_APP } from '../scripts/build';

function codeOf(app: string): Buffer {
  const { fileMetadata } = JSON.parse(readFileSync(join(app, 'metadata.json'), 'utf8'));
  return readFileSync(join(app, fileMetadata.android.bundle));
}

const forDevelopers = codeOf(PHONE_APP);
const forShoppers = codeOf(SHOPPERS_APP);

for (const [name, text] of Object.entries({
  'the sandbox’s address': '10.0.2.2:8787',
  'the sandbox’s key for requests': '5d0a2c1e-7b34-4f6a-9c58-e1d2b3a4f596',
  'the sandbox’s key for payments': 'test_SANDBOXSANDBOX',
  'the screen for developers': 'Create Offer',
})) {
  test(`the app for shoppers leaves out ${name}`, () => {
    expect(forDevelopers.includes(text)).toBe(true);
    expect(forShoppers.includes(text)).toBe(false);
  });
}
