/*
 * Gives the steps of the creation form a common layout: a `FlowPage` whose padded column starts
 * with the title and goes on with the step's own content. The remaining props, such as the footer
 * and the error message, go to `FlowPage` unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { FlowPage, type FlowPageProps } from '@/ui/screens/FlowPage';
import { Spacing } from '@/ui/theme/spacing';

/**
 * `subtitle` is left out of the accepted props.
 */
interface CreateRegistryStepProps extends Omit<FlowPageProps, 'subtitle'> {
  title: string;
  /** Explains the title in a tooltip. */
  infoDetails?: string;
}

/** A step of creating a registry. */
export const CreateRegistryStep = ({
  title,
  infoDetails,
  children,
  ...page
}: CreateRegistryStepProps) => (
  <FlowPage {...page}>
    <View style={styles.content}>
      <SectionHeader
        fontSize={20}
        infoDetails={infoDetails}
        lineHeight={22}
        showInfo={Boolean(infoDetails)}
        title={title}
      />
      {children}
    </View>
  </FlowPage>
);

const styles = StyleSheet.create({
  content: { gap: Spacing.X6, paddingHorizontal: Spacing.GUTTER_TEXT },
});
