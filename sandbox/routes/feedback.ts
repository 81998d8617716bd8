/*
 * Takes a shopper's review by POST, checks its fields and appends it to a list kept per world,
 * which other modules can read through the export.
 */
import { bodyOf, optional, text } from '../http/body';
import { routes } from '../http/routes';
import { perWorld } from '../world';

/** The feedback from shoppers, oldest first. */
export const feedback = perWorld(
  (): { platform: string; feedback?: string; unlinkFeedback?: string }[] => [],
);

export const feedbackRoutes = routes().post('/review', async (c) => {
  const said = await bodyOf(c, {
    platform: text,
    appVersion: text,
    buildNumber: text,
    feedback: optional(text),
    unlinkFeedback: optional(text),
  });
  // Appending at the end is what keeps the list oldest first.
  feedback(c.var.world).push(said);
  return c.body(null, 204);
});
