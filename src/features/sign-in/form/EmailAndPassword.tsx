import type { ReactNode } from 'react';
import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { Spacing } from '@/ui/theme/spacing';

export interface SignInValues {
  email: string;
  password: string;
}

interface EmailAndPasswordProps {
  control: Control<SignInValues>;
  errors: FieldErrors<SignInValues>;
  setFocus: UseFormSetFocus<SignInValues>;
  /** The email address can't be changed, only the password is entered. */
  isEmailFixed?: boolean;
  besidePassword?: ReactNode;
  onSubmit: () => void;
}

export function EmailAndPassword({
  control,
  errors,
  setFocus,
  isEmailFixed = false,
  besidePassword,
  onSubmit,
}: EmailAndPasswordProps) {
  const field = { control, errors };
  return (
    <View style={styles.fields}>
      <InputEmail
        {...field}
        editable={!isEmailFixed}
        onSubmitEditing={() => setFocus('password')}
        returnKeyType="next"
        textContentType="username"
      />
      <View style={styles.line}>
        <View style={styles.password}>
          <InputPassword
            {...field}
            onSubmitEditing={onSubmit}
            returnKeyType="done"
            showHint={false}
            textContentType="password"
          />
        </View>
        {besidePassword}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Half of the space that the last field reserves for its error message also serves as the gap
  // below it.
  fields: { gap: Spacing.X5, marginBottom: -Spacing.X3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4 },
  password: { flex: 1 },
});
