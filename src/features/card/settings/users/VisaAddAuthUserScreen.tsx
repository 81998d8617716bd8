/*
 * Shows the form for a further authorized user of one card and sends the request. A table
 * describes the text inputs, and the screen turns it into fields that are linked through the
 * "next" key of the keyboard. The button and the last field share one submit function, which does
 * nothing until the agreement is ticked and no request is running. react-hook-form then checks the
 * rules: valid input goes on to the request, anything else scrolls the page back to the top.
 */
import { type ComponentProps, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { ValidationRegex } from '@/core/constants/validation';
import { failureToast } from '@/core/messages/toasts';
import type { VisaSupportStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Hr } from '@/ui/headers/Hr';
import { PageHeader } from '@/ui/headers/PageHeader';
import { InputCheckbox } from '@/ui/inputs/InputCheckbox';
import { InputText } from '@/ui/inputs/InputText';
import { filled, lettersOnly } from '@/ui/inputs/textRules';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useClose } from '@/ui/screens/useClose';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useParams } from '@/ui/screens/useParams';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { addAuthorizedUser } from '../../accounts/operations';
import { selectIsPendingCardAuthUsers } from '../../accounts/selectors';
import { visaAddAuthUserEvent } from '../events';
import { dashFormatDateOfBirth } from './dashFormatDateOfBirth';

/**
 * Starting values of the form, and the source of its types: `name` and `next` accept just these
 * keys, so a new input needs an entry here first. `agreement` has no row in `FIELDS`, as it is
 * drawn as a checkbox below them.
 */
const EMPTY = {
  firstName: '',
  middleName: '',
  lastName: '',
  suffix: '',
  dateOfBirth: '',
  agreement: false,
};

const AGREEMENT =
  'I understand that by submitting this request I am taking full responsibility for all transactions made by the person listed above. I agree to pay for all purchases, cash advances, convenience checks, all finance charges, and all associated fees incurred by this person.';

const letters = lettersOnly(
  "Name must not include numbers or special characters (', $, spaces, etc)",
);

interface Field extends Pick<ComponentProps<typeof InputText>, 'keyboardType' | 'maxLength'> {
  name: keyof typeof EMPTY;
  /** The field that "next" on the keyboard leads to. The last field submits the form. */
  next?: keyof typeof EMPTY;
  placeholderLabel: string;
  placeholderLabelDetails?: string;
  /**
   * Taken from `InputText` as typed for this form's values, so the rules are checked against this
   * form and not against a general one.
   */
  rules: ComponentProps<typeof InputText<typeof EMPTY>>['rules'];
}

/**
 * The order here is the order on the page, and `next` has to follow it by hand: first name, middle
 * name, last name, suffix, date of birth. The length limit of 10 for the date is exactly that of
 * "09/21/1986".
 */
const FIELDS: Field[] = [
  {
    name: 'firstName',
    next: 'middleName',
    placeholderLabel: 'First Name',
    maxLength: 12,
    rules: { validate: { filled: filled('First Name is required'), letters } },
  },
  {
    name: 'middleName',
    next: 'lastName',
    placeholderLabel: 'Middle Name',
    placeholderLabelDetails: UIMessages.OPTIONAL,
    maxLength: 11,
    rules: { validate: letters },
  },
  {
    name: 'lastName',
    next: 'suffix',
    placeholderLabel: 'Last Name',
    maxLength: 25,
    rules: { validate: { filled: filled('Last Name is required'), letters } },
  },
  {
    name: 'suffix',
    next: 'dateOfBirth',
    placeholderLabel: 'Suffix',
    placeholderLabelDetails: UIMessages.OPTIONAL,
    maxLength: 4,
    rules: { validate: letters },
  },
  {
    name: 'dateOfBirth',
    placeholderLabel: 'Date of Birth',
    placeholderLabelDetails: 'mm/dd/yyyy',
    maxLength: 10,
    keyboardType: 'numbers-and-punctuation',
    rules: {
      required: 'Date of Birth is required',
      pattern: {
        value: ValidationRegex.dateOfBirth,
        message: 'Invalid Date (must include slashes and leading zeros)',
      },
    },
  },
];

/**
 * Adds this route to the app's shared parameter types, so that the `cardId` read in the screen has
 * a type.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [VisaSupportStackScreens.ADD_AUTH_USER]: { cardId: string };
  }
}

/** Asks the bank for an additional card for another person. */
export function VisaAddAuthUserScreen() {
  const { cardId } = useParams<typeof VisaSupportStackScreens.ADD_AUTH_USER>();
  const dispatch = useAppDispatch();
  const close = useClose();
  const page = useRef<ScrollView>(null);
  const isPending = useParametricSelector(selectIsPendingCardAuthUsers, cardId);
  const { control, formState, handleSubmit, setFocus } = useForm({ defaultValues: EMPTY });
  useFirstFocus(() => setFocus('firstName'));
  // Watching the checkbox renders the screen again when it is ticked, which is what enables the
  // button.
  const canSubmit = useWatch({ control, name: 'agreement' }) && !isPending;

  // Runs after the rules have passed. The date conversion cuts at fixed positions and checks
  // nothing itself: "09/21/1986" becomes "1986-09-21", but "9/1/1986" would become "86-9/-/1", so
  // the pattern in `FIELDS` must keep refusing dates without leading zeros.
  const add = ({ firstName, lastName, dateOfBirth }: typeof EMPTY) =>
    dispatch(
      addAuthorizedUser({
        payload: {
          cardId,
          authorizedUser: {
            firstName: firstName.trim(),
            lastName: lastName.trim(),
            dateOfBirth: dashFormatDateOfBirth(dateOfBirth),
          },
        },
        // The page closes after success alone. After an error it stays open with what was typed,
        // so the customer can send it again.
        onSuccess() {
          visaAddAuthUserEvent();
          close();
        },
        onError: () =>
          dispatch(failureToast('Error adding user to account. Please try again later')),
      }),
    );
  const showFirstField = () => page.current?.scrollTo({ y: 0, animated: true });
  // The condition is repeated here because "done" on the keyboard calls this too, and a disabled
  // button does not stop that.
  const submit = () => canSubmit && handleSubmit(add, showFirstField)();
  return (
    <>
      <PageHeader title="Add Authorized User" />
      <KeyboardAwareScrollView ref={page}>
        <View style={styles.form}>
          <Heading style={styles.title}>Add a New Authorized User</Heading>
          <Hr />
          <View>
            {FIELDS.map(({ name, next, ...field }) => (
              <InputText
                {...field}
                control={control}
                errors={formState.errors}
                key={name}
                name={name}
                onSubmitEditing={next ? () => setFocus(next) : submit}
                returnKeyType={next ? 'next' : 'done'}
              />
            ))}
          </View>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            The card will be sent to the address associated with your account.
          </Text>
          <InputCheckbox
            control={control}
            errors={formState.errors}
            label={AGREEMENT}
            name="agreement"
          />
          <GlobalButton
            disabled={!canSubmit}
            onPress={submit}
            renderIcon={buttonSpinner(isPending)}
            title="Add Authorized User"
          />
        </View>
      </KeyboardAwareScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacing.X3, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  title: HeadingTextStyles.title3,
  text: BodyTextStyles.small,
});
