/*
 * Presses back right after opening each drawer and once more when the phone is still. The last
 * press of the opener checks that the drawer has gone, as the opener must be reachable again.
 */
import { expect, storageOf, test } from './phone';

for (const [name, page, opener, content] of [
  ['categories', '', 'Open categories', 'Sports & Outdoors'],
  ['filters', 'plp/category=footwear', 'Filters (0)', 'Clear All Filters'],
] as const) {
  test(`the drawer with the ${name} stays open if the back key is pressed too early, and closes at the next press`, async ({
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
