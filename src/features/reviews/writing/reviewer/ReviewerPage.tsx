import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectIsPendingReviewSubmit } from '../../selectors';

interface ReviewerPageProps {
  onSubmit: () => void;
  /** What a nickname is good for. */
  hint: string;
  /** The fields, the nickname last. */
  children: ReactNode;
}

/** Asks who has written the review, and sends it. */
export const ReviewerPage = ({ onSubmit, hint, children }: ReviewerPageProps) => (
  <FormPage
    backIcon="close"
    hidesWhileTyping
    isPending={useAppSelector(selectIsPendingReviewSubmit)}
    onSubmit={onSubmit}
    submitTitle="Submit"
    title="Leave a Review"
  >
    <FormSection title="Reviewer Information">
      {children}
      <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
        {hint}
      </Text>
    </FormSection>
  </FormPage>
);

const styles = StyleSheet.create({ hint: { ...BodyTextStyles.small, color: Colors.GRAY_500 } });
