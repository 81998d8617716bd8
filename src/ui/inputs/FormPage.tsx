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

/** The `inputAccessoryViewID` of the page's fields. */
export const FORM_PAGE_KEYBOARD = 'formPage';

interface FormPageProps {
  title: string;
  /** The mark that leaves the page, in place of "Cancel". */
  backIcon?: 'back' | 'close';
  submitTitle: string;
  /** The title of the same button on the keyboard, if it differs. iOS only. */
  keyboardTitle?: string;
  submitVariant?: GlobalButtonProps['variant'];
  onSubmit: () => void;
  /** Whether there is anything to submit. */
  canSubmit?: boolean;
  /** What was submitted is on its way. */
  isPending?: boolean;
  /** Why it could not be submitted. */
  errorMessage?: string;
  /** Submits with a round button on the keyboard; the page's own is out of sight meanwhile. */
  keyboardIcon?: string;
  /** The button makes room for the keyboard. */
  hidesWhileTyping?: boolean;
  /** What scrolls. */
  ref?: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** A page that is one form: leaving forgets it, and the button that submits it is always in sight. */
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
  hidesWhileTyping = keyboardIcon !== undefined,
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
          isHidden={hidesWhileTyping && isTyping}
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

/** The sections of the form are white. */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
