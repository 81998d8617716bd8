/*
 * Shows a form in which a guest reports how many of an item they bought elsewhere, and under which
 * name. The quantity lives in component state and the two names in react-hook-form, prefilled from
 * the account in the store. Submitting joins both into one markRegistryItemAsPurchased dispatch,
 * and its callbacks close the sheet whether the request succeeds or fails.
 */
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { RegistryItemModel } from '../models';
import { markRegistryItemAsPurchased } from '../operations';
import { selectIsPendingMarkAsPurchased } from '../selectors';
import { stillNeeded } from './quantities';
import { RegistryQuantityPicker } from './RegistryQuantityPicker';

/**
 * Upper limit for one report, applied together with what is still needed: 3 needed gives a maximum
 * of 3, 150 needed gives 99.
 */
const MAX_QUANTITY = 99;

interface RegistryItemContributorSheetProps {
  item: RegistryItemModel;
  registryId: string;
  /**
   * Called after success and after failure, so the sheet doesn't stay open for a second try.
   */
  requestClose: () => void;
}

/** Lets guests mark an item as bought elsewhere, so that nobody else buys it. */
export function RegistryItemContributorSheet({
  item,
  registryId,
  requestClose,
}: RegistryItemContributorSheetProps) {
  const dispatch = useAppDispatch();
  const paddingBottom = usePaddingBottom();
  // Pending state is looked up by this item's id. It drives the button's loading state and its
  // spinner.
  const isPending = useParametricSelector(selectIsPendingMarkAsPurchased, item.id);
  // Starts at 1, which is also the picker's default minimum. It isn't a form field, so form
  // validation doesn't cover it.
  const [amountPurchased, setAmountPurchased] = useState(1);
  // The form takes its default values on the first render only. accountName() runs again on later
  // renders, but its result doesn't overwrite what the guest has typed.
  const { control, formState, handleSubmit, setFocus } = useForm({ defaultValues: accountName() });
  // Subscribes to the fields, so the component renders again while the guest types and the button
  // can react at once.
  const names = useWatch({ control });
  // Both names need a character other than white space: "Ann" with "  " leaves the button
  // disabled. The watched values can be undefined by type, hence the optional calls.
  const isNamed = Boolean(names.firstName?.trim() && names.lastName?.trim());

  // handleSubmit runs the callback only when the fields pass validation. The form holds the raw
  // text, so the names are trimmed again here: " Ann " is sent as "Ann".
  const submit = handleSubmit(({ firstName, lastName }) => {
    dispatch(
      markRegistryItemAsPurchased({
        payload: {
          registryId,
          updates: {
            lineItemId: item.id,
            amountPurchased,
            firstName: firstName.trim(),
            lastName: lastName.trim(),
          },
        },
        onSuccess: requestClose,
        // Closes the sheet first, then shows the toast. The fallback text is used for an empty
        // reason as well as a missing one.
        onError(reason) {
          requestClose();
          dispatch(failureToast(reason || 'Failed to mark item as purchased. Please try again.'));
        },
      }),
    );
  });

  // Props shared by both name inputs. The const assertion keeps 'words' a literal type instead of
  // widening it to string. They are spread before the field presets, so a preset wins if both set
  // the same prop.
  const name = { autoCapitalize: 'words', control, errors: formState.errors } as const;
  return (
    <KeyboardAwareScrollView contentContainerStyle={[styles.sheet, { paddingBottom }]}>
      <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
        Already purchased in store or at another retailer? Let your host know by marking this item
        as purchased.
      </Text>
      <View style={styles.quantity}>
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            Quantity to Purchase
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
            {`${item.remainingQuantity} still needed`}
          </Text>
        </View>
        <RegistryQuantityPicker
          maxQuantity={Math.min(stillNeeded(item), MAX_QUANTITY)}
          onQuantityChange={setAmountPurchased}
          quantity={amountPurchased}
        />
      </View>
      <View style={styles.names}>
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          Your Name
        </Text>
        <InputText
          {...name}
          {...firstNameField}
          name="firstName"
          onSubmitEditing={() => setFocus('lastName')}
          returnKeyType="next"
        />
        <InputText {...name} {...lastNameField} name="lastName" returnKeyType="done" />
      </View>
      <GlobalButton
        disabled={!isNamed}
        isLoading={isPending}
        onPress={submit}
        renderIcon={buttonSpinner(isPending)}
        title="Mark as Purchased"
      />
    </KeyboardAwareScrollView>
  );
}

/**
 * Reads the store once per call instead of subscribing, because the names are only starting
 * values. Without account info, or with an undefined name, the result holds empty strings, so the
 * inputs are controlled from the start and trim() has a string to work on.
 */
function accountName() {
  const { firstName = '', lastName = '' } = selectAccountInfo(getState()) ?? {};
  return { firstName, lastName };
}

/**
 * The flexible text column takes the free width of its row, which keeps the picker at the right
 * edge.
 */
const styles = StyleSheet.create({
  sheet: { gap: Spacing.X5, paddingHorizontal: Spacing.GUTTER_TEXT },
  hint: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  texts: { flex: 1 },
  names: { gap: Spacing.X2 },
  label: { ...BodyTextStyles.medium, color: Colors.TEXT, fontWeight: '500' },
});
