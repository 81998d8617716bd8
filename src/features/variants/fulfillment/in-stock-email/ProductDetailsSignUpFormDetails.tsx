/*
 * Lays out the two name fields and the email field, each with its own rules, on top of form state
 * that the parent owns. The parent passes in the control, the errors and the submit function, so
 * nothing is stored here.
 */
import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ValidationRegex } from '@/core/constants/validation';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { filled, lettersOnly } from '@/ui/inputs/textRules';
import { Spacing } from '@/ui/theme/spacing';

/**
 * The keys must match the name of each input, because react-hook-form uses the names to register
 * values and to move the focus.
 */
export interface SignUpValues {
  firstName: string;
  lastName: string;
  emailAddress: string;
  optIn: boolean;
}

interface ProductDetailsSignUpFormDetailsProps {
  control: Control<SignUpValues>;
  errors: FieldErrors<SignUpValues>;
  setFocus: UseFormSetFocus<SignUpValues>;
  onSubmit: () => void;
}

/**
 * Created once and used by both name fields. It runs after the check for an empty field, so an
 * empty name is reported as required rather than as having wrong characters.
 */
const letters = lettersOnly('Alphabetic characters only');

/**
 * The fields of the form. The return key moves to the next field, and the last one sends the form.
 */
export function ProductDetailsSignUpFormDetails({
  setFocus,
  onSubmit,
  ...field
}: ProductDetailsSignUpFormDetailsProps) {
  // The remaining props, control and errors, are spread into each input.
  return (
    <View style={styles.fields}>
      <InputText
        {...field}
        {...firstNameField}
        name="firstName"
        onSubmitEditing={() => setFocus('lastName')}
        returnKeyType="next"
        rules={{ validate: { filled: filled('First Name is required'), letters } }}
      />
      <InputText
        {...field}
        {...lastNameField}
        name="lastName"
        onSubmitEditing={() => setFocus('emailAddress')}
        returnKeyType="next"
        rules={{ validate: { filled: filled('Last Name is required'), letters } }}
      />
      <InputEmail
        {...field}
        name="emailAddress"
        onSubmitEditing={onSubmit}
        returnKeyType="done"
        rules={{
          required: 'Email Address is required',
          pattern: { value: ValidationRegex.emailMatch, message: 'Must be valid email address' },
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacing.X3, marginVertical: Spacing.X3 } });
