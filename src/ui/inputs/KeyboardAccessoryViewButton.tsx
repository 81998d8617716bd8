import { InputAccessoryView } from 'react-native';
import { isIOS } from '@/platform/os';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';

interface KeyboardAccessoryViewButtonProps
  extends Pick<GlobalButtonProps, 'disabled' | 'onPress' | 'renderIcon' | 'title' | 'variant'> {
  /** The `inputAccessoryViewID` of the text inputs that show this button. */
  inputAccessoryViewId: string;
}

/** A form's button on top of the keyboard. iOS only. */
export function KeyboardAccessoryViewButton({
  inputAccessoryViewId,
  title = 'Done',
  ...button
}: KeyboardAccessoryViewButtonProps) {
  if (!isIOS()) return null;
  return (
    <InputAccessoryView nativeID={inputAccessoryViewId}>
      <GlobalButton {...button} borderRadius={0} title={title} />
    </InputAccessoryView>
  );
}
