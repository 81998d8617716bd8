/*
 * Turns markdown into native views. `marked.lexer` splits the text into block tokens, `Blocks`
 * stacks them, and `Block` picks a component by type. Quotes and list items contain blocks again,
 * so they lead back to `Blocks`, while paragraphs, headings and tables end in `Inline`. The text
 * style is passed down as a prop, but the link color travels by context to the links inside
 * `Inline`.
 */
import { type MarkedToken, marked, type Token, type Tokens } from 'marked';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Hr } from '@/ui/headers/Hr';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { HyperText } from '../HyperText';
import { Inline, LinkColor } from './Inline';
import { Table } from './Table';

interface MarkdownProps {
  text: string;
  /** Also the color of links, because the usual one may not be readable on every background. */
  color?: string;
  textAlign?: TextStyle['textAlign'];
}

/** Shows markdown: headings, lists, links and tables. */
export const Markdown = ({ text, color, textAlign }: MarkdownProps) => (
  <LinkColor value={color ? undefined : Colors.BRAND_PRIMARY}>
    <Blocks style={{ color: color ?? Colors.TEXT, textAlign }} tokens={marked.lexer(text)} />
  </LinkColor>
);

interface BlocksProps {
  tokens: Token[];
  style: TextStyle;
  /** Puts the blocks close together. */
  isTight?: boolean;
}

const Blocks = ({ tokens, style, isTight = false }: BlocksProps) => (
  <View style={isTight ? styles.tight : styles.blocks}>
    {(tokens as MarkedToken[]).map((token, position) => (
      <Block key={position} style={style} token={token} />
    ))}
  </View>
);

/**
 * Types without a case draw nothing, such as the `space` token for blank lines. The distance
 * between blocks comes from the gap in `Blocks`.
 */
function Block({ token, style }: { token: MarkedToken; style: TextStyle }) {
  switch (token.type) {
    // Level 1 is kept for the title of a page, so `#` becomes level 2 and all deeper headings
    // level 3. The look depends on the depth itself: `##` gets `title3`, and `###` and deeper get
    // `title4`.
    case 'heading':
      return (
        <Heading
          level={token.depth === 1 ? 2 : 3}
          style={[HEADINGS[token.depth - 1] ?? HeadingTextStyles.title4, style]}
        >
          <Inline tokens={token.tokens} />
        </Heading>
      );
    // The items of a tight list hold `text` tokens instead of paragraphs. One without inline
    // tokens is drawn as a single run of text.
    case 'paragraph':
    case 'text':
      return <Paragraph style={style} tokens={token.tokens ?? [token]} />;
    case 'list':
      return <List list={token} style={style} />;
    case 'table':
      return <Table style={{ ...BodyTextStyles.medium, ...style }} table={token} />;
    case 'blockquote':
      return (
        <View style={styles.quote}>
          <Blocks style={style} tokens={token.tokens} />
        </View>
      );
    // `Inline` has no case for `code`, so the block is renamed to the inline type, which also
    // keeps its text in `text`.
    case 'code':
      return <Paragraph style={style} tokens={[{ ...token, type: 'codespan' }]} />;
    case 'html':
      return <HyperText style={[BodyTextStyles.medium, style]} text={token.text} />;
    case 'hr':
      return <Hr marginVertical={0} />;
    default:
      return null;
  }
}

/**
 * In an ordered list that starts at 3, the second item has position 1 and gets the marker "4.". A
 * loose list has the wide gap between its items and also between the blocks within each item.
 */
const List = ({ list, style }: { list: Tokens.List; style: TextStyle }) => (
  <View style={list.loose ? styles.blocks : styles.tight}>
    {list.items.map(({ tokens }, position) => (
      <View key={position} style={[styles.item, style.textAlign === 'center' && styles.centered]}>
        <Text maxFontSizeMultiplier={1.5} style={[BodyTextStyles.medium, styles.marker, style]}>
          {list.ordered ? `${Number(list.start) + position}.` : '•'}
        </Text>
        <View style={styles.itemText}>
          <Blocks isTight={!list.loose} style={style} tokens={tokens} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * `Token` includes custom tokens whose `type` may be any string, so a plain comparison wouldn't
 * narrow it to an image.
 */
const isImage = (token: Token): token is Tokens.Image => token.type === 'image';

/** Draws an image if the paragraph has nothing else. Within a text, its description is shown. */
function Paragraph({ tokens, style }: BlocksProps) {
  const [picture, other] = tokens;
  // Any second token makes this a text: `![a map](…) of it` is shown as "a map of it". An empty
  // paragraph has no `picture` and becomes an empty text.
  if (picture && isImage(picture) && !other) {
    return (
      <AspectRatioImage imageAlt={picture.text} imageUrl={picture.href} style={styles.image} />
    );
  }
  return (
    <Text maxFontSizeMultiplier={1.5} style={[BodyTextStyles.medium, style]}>
      <Inline tokens={tokens} />
    </Text>
  );
}

const HEADINGS = [HeadingTextStyles.title2, HeadingTextStyles.title3];

/**
 * React Native doesn't shrink views by default. Without `itemText`, a long item would run past the
 * edge of its row instead of wrapping beside the marker.
 */
const styles = StyleSheet.create({
  blocks: { gap: Spacing.X3 },
  tight: { gap: Spacing.X1 },
  item: { flexDirection: 'row', gap: Spacing.X2 },
  marker: { flexShrink: 0 },
  itemText: { flexShrink: 1 },
  centered: { justifyContent: 'center' },
  quote: { paddingLeft: Spacing.X3, borderLeftColor: Colors.GRAY_300, borderLeftWidth: 3 },
  image: { width: '100%' },
});
