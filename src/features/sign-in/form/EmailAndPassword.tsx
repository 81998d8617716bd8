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
  /** Only the password is asked for. */
  isEmailFixed?: boolean;
  besidePassword?: ReactNode;
  onSubmit: () => void;
}

/** The two fields that open an account. */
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
  // The last field keeps room for an error: half of it serves as the distance to what follows.
  fields: { gap: Spacing.X5, marginBottom: -Spacing.X3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4 },
  password: { flex: 1 },
});
