import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ValidationRegex } from '@/core/constants/validation';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { Spacing } from '@/ui/theme/spacing';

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

const lettersOnly = {
  value: ValidationRegex.alphabeticOnly,
  message: 'Alphabetic characters only',
};

/**
 * The fields of the form. The return key moves to the next field, and the last one sends the form.
 */
export function ProductDetailsSignUpFormDetails({
  setFocus,
  onSubmit,
  ...field
}: ProductDetailsSignUpFormDetailsProps) {
  return (
    <View style={styles.fields}>
      <InputText
        {...field}
        {...firstNameField}
        name="firstName"
        onSubmitEditing={() => setFocus('lastName')}
        returnKeyType="next"
        rules={{ required: 'First Name is required', pattern: lettersOnly }}
      />
      <InputText
        {...field}
        {...lastNameField}
        name="lastName"
        onSubmitEditing={() => setFocus('emailAddress')}
        returnKeyType="next"
        rules={{ required: 'Last Name is required', pattern: lettersOnly }}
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
