import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

/** A piece of text, which may open an address or call a phone number when pressed. */
export interface TextRun {
  text: string;
  href?: string;
  phoneNumber?: string;
}

const WRAPPING = ['<!DOCTYPE html>', '<html>', '</html>', '<body>', '</body>'];
const UNSEEN = ['script', 'style', 'title'];
/** The text of these is always kept: without its "not", a legal text would say the opposite. */
const EMPHASIS = ['b', 'strong', 'i', 'em', 'u', 'span'];

const PHONE_NUMBER = /\+?\(?\d*\)? ?\(?\d+\)?\d*([\s./-]?\d{2,})+/;
const SHORTEST_PHONE_NUMBER = 7;

const isElement = (node: HtmlNode): node is HtmlElement => 'tag' in node;
const isOneOf = (tags: string[], { tag }: HtmlElement) => tags.includes(tag.toLowerCase());

/** Splits off the first phone number, so that it can be pressed. */
function readText(text: string): TextRun[] {
  const number = PHONE_NUMBER.exec(text);
  if (number && number[0].length >= SHORTEST_PHONE_NUMBER) {
    const [phoneNumber] = number;
    const before = text.slice(0, number.index);
    const after = text.slice(number.index + phoneNumber.length);
    return [{ text: before }, { text: phoneNumber, phoneNumber }, { text: after }];
  }
  const isIndentation = text.includes('\r ') && !text.trim();
  return isIndentation ? [] : [{ text }];
}

/** The text of an element that contains only text, possibly within emphasis. */
function onlyText(element: HtmlElement): string | undefined {
  let node: HtmlNode | undefined = element;
  while (node && isElement(node)) {
    const isOpen: boolean = node === element || isOneOf(EMPHASIS, node);
    node = isOpen && node.children.length === 1 ? node.children[0] : undefined;
  }
  return node && 'text' in node ? node.text : undefined;
}

/** The children to read in place of the element. */
function contentOf(element: HtmlElement): HtmlNode[] {
  const { tag, children } = element;
  if (isOneOf(UNSEEN, element)) return [];
  if (children.length > 1 || isOneOf(EMPHASIS, element)) return children;
  if (tag !== 'p' && tag !== 'a') return [];
  return children.filter((child) =>
    isElement(child) ? isOneOf(EMPHASIS, child) : 'text' in child,
  );
}

function readNodes(fragment: HtmlNode[]): TextRun[] {
  const runs: TextRun[] = [];
  const waiting = [...fragment].reverse();
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if ('text' in node) runs.push(...readText(node.text));
    if (!isElement(node)) continue;
    const linkText = node.tag === 'a' ? onlyText(node) : undefined;
    if (linkText !== undefined) runs.push({ text: linkText, href: node.attributes.href ?? '' });
    else for (const child of [...contentOf(node)].reverse()) waiting.push(child);
  }
  return runs;
}

/** The text of an HTML fragment. A fragment that can't be parsed is shown as plain text. */
export function readFragment(html: string): TextRun[] {
  const fragment = WRAPPING.reduce((rest, tag) => rest.replace(tag, ''), html).trim();
  try {
    return readNodes(parseHtml(fragment));
  } catch {
    return [{ text: fragment }];
  }
}
