import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { alignmentOf } from '../parts/alignment';
import { ContentModuleCtas } from '../parts/ContentModuleCtas';
import { ContentModuleImage } from '../parts/ContentModuleImage';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { DynamicImage } from '../parts/DynamicImage';
import { EditorText } from '../parts/EditorText';
import { ModuleFrame } from '../parts/ModuleFrame';
import { HeadlineImagePosition } from '../parts/message';
import type { BannerModuleModel } from './model';

/** An image with a short text and buttons below it. */
export function BannerModule({ module }: { module: BannerModuleModel }) {
  const { background, message, image, ctas, showAsLinks } = module;
  const align = { textAlign: alignmentOf(message.mobileAlign) };
  const pictureAt = (position: string) =>
    message.headlineImage &&
    message.headlineImagePosition === position && (
      <View style={styles.picture}>
        <DynamicImage alt={message.headlineImageAlt} image={message.headlineImage} />
      </View>
    );

  return (
    <ModuleFrame background={background}>
      <View style={{ backgroundColor: message.colorBlock }}>
        <ContentModuleImage image={image} position="top" />
        <View style={styles.texts}>
          {pictureAt(HeadlineImagePosition.ABOVE_HEADLINE)}
          <EditorText
            color={message.headlineColor}
            style={[ContentModuleStyles.headlineSm, align]}
            text={message.headline}
          />
          {pictureAt(HeadlineImagePosition.BELOW_HEADLINE)}
          <EditorText
            color={message.bodyCopyColor}
            style={[BodyTextStyles.medium, ContentModuleStyles.bodyCopyContainer, align]}
            text={message.bodyCopy}
          />
          <ContentModuleCtas ctas={ctas} showAsGrid showAsLinks={showAsLinks} />
        </View>
      </View>
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  texts: { padding: Spacing.X5 },
  picture: { marginBottom: 10 },
});
