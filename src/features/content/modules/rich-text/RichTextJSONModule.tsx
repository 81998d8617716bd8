/*
 * Draws the text entries of a module below each other, in their given order. Only the type
 * markdown, in any capitalization, is rendered as Markdown; other types appear as they are, with
 * any markup visible.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Markdown } from '@/ui/text/markdown/Markdown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { RichTextJSONModel } from './model';

/** Texts in Markdown or plain text. */
export const RichTextJSONModule = ({ module }: { module: RichTextJSONModel }) => (
  <View style={styles.texts}>
    {module.text.map(({ type, data }, position) =>
      type.toLowerCase() === 'markdown' ? (
        <Markdown key={position} text={data} />
      ) : (
        <Text key={position} maxFontSizeMultiplier={1.5} style={styles.plain}>
          {data}
        </Text>
      ),
    )}
  </View>
);

/**
 * Spacing belongs to the container, so entries of both kinds are the same distance apart.
 */
const styles = StyleSheet.create({
  texts: {
    gap: Spacing.X3,
    marginHorizontal: Spacing.GUTTER_TEXT,
    marginVertical: Spacing.X5,
  },
  plain: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
