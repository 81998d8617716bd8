import { createHmac, randomUUID } from 'node:crypto';
import { perWorld, type World } from '../world';

type Use = 'access' | 'refresh';

const seal = (use: Use, text: string) =>
  createHmac('sha256', 'sandbox').update(`${use} ${text}`).digest('base64url');

/** Makes a token that contains its session, so that it is still valid after a restart. */
export function makeToken(use: Use, content: { customerId: string }): string {
  const text = Buffer.from(JSON.stringify({ ...content, id: randomUUID() })).toString('base64url');
  return `${text}.${seal(use, text)}`;
}

const revoked = perWorld(() => new Set<string>());

/** Revokes one token, or all tokens of a customer. */
export const revokeToken = (world: World, tokenOrCustomerId: string) =>
  revoked(world).add(tokenOrCustomerId);

/** The content of a token, or undefined if the token is invalid or revoked. */
export function readToken<T>(world: World, use: Use, token: string): T | undefined {
  const [text = '', mark] = token.split('.');
  if (mark !== seal(use, text) || revoked(world).has(token)) return undefined;
  const content = JSON.parse(Buffer.from(text, 'base64url').toString());
  return revoked(world).has(content.customerId) ? undefined : content;
}
