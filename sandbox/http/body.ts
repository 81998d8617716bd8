import { type RequestContext, refuse } from './routes';

type Check<T> = (value: unknown) => value is T;
type Shape = Record<string, Check<unknown>>;
type Optional<S> = {
  [K in keyof S]: S[K] extends Check<infer T> ? (undefined extends T ? K : never) : never;
}[keyof S];
/** A body whose fields have passed their checks. */
export type BodyOf<S> = {
  [K in Exclude<keyof S, Optional<S>>]: S[K] extends Check<infer T> ? T : never;
} & { [K in Optional<S>]?: S[K] extends Check<infer T> ? T : never };

export const text = (value: unknown): value is string => typeof value === 'string';
export const number = (value: unknown): value is number => typeof value === 'number';
export const flag = (value: unknown): value is boolean => typeof value === 'boolean';
export const object = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const listOf =
  <T>(check: Check<T>): Check<T[]> =>
  (value): value is T[] =>
    Array.isArray(value) && value.every(check);

export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value): value is T | undefined =>
    value === undefined || check(value);

export const nullable =
  <T>(check: Check<T>): Check<T | null> =>
  (value): value is T | null =>
    value === null || check(value);

export const shape =
  <S extends Shape>(fields: S): Check<BodyOf<S>> =>
  (value): value is BodyOf<S> =>
    object(value) && Object.entries(fields).every(([name, check]) => check(value[name]));

/**
 * Reads the JSON body of a request. Refuses it if a field is missing or has the wrong type:
 *
 *   const { email, note } = await bodyOf(c, { email: text, note: optional(text) });
 */
export async function bodyOf<S extends Shape>(c: RequestContext, fields: S): Promise<BodyOf<S>> {
  const body = await jsonOf(c);
  if (!object(body)) refuse(400, 'The body is not a JSON object');
  const wrong = Object.entries(fields).find(([name, check]) => !check(body[name]));
  if (wrong) refuse(400, `The body's "${wrong[0]}" is missing or has the wrong type`);
  if (!shape(fields)(body)) refuse(400, 'The body has the wrong format');
  return body;
}

/** Like `bodyOf`, for a body that is a list of such objects. */
export async function listBodyOf<S extends Shape>(
  c: RequestContext,
  fields: S,
): Promise<BodyOf<S>[]> {
  const body = await jsonOf(c);
  return listOf(shape(fields))(body)
    ? body
    : refuse(400, 'The body is not a list of the expected objects');
}

const jsonOf = (c: RequestContext) =>
  c.req.json<unknown>().catch(() => refuse(400, 'The body is not JSON'));
