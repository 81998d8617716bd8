/**
 * Records of server answers. Each field is declared with its default, and the type follows from
 * the declaration:
 *
 *   export const StoreModel = record({ id: '', address: nested(AddressModel), tags: list<string>() });
 *   export type StoreModel = RecordOf<typeof StoreModel>;
 *   const store = StoreModel(answer);
 *
 * A plain default stands in for a missing or null value, and for one of another kind. What may be
 * absent says so with `optional` or `nullable`, so that nothing is ever made up for it.
 *
 * Records and their lists are frozen: the store need not walk through them to do so.
 */
export interface Field<T> {
  readonly read: (value: unknown) => T;
}

export interface RecordType<T> {
  (source?: unknown): T;
  /** The declared fields, for a record that adds to another's. */
  readonly fields: Readonly<Record<string, unknown>>;
}

export type RecordOf<R> = R extends RecordType<infer T> ? T : never;

type Read<F> = { readonly [K in keyof F]: F[K] extends Field<infer T> ? T : F[K] };

/** What makes a record of an answer; `record` adds the fields that it reads. */
export interface Build<T> {
  (source: unknown): T;
  readonly fields?: object;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isField = (value: unknown): value is Field<unknown> =>
  isObject(value) && typeof value.read === 'function';

/** Some services write numbers as texts, which would add up to "40". An id like "007" stays. */
function numberIn(value: unknown): unknown {
  const number = Number(value);
  return String(number) === value ? number : value;
}

/** One odd value must not take down whoever reads a record's texts, objects and lists. */
function fitting(value: unknown, standard: unknown): unknown {
  if (value === undefined || value === null) return standard;
  if (standard === undefined || standard === null) return value;
  const isSameKind =
    isObject(value) === isObject(standard) && Array.isArray(value) === Array.isArray(standard);
  if (!isSameKind) return standard;
  if (typeof standard === 'string') return String(value);
  return typeof standard === 'number' ? numberIn(value) : value;
}

export function record<F extends Record<string, unknown>>(
  fields: F,
): RecordType<Read<F>> & { readonly fields: F } {
  const names = Object.keys(fields);
  const readers = names.map((name) => {
    const field = fields[name];
    return isField(field) ? field.read : undefined;
  });

  const build = (source?: unknown) => {
    const given = isObject(source) ? source : {};
    const built: Record<string, unknown> = {};
    for (let i = 0; i < names.length; i += 1) {
      const name = names[i] as string;
      const read = readers[i];
      built[name] = read ? read(given[name]) : fitting(given[name], fields[name]);
    }
    return Object.freeze(built) as Read<F>;
  };
  return Object.assign(build, { fields });
}

/** A record within a record; the default record when it is missing. */
export const nested = <T>(model: Build<T>): Field<T> => ({ read: (value) => model(value) });

/** Absent when missing or null; otherwise the value, as a record when a model is given. */
export function optional<T>(model?: Build<T>): Field<T | undefined> {
  return {
    read: (value) => {
      if (value === undefined || value === null) return undefined;
      return model ? model(value) : (value as T);
    },
  };
}

/** As `optional`, for values that other code compares with null. */
export function nullable<T>(model?: Build<T>): Field<T | null> {
  return {
    read: (value) => {
      if (value === undefined || value === null) return null;
      return model ? model(value) : (value as T);
    },
  };
}

/** Empty when missing; entries that are null are left out. */
export function list<T>(model?: Build<T>): Field<T[]> {
  return {
    read: (value) => {
      const sent = Array.isArray(value) ? value : [];
      const present = sent.filter((entry) => entry !== null && entry !== undefined);
      return Object.freeze(model ? present.map((entry) => model(entry)) : present) as T[];
    },
  };
}

/** A record of records under keys of the server's choosing; those that are null are left out. */
export function dictionary<T>(model?: Build<T>): Field<Record<string, T>> {
  return {
    read: (value) => {
      if (!isObject(value) || Array.isArray(value)) return {};
      if (!model) return value as Record<string, T>;
      const present = Object.entries(value).filter(([, entry]) => entry !== null);
      return Object.fromEntries(present.map(([key, entry]) => [key, model(entry)]));
    },
  };
}

/** Whether a value tells anything of a record: an object with at least one of its fields. */
export function speaksOf({ fields }: Build<unknown>, value: unknown): boolean {
  if (!isObject(value) || Array.isArray(value)) return false;
  return !fields || Object.keys(fields).some((name) => Object.hasOwn(value, name));
}

/** One record, or one for each element of a list. */
export function createModels<T>(model: Build<T>, value: unknown): T | T[] {
  return Array.isArray(value) ? value.map((entry) => model(entry)) : model(value);
}
