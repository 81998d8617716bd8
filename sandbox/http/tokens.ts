import { createHmac, randomUUID } from 'node:crypto';
import { part, type World } from '../world';

type Use = 'access' | 'refresh';

const seal = (use: Use, text: string) =>
  createHmac('sha256', 'sandbox').update(`${use} ${text}`).digest('base64url');

/** A token that says itself whose it is: a sandbox that was started anew still knows it. */
export function makeToken(use: Use, content: { customerId: string }): string {
  const text = Buffer.from(JSON.stringify({ ...content, id: randomUUID() })).toString('base64url');
  return `${text}.${seal(use, text)}`;
}

const ended = part(() => new Set<string>());

/** Ends one token, or with a customer's id all that the customer has. */
export const endToken = (world: World, tokenOrCustomerId: string) =>
  ended(world).add(tokenOrCustomerId);

/** What a token holds, unless it has ended or is none of ours. */
export function readToken<T>(world: World, use: Use, token: string): T | undefined {
  const [text = '', mark] = token.split('.');
  if (mark !== seal(use, text) || ended(world).has(token)) return undefined;
  const content = JSON.parse(Buffer.from(text, 'base64url').toString());
  return ended(world).has(content.customerId) ? undefined : content;
}
