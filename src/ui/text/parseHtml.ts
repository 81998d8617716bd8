/**
 * Reads HTML from left to right into a tree of elements, texts and comments. `parseHtml` tries one
 * pattern after another at `position`, which `read` moves forward on a match. The stack `open`
 * holds the elements that aren't closed yet, and new nodes go into the innermost one, or into the
 * fragment if there is none.
 */
export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

/**
 * Nodes have no field for their kind. Readers check which key exists, so the keys `tag`, `text`
 * and `comment` must stay distinct.
 */
export type HtmlNode = HtmlElement | { text: string } | { comment: string };

/**
 * The `y` flag makes a pattern match exactly at `lastIndex` or not at all. Without it, a search
 * would skip characters that fit nothing instead of failing on them.
 */
const OPEN_TAG = /<([a-z][a-z\d-]*)/iy;
const ATTRIBUTE = /\s+([a-z][a-z\d-]+)="([^"]*)"/iy;
const END_OF_OPEN_TAG = /\s*>/y;
const COMMENT = /<!--([\s\S]*?)-->/y;
const CLOSE_TAG = /<\/([a-z][a-z\d-]*)>/iy;
const TEXT = /[^<]+/y;

/**
 * These have no close tag, so they are never put on the stack. Otherwise the next close tag would
 * be compared with them and throw.
 */
const VOID_ELEMENTS = new Set(
  'area base br hr img input link meta param command keygen source'.split(' '),
);

/**
 * Parses a small fragment: plain tags, double-quoted attributes, comments and text. Throws on
 * anything else. It isn't recursive, so deep nesting can't overflow the stack.
 */
export function parseHtml(html: string): HtmlNode[] {
  const fragment: HtmlNode[] = [];
  const open: HtmlElement[] = [];
  let position = 0;

  function read(pattern: RegExp): RegExpExecArray | null {
    // The patterns are shared by all calls and remember their last index, so it is set before each
    // use.
    pattern.lastIndex = position;
    const found = pattern.exec(html);
    if (found) position = pattern.lastIndex;
    return found;
  }

  function readAttributes(): Record<string, string> {
    const attributes: Record<string, string> = {};
    for (let found = read(ATTRIBUTE); found; found = read(ATTRIBUTE)) {
      const [, name = '', value = ''] = found;
      attributes[name] = value;
    }
    if (!read(END_OF_OPEN_TAG)) throw new Error('Malformed open tag');
    return attributes;
  }

  while (position < html.length) {
    const siblings = open.at(-1)?.children ?? fragment;
    const tag = read(OPEN_TAG)?.[1];
    if (tag) {
      const element: HtmlElement = { tag, attributes: readAttributes(), children: [] };
      siblings.push(element);
      if (!VOID_ELEMENTS.has(tag.toLowerCase())) open.push(element);
      continue;
    }
    // `<!---->` is a comment with an empty text, hence the comparison with undefined.
    const comment = read(COMMENT)?.[1];
    if (comment !== undefined) {
      siblings.push({ comment });
      continue;
    }
    const closed = read(CLOSE_TAG)?.[1];
    if (closed) {
      // Upper and lower case must agree, so `<P>x</p>` throws.
      if (open.pop()?.tag !== closed) throw new Error('Unmatched close tag');
      continue;
    }
    const text = read(TEXT)?.[0];
    // Reached by a `<` that starts nothing known, as in `1 < 2`. Each round either moves forward
    // or throws, so the loop ends.
    if (!text) throw new Error('Parse error');
    siblings.push({ text });
  }
  // Elements may still be open here: `<p>Hello` gives a paragraph with its text.
  return fragment;
}
