/*
 * Shows the texts that the bank returned for a change of AutoPay, and sends that change when the
 * customer presses Submit. The texts come from the store, so the verification has to be done
 * before this step is shown. One screen serves all four kinds of change, and `change` selects the
 * title, the labels and the request.
 */
import { StyleSheet, Text } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { StepPage } from '../paying/StepPage';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import {
  selectAutoPaymentError,
  selectIsAnyAutoPayActionPending,
  selectVerifyResponseMessage,
} from '../selectors';
import { DownloadDetailsButton } from './DownloadDetailsButton';
import { disclosuresIn } from './disclosures';
import { type AutoPayChange, useAutoPaySubmit } from './useAutoPaySubmit';

/**
 * The Record type makes the compiler demand a title for each kind of change, including any that is
 * added later.
 */
const TITLES: Record<AutoPayChange, string> = {
  setUp: 'Confirm',
  manage: 'Confirm',
  hold: 'Skip Next AutoPayment',
  cancel: 'Cancel AutoPay',
};

interface VerifyAutoPayScreenProps {
  flow: PaymentFlow;
  change: AutoPayChange;
}

/** Shows the bank's texts about a change of AutoPay, and then sends the change. */
export function VerifyAutoPayScreen({ flow, change }: VerifyAutoPayScreenProps) {
  const submit = useAutoPaySubmit(flow);
  const messages = useAppSelector(selectVerifyResponseMessage);
  // Takes precedence over the general message for a flow in doubt, which is shown only if the
  // store has no error for this card.
  const error = useParametricSelector(selectAutoPaymentError, flow.cardId);
  // Holding and cancelling show the bare texts. For the other two, a label such as "Amount" would
  // appear in bold as "Amount: " before its text, and a text without a label stands alone.
  const hasLabels = change === 'setUp' || change === 'manage';
  return (
    <StepPage
      buttonTitle="Submit"
      aboveButton={<DownloadDetailsButton />}
      errorMessage={error ?? (flow.isInDoubt ? UIMessages.IN_DOUBT : undefined)}
      isPending={useAppSelector(selectIsAnyAutoPayActionPending)}
      onSubmit={() => submit(change)}
      title={TITLES[change]}
    >
      {disclosuresIn(messages).map(({ key, label, text }) => (
        <Text key={key} maxFontSizeMultiplier={1.5} style={styles.disclosure}>
          {hasLabels && label && <Text style={styles.label}>{`${label}: `}</Text>}
          {text}
        </Text>
      ))}
    </StepPage>
  );
}

/**
 * The label is nested in the disclosure's Text, so it inherits the size and only has to set the
 * bold font.
 */
const styles = StyleSheet.create({
  disclosure: {
    ...BodyTextStyles.small,
    marginTop: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  label: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
