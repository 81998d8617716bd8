/*
 * Draws the inline tokens of `marked` as nested `Text` elements and plain strings. `Inline` makes
 * a `Run` of each token, and `Run` goes back to `Inline` for the contents of emphasis and links,
 * so that styles add up. The color of links comes from the `LinkColor` context, and a press on one
 * goes through `follow`.
 */
import type { MarkedToken, Token } from 'marked';
import { createContext, use } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { pageOfSite } from '@/core/links/pageOfSite';
import { readEntities } from './entities';

const LINE_BREAK = /^<br\s*\/?>$/i;

/** By default, links have the color of the text around them. */
export const LinkColor = createContext<string | undefined>(undefined);

/** The parts of a text, such as bold words and links. Must be inside a `Text`. */
export const Inline = ({ tokens = [] }: { tokens?: Token[] }) =>
  (tokens as MarkedToken[]).map((token, position) => <Run key={position} token={token} />);

function Run({ token }: { token: MarkedToken }) {
  const linkColor = use(LinkColor);
  switch (token.type) {
    case 'text':
      // A single newline in markdown only separates words. Intended line breaks arrive as `br` or
      // `html` tokens.
      return readEntities(token.text.replaceAll('\n', ' '));
    case 'strong':
    case 'em':
    case 'del':
      return (
        <Text style={styles[token.type]}>
          <Inline tokens={token.tokens} />
        </Text>
      );
    case 'link':
      return (
        <Text
          onPress={() => follow(token.href)}
          role="link"
          style={[styles.link, { color: linkColor }]}
        >
          <Inline tokens={token.tokens} />
        </Text>
      );
    // `Markdown` sends whole code blocks here too, so newlines are kept.
    case 'codespan':
      return <Text style={styles.code}>{token.text}</Text>;
    case 'escape':
    case 'image':
      return token.text;
    case 'br':
      return '\n';
    case 'html':
      // Each inline tag is a token of its own, so `<b>bold</b>` loses its tags but keeps the word
      // between them.
      return LINE_BREAK.test(token.text) ? '\n' : null;
    default:
      return null;
  }
}

/**
 * `//other.test` also starts with a slash, so it leads to a page of the site and not to another
 * host.
 */
const follow = (href: string) => openLink(href.startsWith('/') ? pageOfSite(href) : href);

const styles = StyleSheet.create<Record<string, TextStyle>>({
  strong: { fontWeight: '700' },
  em: { fontStyle: 'italic' },
  del: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
  code: { fontFamily: 'monospace' },
});
