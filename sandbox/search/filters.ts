/*
 * Compiles three filter notations into `Test` functions: facet entries, numeric entries and whole
 * expressions. Syntax errors are refused during compilation, before a record is looked at. A test
 * then reads attributes through the function it is given, usually gets several values, and
 * compares them one by one. `anyOf` and `allOf` combine the single tests.
 */
import { refuse } from '../http/routes';

/** Reads all values of an attribute. "variants.attributes.size" follows objects and lists. */
type ReadValues = (attribute: string) => unknown[];
export type Test = (read: ReadValues) => boolean;

/**
 * Takes one name off the path per call. For { variants: [{ size: 'S' }, { size: 'M' }] },
 * "variants.size" gives ['S', 'M']. Missing and null values give an empty list.
 */
export function valuesAt(record: unknown, path: string): unknown[] {
  const [name = '', ...rest] = path.split('.');
  // Lists come first and keep the path, so a list at the end of a path yields its elements and not
  // itself.
  if (Array.isArray(record)) return record.flatMap((one) => valuesAt(one, path));
  if (!path) return record === undefined || record === null ? [] : [record];
  if (typeof record !== 'object' || record === null) return [];
  // The map holds only the record's own fields, so a path can't reach inherited ones such as
  // "constructor".
  return valuesAt(new Map(Object.entries(record)).get(name), rest.join('.'));
}

const same = (value: unknown, text: string) => String(value).toLowerCase() === text.toLowerCase();

const COMPARE: Record<string, (value: number, limit: number) => boolean> = {
  '>=': (value, limit) => value >= limit,
  '<=': (value, limit) => value <= limit,
  '>': (value, limit) => value > limit,
  '<': (value, limit) => value < limit,
  '=': (value, limit) => value === limit,
  '!=': (value, limit) => value !== limit,
};

function comparison(attribute: string, operator: string, limit: string): Test {
  const compare = COMPARE[operator];
  // An empty limit needs its own check, because `Number('')` is 0 and not NaN.
  if (!compare || !limit || Number.isNaN(Number(limit))) {
    refuse(400, `Invalid numeric filter "${attribute}${operator}${limit}"`);
  }
  // A record without a value for the attribute fails with every operator, even "!=".
  return (read) => read(attribute).some((value) => compare(Number(value), Number(limit)));
}

const anyOf =
  (tests: Test[]): Test =>
  (read) =>
    tests.some((test) => test(read));
const allOf =
  (tests: Test[]): Test =>
  (read) =>
    tests.every((test) => test(read));

type Groups = (string | string[])[];

/**
 * The outer list means AND, an inner list OR: ['a', ['b', 'c']] is a AND (b OR c). Without filters
 * everything passes, but an empty inner list lets nothing pass.
 */
const groups = (given: Groups = [], makeTest: (entry: string) => Test) =>
  allOf(given.map((group) => anyOf([group].flat().map(makeTest))));

/** "brand:Tarnfell" requires a value, "brand:-Tarnfell" excludes it. "\-" is a real minus sign. */
export const facetFilters = (given?: Groups) =>
  groups(given, (entry) => {
    const [attribute = '', ...rest] = entry.split(':');
    // Only the first colon separates, so a value may contain more of them.
    const text = rest.join(':');
    // "-Tarnfell" becomes "Tarnfell" and is excluded. "\-5" becomes "-5" and is required, as its
    // text starts with the backslash.
    const value = text.replace(/^\\?-/, (sign) => (sign === '-' ? '' : '-'));
    if (!attribute || !value) refuse(400, `Invalid facet filter "${entry}"`);
    return text.startsWith('-')
      ? (read) => !read(attribute).some((one) => same(one, value))
      : (read) => read(attribute).some((one) => same(one, value));
  });

export const numericFilters = (given?: Groups) =>
  groups(given, (entry) => {
    // An entry that doesn't match leaves all three parts empty, which `comparison` refuses. ">="
    // must come before ">" in the pattern, or ">=5" would be read as ">" with the limit "=5".
    const [, attribute = '', operator = '', limit = ''] =
      entry.match(/^\s*([\w.]+)\s*(>=|<=|!=|=|<|>)\s*(\S+)\s*$/) ?? [];
    return comparison(attribute, operator, limit);
  });

const TEXT = String.raw`"(?:\\.|[^"\\])*"|[^\s():"<>=!]+`;
/**
 * The sticky flag makes a match start exactly at `lastIndex`, so unexpected text is reported and
 * not skipped. AND, OR and NOT count as words only before a space or bracket, which leaves
 * "ORDER:1" a condition.
 */
const TOKEN = new RegExp(
  String.raw`\s*(?:([()])|(AND|OR|NOT)(?=[\s(])|(${TEXT})\s*(:|>=|<=|!=|=|<|>)\s*("(?:\\.|[^"\\])*"|[^\s()"]+))`,
  'y',
);

const unquoted = (text: string) =>
  text.startsWith('"') ? text.slice(1, -1).replace(/\\(.)/g, '$1') : text;

type Token = '(' | ')' | 'AND' | 'OR' | 'NOT' | Test;

function tokens(expression: string): Token[] {
  const found: Token[] = [];
  let at = 0;
  // Trimming ends the loop at trailing spaces, which match no token.
  while (expression.slice(at).trim()) {
    TOKEN.lastIndex = at;
    const match = TOKEN.exec(expression);
    if (!match) refuse(400, `filters: Unexpected text at col ${at}: "${expression.slice(at)}"`);
    const [all, bracket, word, attribute = '', operator = '', value = ''] = match;
    at += all.length;
    if (bracket === '(' || bracket === ')') found.push(bracket);
    else if (word === 'AND' || word === 'OR' || word === 'NOT') found.push(word);
    else found.push(condition(unquoted(attribute), operator, unquoted(value)));
  }
  return found;
}

const condition = (attribute: string, operator: string, value: string): Test =>
  operator === ':'
    ? (read) => read(attribute).some((one) => same(one, value) || same(Number(one), value))
    : comparison(attribute, operator, value);

/**
 * Parses the search service's filters: groups joined by AND, each with conditions joined by OR. The
 * service doesn't accept `(a AND b) OR c`.
 */
export function filterExpression(expression = ''): Test {
  const all = tokens(expression);
  let at = 0;
  // Moves on only if the token matches. `take`, `term` and `choice` share `at`, so the order of
  // their calls is the grammar.
  const take = (token: Token) => all[at] === token && Boolean(++at);
  const fail = (): never => refuse(400, `filters: Invalid syntax: "${expression}"`);

  const term = (): Test => {
    const negated = take('NOT');
    const token = all[at++];
    // At the end of the input the token is undefined, so a dangling AND, OR or NOT fails here.
    if (typeof token !== 'function') return fail();
    return negated ? (read) => !token(read) : token;
  };
  // Brackets are optional, and OR binds tighter than AND: `a:1 OR b:2 AND c:3` means (a:1 OR b:2)
  // AND c:3.
  const choice = (): Test => {
    const opened = take('(');
    const terms = [term()];
    while (take('OR')) terms.push(term());
    if (opened && !take(')')) fail();
    return anyOf(terms);
  };

  // An empty expression accepts every record; without this line, `term` would refuse it.
  if (!all.length) return () => true;
  const choices = [choice()];
  while (take('AND')) choices.push(choice());
  // Leftover tokens mean a stray bracket or two conditions without a joining word.
  if (at < all.length) fail();
  return allOf(choices);
}
