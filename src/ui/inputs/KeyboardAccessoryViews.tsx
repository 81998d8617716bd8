import { InputAccessoryView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/os';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface KeyboardAccessoryViewsProps {
  form: string;
  /** What each field's button says and does. */
  config: Record<string, { returnKeyType: string; nextCallback: () => void }>;
}

/** The `inputAccessoryViewID` of a field. */
export const makeInputAccessoryViewId = (name: string, form: string): string => `${name}_${form}`;

/** For each field, a bar on top of the keyboard with a button of its own. iOS only. */
export function KeyboardAccessoryViews({ config, form }: KeyboardAccessoryViewsProps) {
  if (!isIOS()) return null;
  return Object.entries(config).map(([name, { returnKeyType, nextCallback }]) => (
    <InputAccessoryView
      backgroundColor={Colors.GRAY_100}
      key={name}
      nativeID={makeInputAccessoryViewId(name, form)}
    >
      <View style={styles.bar}>
        <TextButton onPress={nextCallback} title={returnKeyType} />
      </View>
    </InputAccessoryView>
  ));
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', padding: Spacing.X3 },
});
