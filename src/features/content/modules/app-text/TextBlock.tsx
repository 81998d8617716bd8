import { StyleSheet, type TextStyle, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { alignmentOf } from '../parts/alignment';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { EditorText } from '../parts/EditorText';
import type { TextBlockModel } from './model';

const LINE_BREAK = /<br\s*\/?>/gi;

interface TextBlockProps {
  block: TextBlockModel;
  ageRestrictionValue?: string | number;
}

export function TextBlock({ block, ageRestrictionValue = '' }: TextBlockProps) {
  const body = [
    block.body.replace(LINE_BREAK, '\n'),
    block.body && ageRestrictionValue,
    block.bodySpan,
  ]
    .filter((part) => part !== '')
    .join(' ');
  const bodyLook = { align: block.bodyTextAlign, color: block.bodyTextColor };
  return (
    <View>
      <Line
        align={block.subHeadlineTextAlign}
        color={block.subHeadlineTextColor}
        style={styles.subHeadline}
        text={block.subHeadline}
      />
      <Line
        align={block.headlineTextAlign}
        color={block.headlineTextColor}
        isHeading
        style={styles.headline}
        text={block.headline}
      />
      <Line {...bodyLook} style={styles.body} text={body} />
      <Line {...bodyLook} style={styles.body} text={block.body2} />
      {block.bulletPoint.map((point, position) => (
        <Line
          align={block.bulletPointTextAlign}
          color={block.bulletPointColor}
          key={position}
          style={BodyTextStyles.medium}
          text={`● ${point}`}
        />
      ))}
    </View>
  );
}

interface LineProps {
  text: string;
  style: TextStyle;
  align?: string;
  color?: string;
  isHeading?: boolean;
}

const Line = ({ style, align, color = Colors.TEXT, ...text }: LineProps) => (
  <EditorText {...text} color={color} style={[style, { textAlign: alignmentOf(align) }]} />
);

const styles = StyleSheet.create({
  subHeadline: { ...ContentModuleStyles.subheading, marginBottom: Spacing.X3 },
  headline: { ...ContentModuleStyles.headlineSm, marginBottom: Spacing.X3 },
  body: { ...BodyTextStyles.medium, marginBottom: Spacing.X3 },
});
