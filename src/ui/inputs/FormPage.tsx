import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { KeyboardAccessoryViewButton } from './KeyboardAccessoryViewButton';

/** The `inputAccessoryViewID` of the page's fields. */
export const FORM_PAGE_KEYBOARD = 'formPage';

interface FormPageProps {
  title: string;
  submitTitle: string;
  onSubmit: () => void;
  /** What was submitted is on its way. */
  isPending?: boolean;
  children: ReactNode;
}

/** A page that is one form: "Cancel" forgets it, and the button that submits it is always in sight. */
export function FormPage({
  title,
  submitTitle,
  onSubmit,
  isPending = false,
  children,
}: FormPageProps) {
  const button = { disabled: isPending, onPress: onSubmit, title: submitTitle };
  return (
    <View style={styles.page}>
      <GlobalHeader backText="Cancel" textAlign="center" title={title} titleStyle="secondary" />
      <KeyboardAwareScrollView>{children}</KeyboardAwareScrollView>
      <BottomBar>
        <GlobalButton {...button} renderIcon={buttonSpinner(isPending)} />
      </BottomBar>
      <KeyboardAccessoryViewButton
        {...button}
        inputAccessoryViewId={FORM_PAGE_KEYBOARD}
        variant="secondary"
      />
    </View>
  );
}

/** The sections of the form are white. */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
