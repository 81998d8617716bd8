/*
 * Shows a sign-up form for a product that can't be bought yet, filled in with the customer's
 * details where they are known. A submission that passes the field rules goes to the server. After
 * a success the SKU is remembered in the store, which changes the text above the fields, and the
 * form is emptied. After a failure the entries stay, so that the shopper can try again.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import {
  selectIsPendingSubmitNotificationForm,
  selectIsStoreEvent,
} from '@/features/products/details/selectors';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { submitInStockNotificationForm } from '@/features/products/record/operations';
import { selectStoreId } from '@/features/stores/selectors';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Hr } from '@/ui/headers/Hr';
import { InputCheckbox } from '@/ui/inputs/InputCheckbox';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import {
  ProductDetailsSignUpFormDetails,
  type SignUpValues,
} from './ProductDetailsSignUpFormDetails';
import { addSignedUpSku, selectIsSkuSignedUp } from './slice';

/**
 * The product's own ID isn't among the props. It comes from the context.
 */
interface ProductDetailsSignUpFormProps {
  /** The SKU of the variant that isn't available. */
  productId: string;
  isComingSoon?: boolean;
}

/**
 * The values after a successful sign-up. The consent box returns to ticked, as in a new form.
 */
const EMPTY: SignUpValues = { firstName: '', lastName: '', emailAddress: '', optIn: true };

/** Offers an email when a variant becomes available. The page must scroll to the focused field. */
export function ProductDetailsSignUpForm(props: ProductDetailsSignUpFormProps) {
  // Uses the product ID from the context, because the productId prop holds a SKU. Store events get
  // no form at all.
  const isEvent = useProductIdSelector(selectIsStoreEvent);
  const { emailAddress } = useAppSelector(selectUserPayloadInfo);
  // A new key resets the form, so that another shopper doesn't see a customer's details.
  return !isEvent && <SignUpForm {...props} key={emailAddress} />;
}

/**
 * Kept apart from the exported component so that a change of key mounts it anew, along with its
 * form state.
 */
function SignUpForm({ productId, isComingSoon = false }: ProductDetailsSignUpFormProps) {
  const dispatch = useAppDispatch();
  // Changes only the text. The fields and the button remain, so another address can be entered.
  const isSignedUp = useParametricSelector(selectIsSkuSignedUp, productId);
  const isPending = useAppSelector(selectIsPendingSubmitNotificationForm);
  const customer = useAppSelector(selectUserPayloadInfo);
  // An empty store ID becomes undefined, so that the request doesn't name a store that was never
  // selected.
  const location = useAppSelector(selectStoreId) || undefined;
  // useForm takes the default values when the form is mounted, and later changes to the customer
  // don't reach the fields by themselves. That is why the outer component depends on the key.
  const { control, formState, handleSubmit, reset, setFocus } = useForm<SignUpValues>({
    defaultValues: {
      firstName: customer.firstName ?? '',
      lastName: customer.lastName ?? '',
      emailAddress: customer.emailAddress ?? '',
      optIn: true,
    },
  });

  // Passed to the text fields and to the checkbox, so that they all register with the same form
  // and show its errors.
  const field = { control, errors: formState.errors };
  // Shared by the button and the return key of the last field. handleSubmit calls the function
  // only if every rule passes. Otherwise it fills in the errors and nothing is sent.
  const signUp = handleSubmit((values) => {
    // Closes the keyboard, which could otherwise cover the toast with the result.
    Keyboard.dismiss();
    dispatch(
      submitInStockNotificationForm({
        payload: {
          ...values,
          firstName: values.firstName.trim(),
          lastName: values.lastName.trim(),
          productId,
          location,
        },
        // The SKU is stored only once the server has accepted the request, so a refused sign-up
        // never shows the text for shoppers who have already signed up.
        onSuccess() {
          dispatch(addSignedUpSku(productId));
          dispatch(
            successToast(
              'Thank you for signing up! We will notify you via email when this product becomes available',
            ),
          );
          // Passing values to reset also makes them the new defaults, so the customer's details
          // don't come back with a later reset.
          reset(EMPTY);
        },
        // Prefers the server's own message and falls back to a general one if it is missing or
        // empty.
        onError: (message) => dispatch(failureToast(message || UIMessages.GENERIC_ERROR)),
      }),
    );
  });

  return (
    <View>
      <ProductDetailsDivider />
      <View style={styles.form}>
        <Heading style={styles.title}>Product In-Stock Notification</Heading>
        <Hr marginVertical={10} />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {isSignedUp ? (
            'You have already signed up for this product, we will notify you when it is available!'
          ) : (
            <>
              {'This product is '}
              {isComingSoon ? (
                <Text style={styles.soon}>Coming Soon!</Text>
              ) : (
                <Text style={styles.gone}>currently out of stock.</Text>
              )}
              {' Sign up to be notified when it is available!'}
            </>
          )}
        </Text>
        <ProductDetailsSignUpFormDetails {...field} onSubmit={signUp} setFocus={setFocus} />
        <View style={styles.optIn}>
          <InputCheckbox
            {...field}
            label="Yes, I would like to receive emails about promotions, new products & events."
            name="optIn"
          />
        </View>
      </View>
      <View style={styles.button}>
        <GlobalButton
          isLoading={isPending}
          onPress={signUp}
          renderIcon={buttonSpinner(isPending)}
          title="Sign Up"
        />
      </View>
    </View>
  );
}

/**
 * The form and the button have separate margins, since they are siblings below the divider.
 */
const styles = StyleSheet.create({
  form: { marginHorizontal: Spacing.GUTTER, marginTop: Spacing.X5 },
  title: { ...HeadingTextStyles.title2, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, lineHeight: 20, color: Colors.GRAY_900 },
  soon: { color: Colors.GREEN, fontWeight: '600' },
  gone: { color: Colors.BLACK, fontWeight: '600' },
  optIn: { padding: 10, borderWidth: 1, borderColor: Colors.GRAY_100 },
  button: { padding: Spacing.GUTTER, paddingVertical: Spacing.X5 },
});
