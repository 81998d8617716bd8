import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { DynamicImage } from '../parts/DynamicImage';
import type { AppTextModel, EmbeddedText } from './model';
import { ReadMoreWrapper } from './ReadMoreWrapper';
import { TextBlock } from './TextBlock';

const COLLAPSED_HEIGHT = 160;

/** Texts for a screen of the app, such as a notice, with an optional image below. */
export function AppTextModule({
  module: { textModules, image },
  isReadMore = false,
  ageRestrictionValue,
}: EmbeddedText & { module: AppTextModel }) {
  if (textModules.length === 0) return null;
  const texts = (
    <View style={styles.spaced}>
      {textModules.map((block, position) => (
        <TextBlock ageRestrictionValue={ageRestrictionValue} block={block} key={position} />
      ))}
    </View>
  );
  return (
    <View style={[styles.module, styles.spaced]}>
      {isReadMore ? (
        <ReadMoreWrapper collapsedHeight={COLLAPSED_HEIGHT}>{texts}</ReadMoreWrapper>
      ) : (
        texts
      )}
      <DynamicImage alt={image?.name || 'image'} image={image} />
    </View>
  );
}

const styles = StyleSheet.create({
  module: { marginHorizontal: Spacing.GUTTER_TEXT },
  spaced: { gap: Spacing.X3 },
});
