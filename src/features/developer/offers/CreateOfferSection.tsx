/*
 * Turns a comma-separated text into a list of offer keys and hands it to the parent, which does
 * the creating. The text lives here, while the loading flag comes from the parent and disables the
 * button.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

const PLACEHOLDER = 'Enter offer key(s) to create - comma separated';

/**
 * Blank parts are dropped, duplicates are kept: " a, ,b,a" gives "a", "b" and "a".
 */
const keysIn = (text: string) =>
  text
    .split(',')
    .map((key) => key.trim())
    .filter(Boolean);

interface CreateOfferSectionProps {
  isLoading: boolean;
  onCreateOffer: (keys: string[]) => void;
}

export function CreateOfferSection({ isLoading, onCreateOffer }: CreateOfferSectionProps) {
  const [text, setText] = useState('');
  function create() {
    const keys = keysIn(text);
    // The button only checks that the text isn't blank, so a lone "," gets this far and yields no
    // keys. The text then stays in the field.
    if (keys.length === 0) return;
    onCreateOffer(keys);
    // Cleared as soon as the keys are handed over, without waiting for the outcome.
    setText('');
  }
  return (
    <>
      <View style={styles.field}>
        <TextInput
          accessibilityLabel="Offer keys"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={setText}
          placeholder={PLACEHOLDER}
          placeholderTextColor={Colors.GRAY_500}
          style={[styles.text, text !== '' && styles.besideClear]}
          value={text}
        />
        {text !== '' && (
          <IconButton label="Clear" onPress={() => setText('')} style={styles.clear}>
            <Icons.Close color={Colors.GRAY_500} size={20} />
          </IconButton>
        )}
      </View>
      <GlobalButton
        disabled={isLoading || text.trim() === ''}
        onPress={create}
        title="Create Offer"
      />
    </>
  );
}

/**
 * `besideClear` reserves room for the clear button, which is positioned absolutely and would
 * otherwise cover the end of a long text.
 */
const styles = StyleSheet.create({
  field: { justifyContent: 'center', marginBottom: Spacing.X3 },
  text: {
    padding: Spacing.X3,
    borderWidth: 1,
    borderColor: Colors.GRAY_500,
    borderRadius: 8,
    color: Colors.GRAY_900,
    fontSize: 16,
  },
  besideClear: { paddingRight: 40 },
  clear: { position: 'absolute', right: Spacing.X2 },
});
