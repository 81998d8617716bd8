/*
 * Stacks a module's texts in a fixed order: subhead, headline, body and Markdown. The headline
 * image is offered at three places among them and drawn where the position in the message matches,
 * so an unknown position draws no image. Empty texts leave no element behind, and the headline's
 * three parts share one text element so that they wrap together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Markdown } from '@/ui/text/markdown/Markdown';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { alignmentOf } from './alignment';
import { ContentModuleStyles } from './ContentModuleStyles';
import { DynamicImage } from './DynamicImage';
import { EditorText } from './EditorText';
import { HeadlineImagePosition, type ModuleTextModel } from './message';
import { headlineSize } from './textSize';

/** The texts of a module, which can include an image. */
export function ContentModuleMessage({ message }: { message: ModuleTextModel }) {
  const { headline, headlineSpan, headline2, subhead, bodyCopy, markdown, headlineImage } = message;
  // An unknown alignment becomes `undefined`, which leaves the platform's default.
  const align = { textAlign: alignmentOf(message.mobileAlign) };
  const pictureAt = (position: string) =>
    headlineImage &&
    message.headlineImagePosition === position && (
      <View style={styles.picture}>
        <DynamicImage alt={message.headlineImageAlt} image={headlineImage} />
      </View>
    );

  // Later styles override earlier ones, so the chosen headline size replaces the default: step '3'
  // gives a font size of 32 and a line height of 38. The span and second headline bring their own
  // leading space: 'Big' and 'sale' become 'Big sale'.
  return (
    <View>
      {pictureAt(HeadlineImagePosition.ABOVE_SUBHEAD)}
      <EditorText
        color={message.subheadColor}
        style={[ContentModuleStyles.subheading, align]}
        text={subhead}
      />
      {pictureAt(HeadlineImagePosition.ABOVE_HEADLINE)}
      {Boolean(headline || headlineSpan || headline2) && (
        <Text
          maxFontSizeMultiplier={1.5}
          style={[
            ContentModuleStyles.headline,
            headlineSize(message.mobileTextSize),
            align,
            { color: message.headlineColor },
          ]}
        >
          {headline}
          {headlineSpan !== '' && (
            <Text style={{ color: message.spanTextColor }}>{` ${headlineSpan}`}</Text>
          )}
          {headline2 !== '' && ` ${headline2}`}
        </Text>
      )}
      {pictureAt(HeadlineImagePosition.BELOW_HEADLINE)}
      <EditorText
        color={message.bodyCopyColor}
        style={[BodyTextStyles.medium, ContentModuleStyles.bodyCopyContainer, align]}
        text={bodyCopy}
      />
      {markdown !== '' && (
        <Markdown color={message.bodyCopyColor} text={markdown} textAlign={align.textAlign} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { paddingVertical: Spacing.X2 } });
