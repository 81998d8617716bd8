import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { PanelWindow } from './PanelWindow';
import { usePanel } from './usePanel';

const SIDE_MARGIN = 40;
const RISE = 200;

type RenderPart = (close: () => void, open: () => void) => ReactNode;

interface AlertModalProps {
  /** Names the alert for screen readers. */
  title: string;
  renderBody: RenderPart;
  renderFooter: RenderPart;
  /** Called when the alert has disappeared. */
  onClose?: () => void;
  onOpen?: () => void;
}

/** A dialog in the middle of the dimmed screen. Only its buttons and the back key close it. */
export function AlertModal({ title, renderBody, renderFooter, onClose, onOpen }: AlertModalProps) {
  const { width } = useWindowDimensions();
  const { shown, isVisible, close, open } = usePanel({ onClose, onOpen });
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });

  return (
    <PanelWindow isVisible={isVisible} onBack={close} shown={shown} title={title}>
      <View style={styles.center}>
        <Animated.View
          style={[
            styles.card,
            { width: width - 2 * SIDE_MARGIN, opacity: shown, transform: [{ translateY }] },
          ]}
        >
          <ScrollView
            contentContainerStyle={styles.body}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
          >
            {renderBody(close, open)}
          </ScrollView>
          {renderFooter(close, open)}
        </Animated.View>
      </View>
    </PanelWindow>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { maxHeight: '90%', backgroundColor: Colors.WHITE, borderRadius: 4 },
  // A long text scrolls, so that the buttons stay visible.
  scroll: { flexGrow: 0 },
  body: { padding: Spacing.X6 },
});
