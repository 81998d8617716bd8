/*
 * Draws a centered, uppercase title above a short line, with an optional tooltip beside the title
 * and an optional subtitle under it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tooltip } from '@/ui/controls/Tooltip';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

interface SectionHeaderProps {
  title: string;
  subtitle?: string;
  fontSize?: number;
  lineHeight?: number;
  /** Shows `infoDetails` in a tooltip beside the title. */
  showInfo?: boolean;
  /**
   * Without this text there is no tooltip, even if `showInfo` is true.
   */
  infoDetails?: string;
  /** False if the title is only a note above the question of the page. */
  isHeading?: boolean;
}

export function SectionHeader({
  title,
  subtitle,
  fontSize = 18,
  lineHeight = 24,
  showInfo = false,
  infoDetails,
  isHeading = true,
}: SectionHeaderProps) {
  // A plain `Text` has no heading role, so screen readers don't announce the title as a heading.
  const Title = isHeading ? Heading : Text;
  return (
    <View style={SectionHeaderStyles.container}>
      <View style={[styles.row, !subtitle && styles.aboveUnderline]}>
        <Title
          maxFontSizeMultiplier={1.5}
          style={[SectionHeaderStyles.title, { fontSize, lineHeight }]}
        >
          {title}
        </Title>
        {showInfo && !!infoDetails && (
          <Tooltip
            color={Colors.GRAY_700}
            icon="info"
            position="bottom"
            size={20}
            text={infoDetails}
          />
        )}
      </View>
      {!!subtitle && (
        <Text maxFontSizeMultiplier={1.5} style={SectionHeaderStyles.subtitle}>
          {subtitle}
        </Text>
      )}
      <View style={SectionHeaderStyles.underline} />
    </View>
  );
}

/**
 * The title's `fontSize` and `lineHeight` are overridden where it is rendered. To change them,
 * change the defaults of the props.
 */
const SectionHeaderStyles = StyleSheet.create({
  container: { alignItems: 'center' },
  title: {
    flexShrink: 1,
    color: Colors.GRAY_700,
    fontFamily: FONT_FAMILY.ROBOTO_CONDENSED.BOLD,
    fontSize: 18,
    letterSpacing: 1.05,
    lineHeight: 24,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  subtitle: {
    color: Colors.GRAY_700,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: 14,
    lineHeight: 20,
    marginBottom: Spacing.X2,
  },
  underline: { width: 60, height: 2, backgroundColor: Colors.GRAY_350 },
});

/**
 * `aboveUnderline` applies only without a subtitle. With one, the subtitle's own bottom margin
 * keeps the distance to the line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  aboveUnderline: { marginBottom: Spacing.X3 },
});
