/*
 * Takes a code of four digits in boxes that behave like one field: a digit moves the focus on, and
 * Backspace in an empty box moves it back. The digits are held here and leave through `onSubmit`,
 * called by the round button or the keyboard's submit key. The inputs sit in a ref, since moving
 * the focus needs no new render, while `focused` is state because it changes the style.
 */
import { useId, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Icons } from '@/ui/icons/Icons';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/**
 * Each number is a box's place in `digits` and in `boxes`, and also its key.
 */
const BOXES = [0, 1, 2, 3];
const LAST = 3;

interface CodeInputBoxesProps {
  /**
   * Set this if the screen is already open. Otherwise, the first box gets the focus when it has
   * opened.
   */
  autoFocus?: boolean;
  /**
   * May receive fewer than four digits, because the submit key works in the first three boxes at
   * any time. The receiver has to check the length.
   */
  onSubmit: (digits: string) => void;
}

/** Four boxes for one digit each, masked like a password. */
export function CodeInputBoxes({ autoFocus = false, onSubmit }: CodeInputBoxesProps) {
  const [digits, setDigits] = useState(() => BOXES.map(() => ''));
  const [focused, setFocused] = useState<number>();
  const [isMasked, setIsMasked] = useState(true);
  const boxes = useRef<(TextInput | null)[]>([]);
  const maskId = useId();
  // A box holds one digit or an empty string, so the length counts the filled boxes: "1", "", "3",
  // "" gives "13", which is incomplete.
  const code = digits.join('');
  const isComplete = code.length === BOXES.length;
  // Does nothing for a place without a box, such as -1 or 4, so callers needn't check for the
  // first or last box.
  const focus = (place: number) => boxes.current[place]?.focus();
  useFirstFocus(() => {
    if (!autoFocus) focus(0);
  });

  function change(place: number, text: string) {
    // Anything but digits is dropped: "-7" gives "7", and "a" gives an empty string, which clears
    // the box and leaves the focus where it is.
    const digit = text.replace(/\D/g, '').charAt(0);
    // Builds on the latest digits, even if two boxes change before the next render.
    setDigits((before) => before.map((held, at) => (at === place ? digit : held)));
    if (digit) focus(place + 1);
  }
  return (
    <>
      <View style={styles.row}>
        {BOXES.map((place) => (
          <TextInput
            accessibilityLabel={`Digit ${place + 1} of ${BOXES.length}`}
            autoComplete="off"
            autoFocus={autoFocus && place === 0}
            key={place}
            keyboardType="number-pad"
            maxFontSizeMultiplier={1.5}
            maxLength={place === LAST ? 1 : 2}
            onBlur={() => setFocused(undefined)}
            onChangeText={(text) => change(place, text)}
            onFocus={() => setFocused(place)}
            onKeyPress={(event) => {
              // A filled box deletes its own digit through `onChangeText`. Only an empty one hands
              // the focus back.
              if (event.nativeEvent.key !== 'Backspace' || digits[place]) return;
              // Browsers would delete the digit of the box that gets the focus.
              event.preventDefault();
              focus(place - 1);
            }}
            onSubmitEditing={() => {
              // In the last box the key follows the same rule as the button. In the others it
              // passes on an incomplete code, so that the receiver can tell the customer what is
              // lacking.
              if (place !== LAST || isComplete) onSubmit(code);
            }}
            ref={(box) => {
              // React passes null when the box unmounts, and `focus` then skips it.
              boxes.current[place] = box;
            }}
            secureTextEntry={isMasked}
            style={[styles.box, focused === place && styles.focused]}
            submitBehavior="submit"
            value={digits[place]}
          />
        ))}
        <IconButton
          id={maskId}
          label={`toggle masked fields currently ${isMasked}`}
          onPress={() => setIsMasked(!isMasked)}
        >
          {isMasked ? <Icons.EyeOff /> : <Icons.Eye />}
        </IconButton>
      </View>
      <View style={styles.submit}>
        <RoundButton disabled={!isComplete} onPress={() => onSubmit(code)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  box: {
    ...HeadingTextStyles.title2,
    flex: 1,
    minWidth: 0,
    maxWidth: 56,
    height: 56,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    textAlign: 'center',
  },
  focused: { borderColor: Colors.BRAND_PRIMARY, textDecorationLine: 'underline' },
  submit: { alignItems: 'flex-end' },
});
