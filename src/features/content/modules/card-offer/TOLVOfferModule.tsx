import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { isHiddenHere } from '../../documents/base';
import { CtaButton } from '../parts/CtaButton';
import { DynamicImage } from '../parts/DynamicImage';
import { EditorText } from '../parts/EditorText';
import type { TOLVOfferModel } from './model';

/** An offer with a headline, a row of images and buttons. */
export function TOLVOfferModule({ module }: { module: TOLVOfferModel }) {
  const { settings, headlineSection, middleSection, bottomSection } = module;
  if (isHiddenHere(settings.hideOnApp)) return null;
  return (
    <View style={[styles.offer, !settings.fullWidth && styles.inset]}>
      <Headline section={headlineSection} />
      <View style={[styles.pictures, { backgroundColor: middleSection.middleBackgroundColor }]}>
        {middleSection.slide.map(({ diImage, imageAlt }, position) => (
          <View key={position} style={imageAlt.includes('plus') ? styles.plus : styles.picture}>
            <DynamicImage image={diImage.image} />
          </View>
        ))}
      </View>
      {bottomSection.ctas.length > 0 && (
        <View style={[styles.buttons, { backgroundColor: bottomSection.bottomBackgroundColor }]}>
          {bottomSection.ctas.map((cta, position) => (
            <CtaButton cta={cta} key={position} />
          ))}
        </View>
      )}
    </View>
  );
}

function Headline({ section }: { section: TOLVOfferModel['headlineSection'] }) {
  const { subheading, headlineTitle, subcopy, headlineTextColor: color } = section;
  if (!subheading && !headlineTitle) return null;
  return (
    <View style={[styles.headline, { backgroundColor: section.headlineBackgroundColor }]}>
      <EditorText color={color} style={styles.subheading} text={subheading} />
      <EditorText color={color} style={styles.title} text={headlineTitle} />
      <EditorText color={color} style={styles.subcopy} text={subcopy} />
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { paddingTop: Spacing.X3 },
  inset: { marginHorizontal: Spacing.X5 },
  headline: { paddingVertical: Spacing.GUTTER },
  subheading: { ...HeadingTextStyles.title4, marginBottom: Spacing.X3, textAlign: 'center' },
  title: { ...HeadingTextStyles.title2, textAlign: 'center' },
  subcopy: { ...BodyTextStyles.small, marginTop: 5, marginHorizontal: 5, textAlign: 'center' },
  pictures: { alignItems: 'center', padding: Spacing.GUTTER },
  picture: { width: '100%' },
  plus: { width: '25%' },
  buttons: { gap: 10, padding: Spacing.GUTTER },
});
