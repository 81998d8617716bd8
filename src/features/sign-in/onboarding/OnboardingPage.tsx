import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';

/** A picture of the store, and below it what the page says and asks. */
export function OnboardingPage({ children }: { children: ReactNode }) {
  const paddingBottom = usePaddingBottom();
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <FocusStatusBar />
      <View style={styles.sky}>
        <Image resizeMode="contain" source={ImageAssets.curbsideHeader} style={styles.picture} />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  sky: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.LIGHT_BLUE },
  picture: { width: '100%', height: 'auto', aspectRatio: 1.5 },
  content: { gap: 16, padding: 24 },
});
