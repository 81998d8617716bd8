/*
 * Shows employees an agreement checkbox, and an error below it while the agreement is reported as
 * missing. The answer lives in the checkout context and not in this component, so it survives when
 * the page removes the checkbox and draws it again. Other shoppers see nothing.
 */
import { StyleSheet, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { CheckoutSectionError } from '../blocks/CheckoutSectionError';
import { useHasSectionError } from '../blocks/useHasSectionError';
import { useCheckout } from '../page/CheckoutContext';

/** Asks employees to accept the rules for employee purchases. */
export function CheckoutEmployeePurchaseCheckbox() {
  const { employeePurchaseAgreement, setEmployeePurchaseAgreement } = useCheckout();
  // Evaluated for other shoppers too, since hooks have to run in the same order on every render;
  // the result matters only past the next line.
  const hasError = useHasSectionError(['EmployeeAgreementRequired']);
  // The hook sits in the condition itself and so runs each time. Hooks added below this line would
  // be skipped for shoppers who aren't employees.
  if (!useAppSelector(selectIsEmployee)) return null;
  return (
    <View style={styles.block}>
      <Heading style={styles.title}>Employee Purchase</Heading>
      <View style={styles.agreement}>
        <Checkbox
          label="I verify that this purchase follows Policy #2 and is for me, my immediate household, or is a gift."
          onChange={setEmployeePurchaseAgreement}
          value={employeePurchaseAgreement}
        />
      </View>
      {hasError && <CheckoutSectionError title="The employee purchase agreement" />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden', marginBottom: Spacing.X2, backgroundColor: Colors.WHITE },
  title: {
    ...HeadingTextStyles.title4,
    paddingVertical: Spacing.X2,
    color: Colors.WHITE,
    textAlign: 'center',
    backgroundColor: Colors.GRAY_700,
  },
  agreement: { paddingHorizontal: Spacing.GUTTER, paddingVertical: Spacing.X4 },
});
