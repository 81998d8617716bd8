/*
 * Draws one pressable row with a title and detail on the left, an optional mark and amount after
 * them, and a chevron at the end. The device's font scale decides whether these parts stand side
 * by side or in a column. The row keeps no state: what it shows and what a press does come from
 * its props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/**
 * The limit itself still counts as normal text: a scale of 1.3 stays in line, 1.35 is stacked.
 */
const LARGE_TEXT = 1.3;

interface ScheduledRowProps {
  title: string;
  detail: string;
  /**
   * Only undefined leaves the amount out. An empty string would still draw an empty text and take
   * up a gap.
   */
  amount?: string;
  /** Shown beside the title. */
  info?: ReactNode;
  mark?: ReactNode;
  /** Shown above the row. */
  notice?: ReactNode;
  onPress: () => void;
}

/** A scheduled payment or AutoPay. With large text, its parts are shown below each other. */
export function ScheduledRow({
  title,
  detail,
  amount,
  info,
  mark,
  notice,
  onPress,
}: ScheduledRowProps) {
  const isStacked = useWindowDimensions().fontScale > LARGE_TEXT;
  // `notice` lies outside the pressable part, so a tap on it doesn't open the row, whereas `info`
  // and `mark` lie within it.
  return (
    <RowWrapper>
      {notice}
      <PressableWrapper accessibilityRole="button" onPress={onPress} style={styles.row}>
        <View style={[styles.parts, isStacked ? styles.stacked : styles.inLine]}>
          <View style={!isStacked && styles.left}>
            <View style={styles.title}>
              <Text maxFontSizeMultiplier={1.5} style={styles.titleText}>
                {title}
              </Text>
              {info}
            </View>
            <Text maxFontSizeMultiplier={1.5} style={styles.detail}>
              {detail}
            </Text>
          </View>
          {mark}
          {amount !== undefined && (
            <Text maxFontSizeMultiplier={2} style={BodyTextStyles.medium}>
              {amount}
            </Text>
          )}
        </View>
        <Icons.Chevron color={Colors.GRAY_700} direction="right" />
      </PressableWrapper>
    </RowWrapper>
  );
}

/**
 * `left` is applied only in line, where it takes the free width and moves mark and amount to the
 * right. In a column, flex would act on the height instead.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
  },
  parts: { flex: 1, gap: Spacing.X3 },
  inLine: { flexDirection: 'row', alignItems: 'center' },
  stacked: { alignItems: 'flex-start' },
  left: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  titleText: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  detail: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
});
