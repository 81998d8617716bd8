import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageAssets } from '@/core/images/bundled';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';

/**
 * In lower windows, the logo is hidden. The picture contains the name too. The texts below it need up
 * to 130 points more if the phone's font is large.
 */
const minHeightForLogo = (fontScale: number) => 380 + 260 * Math.min(fontScale, 1.5);
/**
 * In lower windows, the texts are closer together, so that the name in the picture stays visible.
 */
const ROOMY = 700;

/**
 * The layout of the onboarding pages: a picture of a store with texts below it. In low windows, the
 * picture shrinks.
 */
export function OnboardingPage({ children }: { children: ReactNode }) {
  const paddingBottom = usePaddingBottom();
  const { width, height, fontScale } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <FocusStatusBar />
      <View style={styles.sky}>
        {height >= minHeightForLogo(fontScale) && (
          <View style={[styles.air, { paddingTop: top }]}>
            <Image resizeMode="contain" source={ImageAssets.logoQuorvel} style={styles.logo} />
          </View>
        )}
        <View style={styles.picture}>
          <Image
            resizeMode="cover"
            source={ImageAssets.curbsideHeader}
            style={{ width, height: width / 1.5 }}
          />
        </View>
      </View>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          height < ROOMY && styles.close,
          { paddingBottom: paddingBottom + 24 },
        ]}
        style={styles.words}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  sky: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.LIGHT_BLUE },
  air: { flexGrow: 1, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  logo: { width: '60%', height: 48, marginVertical: 12 },
  // If there isn't enough space, the top of the picture is cut off.
  picture: { flexShrink: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  words: { flexGrow: 0 },
  content: { gap: 20, paddingHorizontal: 24, paddingTop: 32 },
  close: { gap: 12, paddingTop: 24 },
});
