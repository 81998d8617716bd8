import { expect, storageOf, test } from './phone';

for (const [name, page, opener, content] of [
  ['categories', '', 'Open categories', 'Sports & Outdoors'],
  ['filters', 'plp/category=footwear', 'Filters (0)', 'Clear All Filters'],
] as const) {
  test(`the drawer of ${name} opens once if the back key was pressed too early to close it`, async ({
    sandbox,
    start,
  }) => {
    const phone = start(storageOf(sandbox), `quorvel://${page}`);
    await phone.press(opener);
    phone.pressBack();
    await phone.see(content);
    await expect.poll(phone.isStill).toBe(true);
    phone.pressBack();
    await phone.press(opener);
  });
}
