import type { ReactNode, RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { KeyboardAccessoryViewButton } from './KeyboardAccessoryViewButton';
import { KeyboardAccessoryViewRoundButton } from './KeyboardAccessoryViewRoundButton';
import { useKeyboardStatus } from './useKeyboardStatus';

/** Fields with this `inputAccessoryViewID` show the submit button on the keyboard. iOS only. */
export const FORM_PAGE_KEYBOARD = 'formPage';

interface FormPageProps {
  title: string;
  /** Replaces "Cancel". */
  backIcon?: 'back' | 'close';
  submitTitle: string;
  /** The title of the submit button on the keyboard, if it differs. iOS only. */
  keyboardTitle?: string;
  submitVariant?: GlobalButtonProps['variant'];
  onSubmit: () => void;
  /** Whether there is anything to submit. */
  canSubmit?: boolean;
  /** Whether the form is being submitted. */
  isPending?: boolean;
  /** Why submitting has failed. */
  errorMessage?: string;
  /** Puts a round submit button on the keyboard. The page's own button is hidden meanwhile. */
  keyboardIcon?: string;
  /** Hides the submit button while the keyboard is open. */
  hidesWhileTyping?: boolean;
  /** The scroll view around the fields. */
  ref?: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** A page with a single form. Leaving it discards the form. The submit button is always visible. */
export function FormPage({
  title,
  backIcon,
  submitTitle,
  keyboardTitle = submitTitle,
  submitVariant,
  onSubmit,
  canSubmit = true,
  isPending = false,
  errorMessage,
  keyboardIcon,
  hidesWhileTyping,
  ref,
  children,
}: FormPageProps) {
  const isTyping = useKeyboardStatus();
  const button = { disabled: isPending || !canSubmit, onPress: onSubmit, title: submitTitle };
  return (
    <View style={styles.page}>
      <PageHeader
        backIconVariant={backIcon}
        backText={backIcon ? undefined : 'Cancel'}
        title={title}
      />
      <ErrorBox message={errorMessage} />
      <KeyboardAwareScrollView ref={ref}>{children}</KeyboardAwareScrollView>
      <BottomBar>
        <GlobalButton
          {...button}
          isHidden={(hidesWhileTyping ?? keyboardIcon !== undefined) && isTyping}
          renderIcon={buttonSpinner(isPending)}
          variant={submitVariant}
        />
      </BottomBar>
      {keyboardIcon ? (
        <KeyboardAccessoryViewRoundButton
          disabled={button.disabled}
          iconName={keyboardIcon}
          inputAccessoryViewId={FORM_PAGE_KEYBOARD}
          onPress={onSubmit}
        />
      ) : (
        <KeyboardAccessoryViewButton
          {...button}
          inputAccessoryViewId={FORM_PAGE_KEYBOARD}
          title={keyboardTitle}
          variant="secondary"
        />
      )}
    </View>
  );
}

/** Makes the white sections of the form stand out. */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
