import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface CreateRegistryStepProps {
  title: string;
  /** Explains the title. */
  infoDetails?: string;
  children: ReactNode;
  /** The way on, always in sight. */
  footer: ReactNode;
}

/** One of the pages that make a registry. */
export const CreateRegistryStep = ({
  title,
  infoDetails,
  children,
  footer,
}: CreateRegistryStepProps) => (
  <View style={styles.page}>
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      <SectionHeader
        fontSize={20}
        infoDetails={infoDetails}
        lineHeight={22}
        showInfo={Boolean(infoDetails)}
        title={title}
      />
      {children}
    </KeyboardAwareScrollView>
    <BottomBar>
      <View style={styles.footer}>{footer}</View>
    </BottomBar>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { gap: Spacing.X6, padding: Spacing.GUTTER_TEXT },
  footer: { gap: Spacing.X3 },
});
