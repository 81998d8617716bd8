import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

/** A run of text. It opens its address, or dials its number, when it has one. */
export interface TextRun {
  text: string;
  href?: string;
  phoneNumber?: string;
}

const WRAPPING = ['<!DOCTYPE html>', '<html>', '</html>', '<body>', '</body>'];
const UNSEEN = ['script', 'style', 'title'];
/** Their text must not go missing: a lost "not" turns a legal text round. */
const EMPHASIS = ['b', 'strong', 'i', 'em', 'u', 'span'];

const PHONE_NUMBER = /\+?\(?\d*\)? ?\(?\d+\)?\d*([\s./-]?\d{2,})+/;
const SHORTEST_PHONE_NUMBER = 7;

const isElement = (node: HtmlNode): node is HtmlElement => 'tag' in node;
const isOneOf = (tags: string[], { tag }: HtmlElement) => tags.includes(tag.toLowerCase());

/** The first number in the text can be dialled. */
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

/** The text of an element that holds nothing else, seen through the emphasis around it. */
function onlyText(element: HtmlElement): string | undefined {
  let node: HtmlNode | undefined = element;
  while (node && isElement(node)) {
    const isOpen: boolean = node === element || isOneOf(EMPHASIS, node);
    node = isOpen && node.children.length === 1 ? node.children[0] : undefined;
  }
  return node && 'text' in node ? node.text : undefined;
}

/** The nodes that are read in place of the element. */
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

/** What an HTML fragment says. One that cannot be read is a text as it stands. */
export function readFragment(html: string): TextRun[] {
  const fragment = WRAPPING.reduce((rest, tag) => rest.replace(tag, ''), html).trim();
  try {
    return readNodes(parseHtml(fragment));
  } catch {
    return [{ text: fragment }];
  }
}
