/**
 * Records of server answers. Each field is declared with its default, or with what it holds, and
 * the type follows from the declaration:
 *
 *   export const StoreModel = record({ id: '', address: nested(AddressModel), tags: list(text) });
 *   export type StoreModel = RecordOf<typeof StoreModel>;
 *   const store = StoreModel(answer);
 *
 * A value of another kind than the declared one counts as missing, so that one odd field can't take
 * down the page that reads it. A plain default stands in for a missing value. What may be absent
 * says so with `optional` or `nullable`, so that nothing is ever made up for it.
 *
 * Records and their lists are frozen: the store need not walk through them to do so.
 */
export interface Field<T> {
  readonly read: (value: unknown) => T;
}

type Declared = string | number | boolean | Field<unknown>;

export interface RecordType<T> {
  (source?: unknown): T;
  /** The declared fields, for a record that adds to another's. */
  readonly fields: Readonly<Record<string, Declared>>;
}

export type RecordOf<R> = R extends RecordType<infer T> ? T : never;

type Held<D> = D extends Field<infer T> ? T : D extends boolean ? boolean : D;

/** What makes a record of an answer; `record` adds the fields that it reads. */
export interface Build<T> {
  (source: unknown): T;
  readonly fields?: object;
}

/** Records, made by a function, or values such as `text`. */
type Kind<T> = Build<T> | Field<T | undefined>;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isMissing = (value: unknown) => value === undefined || value === null;

/** Texts, and numbers as texts. Ids are texts: as a number, "007" would lose its zeros. */
export const text: Field<string | undefined> = {
  read(value) {
    if (typeof value === 'string') return value;
    return Number.isFinite(value) ? String(value) : undefined;
  },
};

/** For texts of which null and absent say different things. */
export const textOrNull: Field<string | null | undefined> = {
  read: (value) => (value === null ? null : text.read(value)),
};

/** "10.50", "-3", ".5", "1E+3" or "1,234.50"; not "", "0x1F", "12,5" or "3 pieces". */
const DECIMAL = /^[+-]?(\d+|\d{1,3}(,\d{3})+|(?=\.\d))(\.\d*)?(e[+-]?\d+)?$/i;

/** Numbers, also those that are sent as texts. */
export const number: Field<number | undefined> = {
  read(value) {
    const isText = typeof value === 'string' && DECIMAL.test(value.trim());
    const sent = isText ? Number(value.replaceAll(',', '')) : value;
    return typeof sent === 'number' && Number.isFinite(sent) ? sent : undefined;
  },
};

/** True or false, also as texts. */
export const flag: Field<boolean | undefined> = {
  read(value) {
    if (typeof value === 'boolean') return value;
    return value === 'true' || (value === 'false' ? false : undefined);
  },
};

/** One of the values that the app knows. */
export const oneOf = <T extends string | number>(values: readonly T[]): Field<T | undefined> => ({
  read(value) {
    const sent = text.read(value);
    return values.find((known) => String(known) === sent);
  },
});

/** For what is only handed on, or checked by the code that reads it. */
export const anything: Field<unknown> = { read: (value) => value };

/** The value, or its default when it is missing. */
const or = <T>(kind: Field<T | undefined>, standard: T): Field<T> => ({
  read: (value) => kind.read(value) ?? standard,
});

function fieldOf(declared: Declared): Field<unknown> {
  if (typeof declared === 'string') return or(text, declared);
  if (typeof declared === 'number') return or(number, declared);
  return typeof declared === 'boolean' ? or(flag, declared) : declared;
}

export function record<F extends Record<string, Declared>>(
  fields: F,
): RecordType<{ readonly [K in keyof F]: Held<F[K]> }> & { readonly fields: F } {
  const names = Object.keys(fields);
  const readers = Object.values(fields).map((declared) => fieldOf(declared).read);

  // A copy of a whole object is built several times as fast as one that grows field by field.
  const blank = Object.fromEntries(names.map((name) => [name, undefined]));

  const build = (source?: unknown) => {
    const given = isObject(source) ? source : {};
    const built: Record<string, unknown> = { ...blank };
    for (let i = 0; i < names.length; i += 1) {
      const name = names[i] as string;
      built[name] = readers[i]?.(given[name]);
    }
    return Object.freeze(built) as { readonly [K in keyof F]: Held<F[K]> };
  };
  return Object.assign(build, { fields });
}

/** As `record`, but fields that the app doesn't declare stay, just as they were sent. */
export function openRecord<F extends Record<string, Declared>>(fields: F) {
  const declared = record(fields);
  const build = (source?: unknown) =>
    Object.freeze(Object.assign({}, isObject(source) && source, declared(source)));
  return Object.assign(build, { fields }) as typeof declared;
}

/** How one value is read. Only an object makes a record. */
function readerOf<T>(kind: Kind<T>): (value: unknown) => T | undefined {
  if (typeof kind !== 'function') return kind.read;
  return (value) => (isObject(value) ? kind(value) : undefined);
}

/** A record within a record; the default record when it is missing. */
export const nested = <T>(model: Build<T>): Field<T> => ({ read: (value) => model(value) });

/** Absent when missing. */
export function optional<T>(kind: Kind<T>): Field<T | undefined> {
  const read = readerOf(kind);
  return { read: (value) => (isMissing(value) ? undefined : read(value)) };
}

/** As `optional`, for values that other code compares with null. */
export function nullable<T>(kind: Kind<T>): Field<T | null> {
  const read = readerOf(kind);
  return { read: (value) => (isMissing(value) ? null : (read(value) ?? null)) };
}

/** Empty when missing; entries of another kind are left out. */
export function list<T>(kind: Kind<T>): Field<T[]> {
  const read = readerOf(kind);
  return {
    read(value) {
      const entries: T[] = [];
      for (const sent of Array.isArray(value) ? value : []) {
        const entry = isMissing(sent) ? undefined : read(sent);
        if (entry !== undefined) entries.push(entry);
      }
      return Object.freeze(entries) as T[];
    },
  };
}

/** Values under keys of the server's choosing; those of another kind are left out. */
export function dictionary<T>(kind: Kind<T>): Field<Record<string, T>> {
  const read = readerOf(kind);
  return {
    read(value) {
      const entries: [string, T][] = [];
      for (const [key, sent] of Object.entries(isObject(value) ? value : {})) {
        const entry = isMissing(sent) ? undefined : read(sent);
        if (entry !== undefined) entries.push([key, entry]);
      }
      return Object.fromEntries(entries);
    },
  };
}

/** Whether a value tells anything of a record: an object with at least one of its fields. */
export function speaksOf({ fields }: Build<unknown>, value: unknown): boolean {
  if (!isObject(value)) return false;
  return !fields || Object.keys(fields).some((name) => Object.hasOwn(value, name));
}

/** For answers that may leave out every field: an empty object makes a record of defaults. */
export const fromAnyObject =
  <T>(model: Build<T>): Build<T> =>
  (source) =>
    model(source);

/** One record, or one for each element of a list. */
export function createModels<T>(model: Build<T>, value: unknown): T | T[] {
  return Array.isArray(value) ? value.map((entry) => model(entry)) : model(value);
}
