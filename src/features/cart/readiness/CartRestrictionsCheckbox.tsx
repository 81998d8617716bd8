/*
 * Asks for consent when the cart has restrictions and shows an error until it is given. The answer
 * lives in the cart slice rather than in the component: a tick dispatches setHasAgreedToTerms, and
 * the selector reads the flag back for both the checkbox and the error.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { setHasAgreedToTerms } from '../slice';
import { selectCartHasRestrictions, selectHasAgreedToTerms } from './selectors';

/** The shopper's consent to the terms above. */
export function CartRestrictionsCheckbox() {
  const dispatch = useAppDispatch();
  const hasRestrictions = useAppSelector(selectCartHasRestrictions);
  const hasAgreed = useAppSelector(selectHasAgreedToTerms);
  // This return has to stay below the three hooks, because React needs the same hooks in the same
  // order on every render.
  if (!hasRestrictions) return null;
  return (
    <View style={styles.box}>
      <Checkbox
        isBold
        label="I agree to the terms & conditions above"
        onChange={(isTicked) => dispatch(setHasAgreedToTerms(isTicked))}
        value={hasAgreed}
      />
      {!hasAgreed && (
        <ErrorBox borderRadius={4} message="Agree to the terms and conditions to continue" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: Spacing.X3, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
});
