import { type ReactNode, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';
import { isIOS } from '@/platform/os';
import { Pressable } from '@/platform/Pressable';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { PanelWindow } from './PanelWindow';
import { usePanel } from './usePanel';

const LARGEST_SHARE = 0.9;

interface BottomSheetProps {
  renderComponent: (close: () => void, open: () => void) => ReactNode;
  /** Called when the sheet has disappeared, however it was closed. */
  onClose: () => void;
  onOpen?: () => void;
  /** Called when the shopper closes the sheet with the backdrop or the close icon. */
  onDismiss?: () => void;
  title?: string;
  /** Names a sheet without a title for screen readers. */
  spokenTitle?: string;
  titleAlign?: TextStyle['textAlign'];
  titleColor?: string;
  numberOfLines?: number;
  hasCloseIcon?: boolean;
  /** Whether a tap on the backdrop closes the sheet. The back key always does. */
  dismissable?: boolean;
  variant?: string;
}

/** A panel that slides up from the bottom edge. Render it only while it is open, see `useSheet`. */
export function BottomSheet({
  renderComponent,
  onClose,
  onOpen,
  onDismiss,
  title = '',
  spokenTitle = title,
  titleAlign = 'center',
  titleColor = Colors.BLACK,
  numberOfLines = 1,
  hasCloseIcon = false,
  dismissable = true,
  variant = 'round',
}: BottomSheetProps) {
  const window = useWindowDimensions();
  const maxHeight = window.height * LARGEST_SHARE;
  // Set only while the sheet slides up by exactly its height. Then the height follows the content.
  const [height, setHeight] = useState<number>();
  const panel = usePanel({
    waits: true,
    onEntered: () => setHeight(undefined),
    onClose,
    onOpen,
  });
  const { phase, shown, close, open } = panel;
  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [height ?? maxHeight, 0],
  });

  function rise({ nativeEvent }: LayoutChangeEvent) {
    if (phase !== 'waiting') return;
    setHeight(nativeEvent.layout.height);
    panel.enter();
  }
  function dismiss() {
    if (phase === 'closing') return;
    close();
    onDismiss?.();
  }

  return (
    <PanelWindow
      backdrop={
        // Not before the sheet is open, because the second tap of a double tap would close it.
        dismissable &&
        phase === 'open' && (
          <Pressable
            accessibilityLabel="close modal"
            accessibilityRole="button"
            onPress={dismiss}
            style={styles.backdrop}
          />
        )
      }
      isVisible={panel.isVisible}
      onBack={close}
      shown={shown}
      title={spokenTitle}
    >
      <Animated.View
        onLayout={rise}
        // The second tap of a double tap must not repeat the action that closed the sheet.
        pointerEvents={phase === 'closing' ? 'none' : 'auto'}
        style={[
          BottomSheetStyles.sheet,
          variant !== 'round' && styles.square,
          { height, maxHeight, transform: [{ translateY }] },
        ]}
      >
        {!!title && (
          <Heading
            numberOfLines={numberOfLines}
            style={[
              BottomSheetStyles.title,
              hasCloseIcon && (titleAlign === 'center' ? styles.betweenIcons : styles.besideIcon),
              { color: titleColor, textAlign: titleAlign },
            ]}
          >
            {title}
          </Heading>
        )}
        {hasCloseIcon && (
          <IconButton label="Close" onPress={dismiss} style={BottomSheetStyles.icon}>
            <Icons.Close />
          </IconButton>
        )}
        {renderComponent(close, open)}
      </Animated.View>
    </PanelWindow>
  );
}

const cornerRadius = isIOS() ? 30 : 0;

const BottomSheetStyles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: Colors.WHITE,
    paddingTop: Spacing.X6,
    borderTopLeftRadius: cornerRadius,
    borderTopRightRadius: cornerRadius,
  },
  title: {
    ...HeadingTextStyles.title4,
    flexShrink: 0,
    marginBottom: Spacing.X5,
    marginHorizontal: Spacing.GUTTER_TEXT,
  },
  icon: {
    position: 'absolute',
    top: Spacing.GUTTER_TEXT,
    right: Spacing.GUTTER_TEXT,
    zIndex: 99,
  },
});

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  besideIcon: { marginRight: Spacing.X14 },
  // The same margin on both sides keeps the title centered.
  betweenIcons: { marginHorizontal: Spacing.X14 },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
