/*
 * Draws one section of the wallet from props alone, with no state or store access of its own. The
 * title row acts as a button when showCta is set, and the area below holds either two values or
 * the body. The digital rewards, gift card and Visa blocks work out their texts and handlers and
 * pass them in here. The props of BodyProps travel together as the rest object, from which the
 * title row also takes isPending for its loading indicator.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { selectIcon } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { LoadingText } from '@/ui/loaders/LoadingText';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface BodyProps {
  blockBodyText?: ReactNode;
  /** There is no button without a label. */
  buttonLabel?: string;
  onPressButton?: () => void;
  /**
   * Puts a loading indicator in place of both the title icon and the button label.
   */
  isPending?: boolean;
}

interface WalletComponentStatusBlockProps extends BodyProps {
  blockTitle: string;
  status?: boolean;
  /** The status is shown only if both texts are given. */
  trueStatusText?: string;
  falseStatusText?: string;
  /** Whether the title can be pressed. */
  showCta?: boolean;
  ctaIcon?: 'chevron' | 'plus';
  onPressCta?: () => void;
  /** Shows the body text instead of the values. */
  showBodyText?: boolean;
  valueOneTitle?: string;
  valueOneData?: string;
  valueTwoTitle?: string;
  valueTwoData?: string;
  footerElement?: ReactNode;
}

/** A section of the wallet: a title with a status, and below it values or a text with a button. */
export function WalletComponentStatusBlock({
  blockTitle,
  status = false,
  trueStatusText,
  falseStatusText,
  showCta = false,
  ctaIcon = 'chevron',
  onPressCta,
  showBodyText = false,
  valueOneTitle,
  valueOneData,
  valueTwoTitle,
  valueTwoData,
  footerElement,
  ...body
}: WalletComponentStatusBlockProps) {
  // With status true, 'On' and 'Off' give 'On'. With 'On' and an empty falseStatusText the &&
  // chain stops at the empty text, so no status is drawn even though status is true.
  const statusText =
    trueStatusText && falseStatusText && (status ? trueStatusText : falseStatusText);
  // The !! tests below turn an empty string into false, because React Native accepts no bare
  // string inside a View.
  return (
    <View style={styles.block}>
      <Tappable
        accessibilityLabel={blockTitle}
        accessibilityRole={showCta ? 'button' : undefined}
        aria-valuetext={statusText}
        disabled={!showCta}
        hitSlop={ICON_HIT_SLOP}
        onPress={onPressCta}
        style={styles.titleRow}
      >
        <View style={[styles.titles, !showCta && styles.apart]}>
          <Text maxFontSizeMultiplier={1.25} style={styles.title}>
            {blockTitle}
          </Text>
          {!!statusText && (
            <Text
              maxFontSizeMultiplier={1.25}
              style={[styles.status, { color: status ? Colors.GREEN : Colors.BRAND_PRIMARY }]}
            >
              {`● ${statusText}`}
            </Text>
          )}
        </View>
        {showCta &&
          (body.isPending ? <LoadingIndicator /> : selectIcon(ctaIcon, Colors.BRAND_PRIMARY))}
      </Tappable>
      <View style={styles.divider} />
      <View style={[styles.content, !!body.buttonLabel && styles.besideButton]}>
        {showBodyText ? (
          <Body {...body} />
        ) : (
          <View style={styles.values}>
            <Value data={valueOneData} title={valueOneTitle} />
            <Value data={valueTwoData} title={valueTwoTitle} />
          </View>
        )}
      </View>
      {!!footerElement && <View style={styles.footer}>{footerElement}</View>}
    </View>
  );
}

function Body({ blockBodyText, buttonLabel, onPressButton, isPending }: BodyProps) {
  // A plain string needs a Text around it to be drawn, whereas an element such as the rewards
  // block's BodyText brings its own and is placed as it is.
  const isText = typeof blockBodyText === 'string';
  // Undefined and an empty label both count as no button, which lets callers pass '' instead of
  // leaving the prop out.
  if (!buttonLabel) {
    return isText ? (
      <Text maxFontSizeMultiplier={1.5} style={styles.body}>
        {blockBodyText}
      </Text>
    ) : (
      blockBodyText
    );
  }
  // The text takes the free width, and the pill has a minimum of 96 so that it doesn't collapse
  // when the label gives way to the indicator. isPending changes only the look and aria-busy;
  // presses still reach onPressButton, and useWalletUnlock for one ignores them during an attempt.
  return (
    <View style={styles.panel}>
      <View style={styles.panelText}>
        {isText ? (
          <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.small}>
            {blockBodyText}
          </Text>
        ) : (
          blockBodyText
        )}
      </View>
      <Tappable
        accessibilityLabel={buttonLabel}
        accessibilityRole="button"
        aria-busy={isPending}
        onPress={onPressButton}
        style={[styles.pill, isPending && styles.busy]}
      >
        {isPending ? (
          <LoadingIndicator color={Colors.WHITE} size={20} />
        ) : (
          <Text maxFontSizeMultiplier={1.5} style={styles.pillLabel}>
            {buttonLabel}
          </Text>
        )}
      </Tappable>
    </View>
  );
}

/**
 * The title is drawn even without data, so a column can consist of a title alone, as the second
 * one of the rewards block does with its balance message. LoadingText also receives the
 * LOADING_TEXT that blocks pass while they wait.
 */
const Value = ({ title, data }: { title?: string; data?: string }) => (
  <View style={styles.value}>
    <Text maxFontSizeMultiplier={1.5} style={styles.valueTitle}>
      {title}
    </Text>
    {!!data && <LoadingText style={styles.valueData} text={data} />}
  </View>
);

/**
 * Later entries in a style array win, so besideButton must be applied after content to raise its
 * minimum height. The apart style pushes the status to the far edge when the title row has no
 * icon.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: Spacing.X3, backgroundColor: Colors.WHITE },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    minHeight: Spacing.X8,
    paddingHorizontal: Spacing.GUTTER,
  },
  titles: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  apart: { justifyContent: 'space-between' },
  title: { ...HeadingTextStyles.title6, color: Colors.GRAY_900 },
  status: BodyTextStyles.extraSmall,
  divider: { height: 1, marginVertical: Spacing.X2, backgroundColor: Colors.GRAY_100 },
  /**
   * The height is the same for values and text, so that the page doesn't jump when one replaces the
   * other.
   */
  content: { justifyContent: 'center', minHeight: Spacing.X11 },
  besideButton: { minHeight: Spacing.X17 },
  body: {
    ...BodyTextStyles.small,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    marginHorizontal: Spacing.GUTTER,
    padding: Spacing.X3,
    borderRadius: 8,
    backgroundColor: Colors.NEUTRAL_LIGHT,
  },
  panelText: { flex: 1, justifyContent: 'center' },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 96,
    minHeight: Spacing.X11,
    paddingHorizontal: Spacing.X4,
    borderRadius: 30,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  busy: { opacity: 0.6 },
  pillLabel: { ...HeadingTextStyles.title7, color: Colors.WHITE },
  values: { flexDirection: 'row', gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER },
  value: { flex: 1 },
  valueTitle: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
  valueData: { ...HeadingTextStyles.title3, color: Colors.GRAY_900 },
  footer: { paddingTop: Spacing.GUTTER, paddingHorizontal: Spacing.GUTTER },
});
