/*
 * Lays out a list row: a picture or icon, a column with the title and further content, and a mark
 * at the right end. Two flags derived from the props decide whether the row is announced as a
 * button and whether it reacts to presses. `Leading` chooses what stands before the title.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons, selectIcon } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * The height that a picture takes up in the row, whatever its `imageSize`.
 */
const PICTURE_HEIGHT = 44;
/** The height of a row with `iconName={null}` and a title that fits on one line. */
export const PLAIN_ROW_HEIGHT = 68;

interface TappableRowProps {
  title?: ReactNode;
  /** "uppercase" styles the title as a heading. */
  titleStyle?: string;
  subtitle?: string;
  /** For a row that is the heading of those below. */
  isHeading?: boolean;
  /**
   * Without it the row is plain content, even if `hasContentScreen` is true.
   */
  onPress?: () => void;
  disabled?: boolean;
  /** False if the row has no screen to open. It then can't be pressed. */
  hasContentScreen?: boolean;
  /** Shows a spinner; the row can still be pressed. */
  isPending?: boolean;
  /** "external" shows the icon for links that leave the app. */
  variant?: string;
  /** Null leaves the space for the icon empty. */
  iconName?: string | null;
  iconColor?: string;
  /**
   * Puts a gray circle behind the icon. It has no effect on an image.
   */
  highlightIcon?: boolean;
  /** Replaces the icon. */
  imageUri?: ImageSourcePropType;
  /**
   * Both the width and the height, used only with `imageUri`.
   */
  imageSize?: number;
  /**
   * Colors the chevron only. The icon for external links has a fixed color.
   */
  ctaIconColor?: string;
  backgroundColor?: string;
  /** Further content under the title. */
  renderComponent?: ReactNode;
}

export function TappableRow({
  title = 'Button',
  titleStyle = 'default',
  subtitle,
  isHeading = false,
  onPress,
  disabled = false,
  hasContentScreen = true,
  isPending = false,
  variant,
  iconName = 'infoCircle',
  iconColor = Colors.BLACK,
  highlightIcon = true,
  imageUri,
  imageSize = PICTURE_HEIGHT,
  ctaIconColor = Colors.GRAY_700,
  backgroundColor = Colors.WHITE,
  renderComponent,
}: TappableRowProps) {
  // Decides what the row is, not whether it works now: a disabled row keeps the button role but
  // loses its chevron and its presses.
  const isButton = hasContentScreen && !!onPress;
  const isActionable = isButton && !disabled;
  const Title = isHeading ? Heading : Text;

  // A row that isn't a button is not `accessible` either, so screen readers can reach the texts
  // and controls inside it one by one. The `!!` before `subtitle` turns an empty string into
  // false, because React Native expects strings to be inside a `Text`.
  return (
    <Tappable
      accessibilityRole={isButton ? 'button' : undefined}
      accessible={isButton}
      disabled={!isActionable}
      onPress={onPress}
      style={[TappableRowStyles.row, { backgroundColor }, !!subtitle && styles.withSubtitle]}
    >
      <View style={TappableRowStyles.borderTop} />
      <View style={styles.leftColumn}>
        <View style={styles.titleLine}>
          <Leading
            highlightIcon={highlightIcon}
            iconColor={iconColor}
            iconName={iconName}
            imageSize={imageSize}
            imageUri={imageUri}
          />
          <View style={TappableRowStyles.rowTitleContainer}>
            <Title
              maxFontSizeMultiplier={1.5}
              style={
                titleStyle === 'uppercase'
                  ? TappableRowStyles.rowTitleUppercase
                  : TappableRowStyles.rowTitle
              }
            >
              {title}
            </Title>
            {!!subtitle && (
              <Text maxFontSizeMultiplier={1.5} style={TappableRowStyles.subtitle}>
                {subtitle}
              </Text>
            )}
          </View>
        </View>
        {renderComponent}
      </View>
      <View style={TappableRowStyles.rowChevron}>
        {isPending && <LoadingIndicator />}
        {isActionable && !isPending && variant === 'external' && (
          <Icons.ExternalLink color={Colors.BRAND_PRIMARY} size={23} />
        )}
        {isActionable && !isPending && variant !== 'external' && (
          <Icons.Chevron color={ctaIconColor} direction="right" />
        )}
      </View>
      <View style={TappableRowStyles.borderBottom} />
    </Tappable>
  );
}

/**
 * `Required` fits because the row has already filled in its defaults. It removes undefined but not
 * null, so `iconName` can still be null.
 */
type LeadingProps = Required<
  Pick<TappableRowProps, 'highlightIcon' | 'iconColor' | 'iconName' | 'imageSize'>
> &
  Pick<TappableRowProps, 'imageUri'>;

/**
 * The order of the checks matters: an image wins even if `iconName` is null.
 */
function Leading({ highlightIcon, iconColor, iconName, imageSize, imageUri }: LeadingProps) {
  if (imageUri) {
    // The margins bring each size to 44. An image of 30 gets (44 - 30) / 2 = 7 above and below.
    // One of 60 gets -8 and extends past its space instead of making the row taller.
    return (
      <View style={TappableRowStyles.imageView}>
        <Image
          resizeMode="contain"
          source={imageUri}
          style={{
            width: imageSize,
            height: imageSize,
            marginVertical: (PICTURE_HEIGHT - imageSize) / 2,
          }}
        />
      </View>
    );
  }
  // Only an explicit null gets here. If the prop is left out, the row's default icon is shown.
  if (iconName === null) return <View style={styles.noIcon} />;
  return (
    <View style={TappableRowStyles.imageView}>
      <View style={[TappableRowStyles.rowIcon, highlightIcon && styles.highlighted]}>
        {selectIcon(iconName, iconColor)}
      </View>
    </View>
  );
}

// The lines are just outside the row, so that neighboring rows share one.
const rule = {
  position: 'absolute',
  left: 0,
  right: 0,
  height: 1,
  backgroundColor: Colors.GRAY_300,
} as const;

const TappableRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rowIcon: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rowTitle: { ...BodyTextStyles.medium, fontWeight: '500' },
  rowTitleUppercase: HeadingTextStyles.title3,
  rowTitleContainer: { flex: 1, paddingVertical: Spacing.X2 },
  subtitle: { ...BodyTextStyles.small, color: Colors.NEUTRAL_DARK },
  rowChevron: { marginHorizontal: Spacing.X4 },
  borderTop: { ...rule, top: -1 },
  borderBottom: { ...rule, bottom: -1 },
  imageView: { margin: Spacing.X3 },
});

/**
 * The empty view of `noIcon` holds the row open by its margins alone: 34 above and 34 below make
 * 68. `leftColumn` takes the width that the mark at the right end leaves, so long titles wrap.
 */
const styles = StyleSheet.create({
  withSubtitle: { paddingVertical: 12 },
  leftColumn: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  noIcon: { marginVertical: PLAIN_ROW_HEIGHT / 2, marginLeft: Spacing.GUTTER },
  highlighted: { backgroundColor: Colors.GRAY_100 },
});
