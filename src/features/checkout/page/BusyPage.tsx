import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hiddenPanel } from '@/platform/hiddenPanel';
import { LoadingWheel } from '@/ui/loaders/LoadingWheel';
import { IsHidden } from '@/ui/screens/useIsShown';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';

interface BusyPageProps {
  /** Says what the page is busy with; undefined while it can be used. */
  label?: string;
  children: ReactNode;
}

/** Covers a page while it is busy. The page stays mounted, so its state isn't lost. */
export function BusyPage({ label, children }: BusyPageProps) {
  const isBusy = label !== undefined;
  return (
    <View style={LayoutStyles.fill}>
      <View aria-hidden={isBusy} style={[LayoutStyles.fill, isBusy && hiddenPanel]}>
        <IsHidden value={isBusy}>{children}</IsHidden>
      </View>
      {isBusy && (
        <View style={[StyleSheet.absoluteFill, LayoutStyles.center, styles.cover]}>
          <LoadingWheel label={label} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: Colors.GRAY_100 } });
