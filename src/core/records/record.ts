/**
 * Turns server responses into typed records. Each field is declared with its default value or with
 * a field type such as `list(text)`. TypeScript infers the record's type from that:
 *
 *   export const StoreModel = record({ id: '', address: nested(AddressModel), tags: list(text) });
 *   export type StoreModel = RecordOf<typeof StoreModel>;
 *   const store = StoreModel(response);
 *
 * A value of the wrong type counts as missing, so one malformed field can't break a page. A missing
 * value becomes the declared default. Use `optional` or `nullable` when the app must be able to
 * tell that a value is missing.
 *
 * Records and lists are frozen here, which saves the store from freezing them recursively.
 */
export interface Field<T> {
  readonly read: (value: unknown) => T;
}

type Declared = string | number | boolean | Field<unknown>;

export interface RecordType<T> {
  (source?: unknown): T;
  /** The declared fields. Spread them to declare a record that extends this one. */
  readonly fields: Readonly<Record<string, Declared>>;
}

export type RecordOf<R> = R extends RecordType<infer T> ? T : never;

type ValueOf<D> = D extends Field<infer T> ? T : D extends boolean ? boolean : D;

/** Creates a record from a response. Functions made by `record` also list their `fields`. */
export interface Build<T> {
  (source: unknown): T;
  readonly fields?: object;
}

/** The type of a nested value: a record, or a field such as `text`. */
type Kind<T> = Build<T> | Field<T | undefined>;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isMissing = (value: unknown) => value === undefined || value === null;

/**
 * Strings. Numbers are converted to strings. Declare ids as text: as a number, "007" would lose its
 * zeros.
 */
export const text: Field<string | undefined> = {
  read(value) {
    if (typeof value === 'string') return value;
    return Number.isFinite(value) ? String(value) : undefined;
  },
};

/** Strings where null and a missing value have different meanings. */
export const textOrNull: Field<string | null | undefined> = {
  read: (value) => (value === null ? null : text.read(value)),
};

/** "10.50", "-3", ".5", "1E+3" or "1,234.50"; not "", "0x1F", "12,5" or "3 pieces". */
const DECIMAL = /^[+-]?(\d+|\d{1,3}(,\d{3})+|(?=\.\d))(\.\d*)?(e[+-]?\d+)?$/i;

/** Numbers, including those sent as strings. */
export const number: Field<number | undefined> = {
  read(value) {
    const isText = typeof value === 'string' && DECIMAL.test(value.trim());
    const sent = isText ? Number(value.replaceAll(',', '')) : value;
    return typeof sent === 'number' && Number.isFinite(sent) ? sent : undefined;
  },
};

/** Booleans, including those sent as "true" or "false". */
export const flag: Field<boolean | undefined> = {
  read(value) {
    if (typeof value === 'boolean') return value;
    return value === 'true' || (value === 'false' ? false : undefined);
  },
};

/** One of the listed values; any other counts as missing. */
export const oneOf = <T extends string | number>(values: readonly T[]): Field<T | undefined> => ({
  read(value) {
    const sent = text.read(value);
    return values.find((known) => String(known) === sent);
  },
});

/** Any value, unchecked. For data that the app only passes on, or checks later. */
export const anything: Field<unknown> = { read: (value) => value };

const withDefault = <T>(kind: Field<T | undefined>, defaultValue: T): Field<T> => ({
  read: (value) => kind.read(value) ?? defaultValue,
});

function fieldOf(declared: Declared): Field<unknown> {
  if (typeof declared === 'string') return withDefault(text, declared);
  if (typeof declared === 'number') return withDefault(number, declared);
  return typeof declared === 'boolean' ? withDefault(flag, declared) : declared;
}

export function record<F extends Record<string, Declared>>(
  fields: F,
): RecordType<{ readonly [K in keyof F]: ValueOf<F[K]> }> & { readonly fields: F } {
  const names = Object.keys(fields);
  const readers = Object.values(fields).map((declared) => fieldOf(declared).read);

  // Copying an object that has all keys is several times faster than adding the keys one by one.
  const blank = Object.fromEntries(names.map((name) => [name, undefined]));

  const build = (source?: unknown) => {
    const given = isObject(source) ? source : {};
    const built: Record<string, unknown> = { ...blank };
    for (let i = 0; i < names.length; i += 1) {
      const name = names[i] as string;
      built[name] = readers[i]?.(given[name]);
    }
    return Object.freeze(built) as { readonly [K in keyof F]: ValueOf<F[K]> };
  };
  return Object.assign(build, { fields });
}

/** Like `record`, but also keeps undeclared fields, exactly as they were sent. */
export function openRecord<F extends Record<string, Declared>>(fields: F) {
  const declared = record(fields);
  const build = (source?: unknown) =>
    Object.freeze(Object.assign({}, isObject(source) && source, declared(source)));
  return Object.assign(build, { fields }) as typeof declared;
}

/** Returns a function that reads one value. A record can only be read from an object. */
function readerOf<T>(kind: Kind<T>): (value: unknown) => T | undefined {
  if (typeof kind !== 'function') return kind.read;
  return (value) => (isObject(value) ? kind(value) : undefined);
}

/** A nested record. If it is missing, all its fields have their defaults. */
export const nested = <T>(model: Build<T>): Field<T> => ({ read: (value) => model(value) });

/** Undefined if the value is missing. */
export function optional<T>(kind: Kind<T>): Field<T | undefined> {
  const read = readerOf(kind);
  return { read: (value) => (isMissing(value) ? undefined : read(value)) };
}

/** Null if the value is missing. */
export function nullable<T>(kind: Kind<T>): Field<T | null> {
  const read = readerOf(kind);
  return { read: (value) => (isMissing(value) ? null : (read(value) ?? null)) };
}

/** A list; empty if it is missing. Leaves out entries of the wrong type. */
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

/** An object whose keys aren't known in advance. Leaves out values of the wrong type. */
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

/** Whether a value is an object with at least one of the record's fields. */
export function hasAnyFieldOf({ fields }: Build<unknown>, value: unknown): boolean {
  if (!isObject(value)) return false;
  return !fields || Object.keys(fields).some((name) => Object.hasOwn(value, name));
}

/** For responses in which every field is optional: even an empty object becomes a record. */
export const fromAnyObject =
  <T>(model: Build<T>): Build<T> =>
  (source) =>
    model(source);

/** Creates one record from an object, or a list of records from a list. */
export function createModels<T>(model: Build<T>, value: unknown): T | T[] {
  return Array.isArray(value) ? value.map((entry) => model(entry)) : model(value);
}
