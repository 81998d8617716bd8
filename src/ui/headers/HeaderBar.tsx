import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { Heading } from '@/ui/text/Heading';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { type BarStyle, FocusStatusBar } from './FocusStatusBar';

export interface HeaderBarProps {
  title?: string;
  titleStyle?: 'primary' | 'secondary' | 'tertiary';
  titleColor?: string;
  textAlign?: 'left' | 'center';
  /** Drawn to the right of the title. */
  secondaryTitle?: ReactNode | (() => ReactNode);
  secondaryTitleStyle?: string;
  backEnabled?: boolean;
  /** "back" or "close"; anything else draws no icon. */
  backIconVariant?: string;
  backIconColor?: string;
  /** The label of the back icon for screen readers. */
  backLabel?: string;
  /** A text button in place of the back icon, such as "Cancel". */
  backText?: string;
  renderRight?: () => ReactNode;
  barStyle?: BarStyle;
  onBack: () => void;
}

/** Up to this font scale, the longest titles fit on a narrow phone. */
const LARGEST_TITLE = 1.25;

export function HeaderBar({
  title = '',
  titleStyle = 'primary',
  titleColor = Colors.TEXT,
  textAlign = 'left',
  secondaryTitle,
  secondaryTitleStyle = 'primary',
  backEnabled = true,
  backIconVariant = 'back',
  backIconColor = Colors.NEUTRAL_DARKEST,
  backLabel,
  backText,
  renderRight,
  barStyle,
  onBack,
}: HeaderBarProps) {
  const { fontScale } = useWindowDimensions();
  const lines = useLineLimit();
  const hasBackControl = backEnabled && !backText;
  const look = GlobalHeaderStyles[`${titleStyle}Title`];
  // A centered title needs equal space on both sides, so a side without a control gets a margin.
  // With a text button and a large font there isn't enough space for that.
  const besideTitle = backText ? Spacing.X17 * Math.min(fontScale, 1.5) : Spacing.X8;
  const centered = textAlign === 'center' && {
    justifyContent: 'center' as const,
    marginLeft: hasBackControl ? 0 : besideTitle,
    marginRight: renderRight ? 0 : backText && fontScale > 1 ? Spacing.X2 : besideTitle,
  };

  return (
    <>
      <FocusStatusBar barStyle={barStyle} />
      <View style={GlobalHeaderStyles.container}>
        {hasBackControl ? (
          <IconButton
            label={backLabel ?? (backIconVariant === 'close' ? 'Close' : 'Back')}
            onPress={onBack}
            style={GlobalHeaderStyles.leftPressable}
          >
            {backIconVariant === 'back' && (
              <Icons.Chevron color={backIconColor} direction="left" size={24} />
            )}
            {backIconVariant === 'close' && <Icons.Close color={backIconColor} size={24} />}
          </IconButton>
        ) : (
          <View />
        )}
        {!!backText && (
          <View style={GlobalHeaderStyles.textButtonContainer}>
            <TextButton onPress={onBack} title={backText} />
          </View>
        )}
        {!!title && (
          <View style={[GlobalHeaderStyles.titleContainer, centered]}>
            <Heading
              level={1}
              maxFontSizeMultiplier={LARGEST_TITLE}
              numberOfLines={lines}
              style={[look, styles.title, { color: titleColor, textAlign }]}
            >
              {title}
            </Heading>
            {!!secondaryTitle && (
              <View style={styles.secondaryTitle}>
                <Text
                  maxFontSizeMultiplier={LARGEST_TITLE}
                  numberOfLines={1}
                  style={[
                    look,
                    {
                      color:
                        secondaryTitleStyle === 'primary' ? Colors.BRAND_PRIMARY : Colors.GREEN,
                    },
                  ]}
                >
                  {typeof secondaryTitle === 'function' ? secondaryTitle() : secondaryTitle}
                </Text>
              </View>
            )}
          </View>
        )}
        {renderRight?.()}
      </View>
    </>
  );
}

const GlobalHeaderStyles = StyleSheet.create({
  container: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
  },
  leftPressable: { marginRight: Spacing.X2 },
  titleContainer: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  primaryTitle: { ...HeadingTextStyles.title3, fontSize: 18, color: Colors.TEXT },
  secondaryTitle: { ...HeadingTextStyles.title5, color: Colors.TEXT },
  tertiaryTitle: { ...HeadingTextStyles.title6, color: Colors.TEXT },
  // In front of the title, which is as wide as the header.
  textButtonContainer: { position: 'absolute', left: 7, zIndex: 1 },
});

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  secondaryTitle: { marginLeft: Spacing.X1, marginRight: Spacing.X2 },
});
