import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';

/** The store under its name, then what the page says and asks. In a low window the picture gives way. */
export function OnboardingPage({ children }: { children: ReactNode }) {
  const paddingBottom = usePaddingBottom();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <FocusStatusBar />
      <View style={styles.sky}>
        <View style={styles.air}>
          <Image resizeMode="contain" source={ImageAssets.logoQuorvel} style={styles.logo} />
        </View>
        <Image
          resizeMode="cover"
          source={ImageAssets.curbsideHeader}
          style={[styles.picture, { height: width / 1.5 }]}
        />
      </View>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: paddingBottom + 24 }]}
        style={styles.words}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  sky: { flex: 1, backgroundColor: Colors.LIGHT_BLUE },
  air: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: '60%', height: '70%', maxHeight: 64 },
  picture: { width: '100%', flexShrink: 1 },
  words: { flexGrow: 0 },
  content: { gap: 20, paddingHorizontal: 24, paddingTop: 32 },
});
