/*
 * Renders a search input whose text belongs to the parent: `value` comes in, and edits go out
 * through `onChange`. The bar itself remembers only whether the input has the focus, which sets
 * the color of the search icon. The clear button appears while there is text, and pressing it asks
 * the parent to empty the value.
 */
import { useRef, useState } from 'react';
import {
  StyleSheet,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  View,
} from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY, FONT_SIZE } from '@/ui/theme/type';

interface SearchBarProps extends Pick<TextInputProps, 'autoFocus' | 'onSubmitEditing' | 'value'> {
  /**
   * Space to the right of the clear button.
   */
  closeIconMarginRight?: number;
  /**
   * Gets the whole change event, so the new text is in `event.nativeEvent.text`.
   */
  onChange: (event: TextInputChangeEvent) => void;
  /**
   * Must reset `value`, because the bar doesn't clear the text on its own.
   */
  onPressClearSearch: () => void;
  placeholder?: string;
}

/** A text input with a search icon and a button that clears it. */
export function SearchBar({
  autoFocus = true,
  closeIconMarginRight = 0,
  onChange,
  onPressClearSearch,
  onSubmitEditing,
  placeholder = 'search for anything',
  value,
}: SearchBarProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Puts the focus back in the input, so the shopper can type a new search at once. The button
  // itself goes away when the value becomes empty.
  const clear = () => {
    onPressClearSearch();
    input.current?.focus();
  };

  // `Boolean(value)` turns an empty string into false; the string itself would become a child of
  // the View, and React Native allows text only inside Text.
  return (
    <View style={styles.bar}>
      <Icons.Search color={isFocused ? Colors.GRAY_700 : Colors.GRAY_500} size={20} />
      <TextInput
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        autoFocus={autoFocus}
        maxFontSizeMultiplier={1.5}
        maxLength={50}
        onBlur={() => setIsFocused(false)}
        onChange={onChange}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={onSubmitEditing}
        placeholder={placeholder}
        placeholderTextColor={Colors.NEUTRAL_DARK}
        ref={input}
        returnKeyType="search"
        role="searchbox"
        spellCheck={false}
        style={styles.input}
        value={value}
      />
      {Boolean(value) && (
        <IconButton
          label="Clear search"
          onPress={clear}
          style={{ marginRight: closeIconMarginRight }}
        >
          <Icons.CircleClose color={Colors.GRAY_500} size={20} />
        </IconButton>
      )}
    </View>
  );
}

/**
 * The radius is half of the minimum height, 44 / 2 = 22, which makes the ends of the bar round.
 * `alignSelf` stretches the input over the height of the bar, so a tap above or below the text
 * also reaches it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: Colors.GRAY_50,
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.MD,
    // No outline in browsers: the bar already is a frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
