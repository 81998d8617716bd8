/*
 * Draws the shared frame in which a reviewer form places its fields, with the hint below them, and
 * passes the pending flag from the store to the page. The form validates and collects the details;
 * this component only hands over the press on the button.
 */
import type { ReactNode } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import type { ReviewerDetails } from '../../api';
import { selectIsPendingReviewSubmit } from '../../selectors';

/**
 * The form object is created by the parent and handed in. `onSubmit` expects complete details, so
 * a form has to add whatever its fields don't ask for.
 */
export interface ReviewerFormProps {
  form: UseFormReturn<ReviewerDetails>;
  onSubmit: (reviewer: ReviewerDetails) => void;
}

interface ReviewerPageProps {
  onSubmit: () => void;
  /** Explains what the nickname is for. */
  hint: string;
  /** The fields. The nickname comes last. */
  children: ReactNode;
}

/** The page with the reviewer's details and the button to send the review. */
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
