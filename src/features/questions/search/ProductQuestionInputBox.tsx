/*
 * Draws the search field and its icon. It holds no text itself: each change goes to the parent,
 * which has to pass the new text back for the field to show it.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ProductQuestionInputBoxProps {
  text: string;
  onChangeText: (text: string) => void;
}

/**
 * `maxLength` also limits the search text to 50 characters, as the field is where it is entered.
 */
export const ProductQuestionInputBox = ({ text, onChangeText }: ProductQuestionInputBoxProps) => (
  <View style={styles.box}>
    <TextInput
      accessibilityLabel="Search or create new question"
      hitSlop={hitSlop(20)}
      maxFontSizeMultiplier={1.5}
      maxLength={50}
      onChangeText={onChangeText}
      placeholder="Search or create new question"
      placeholderTextColor={Colors.GRAY_700}
      role="searchbox"
      style={styles.text}
      value={text}
    />
    <Icons.Search color={Colors.GRAY_700} />
  </View>
);

/**
 * `minWidth: 0` lets the field shrink below a browser's default input width, so the icon keeps its
 * place on narrow screens.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_700,
    backgroundColor: Colors.WHITE,
  },
  text: {
    ...BodyTextStyles.medium,
    flex: 1,
    minWidth: 0,
    minHeight: Spacing.X14,
    color: Colors.TEXT,
    // The field has its own underline, so hide the browser's outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
