import type { FieldError } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';

interface InputBottomLineProps {
  isFocused: boolean;
  errors?: FieldError;
}

/** A thin line, or a thick one on focus. Both always take up space, so that the page doesn't jump. */
export function InputBottomLine({ isFocused, errors }: InputBottomLineProps) {
  return (
    <>
      <View
        style={[
          styles.thin,
          { opacity: isFocused ? 0 : 1 },
          errors && { borderBottomColor: Colors.BRAND_PRIMARY },
        ]}
      />
      <View
        style={[
          styles.thick,
          { opacity: isFocused ? 1 : 0 },
          errors && { borderBottomColor: Colors.BRAND_PRIMARY },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  thin: { borderBottomWidth: 1, borderBottomColor: Colors.NEUTRAL_DARK },
  thick: { borderBottomWidth: 2, borderBottomColor: Colors.BLACK },
});
