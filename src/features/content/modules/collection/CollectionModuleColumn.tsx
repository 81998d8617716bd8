/*
 * Draws one column of a collection: a square image, a headline, a text and buttons at the bottom.
 * The column itself acts as a larger target for its button, using the same link. Colors of the
 * texts come from the column, and the background and the style of the buttons from the module.
 */
import { StyleSheet, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { useContentModuleContext } from '../../links/ContentModuleContext';
import { ContentModuleCtas } from '../parts/ContentModuleCtas';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { DynamicImage } from '../parts/DynamicImage';
import { EditorText } from '../parts/EditorText';
import type { CollectionColumnModel, CollectionModuleModel } from './model';

interface CollectionModuleColumnProps {
  module: CollectionModuleModel;
  column: CollectionColumnModel;
}

/** If the column has only one button, the whole column can be pressed. */
export function CollectionModuleColumn({ module, column }: CollectionModuleColumnProps) {
  const { onPressContent } = useContentModuleContext();
  const { headline, bodyCopy, ctas } = column;
  // Only the first two matter for the press: none leaves nothing to open, and a second one makes
  // the target ambiguous. Both cases disable the column, while the buttons themselves are still
  // drawn.
  const [cta, another] = ctas;
  return (
    <Tappable
      // Keyboards and screen readers use the button in the column.
      accessible={false}
      disabled={!cta || another !== undefined}
      onPress={() => onPressContent(cta?.link)}
      style={[styles.column, { backgroundColor: module.columnBackgroundColor }]}
    >
      <DynamicImage alt={column.imageAlt} aspectRatio={1} image={column.image} />
      <EditorText
        color={column.headlineColor}
        maxFontSizeMultiplier={1.25}
        style={styles.headline}
        text={headline}
      />
      <EditorText
        color={column.bodyCopyColor}
        maxFontSizeMultiplier={1.25}
        style={styles.text}
        text={bodyCopy}
      />
      <View style={styles.ctas}>
        <ContentModuleCtas ctas={ctas} showAsLinks={module.showAsLinks} topic={headline} />
      </View>
    </Tappable>
  );
}

/**
 * The column grows to the height of its cell, which is stretched to the higher neighbor in the
 * row. The automatic margin then pushes the buttons to the bottom, so they line up across both
 * columns even if the texts differ in length.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1 },
  headline: {
    ...ContentModuleStyles.headline,
    fontSize: 24,
    lineHeight: 36,
    textAlign: 'center',
  },
  text: {
    ...ContentModuleStyles.subheading,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    padding: Spacing.X1,
    textAlign: 'center',
  },
  ctas: { marginTop: 'auto' },
});
