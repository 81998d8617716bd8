import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { DepositType } from '../models';

const CHOICES: { type: DepositType; label: string }[] = [
  { type: 'CHECKING', label: 'Checking' },
  { type: 'SAVINGS', label: 'Savings' },
];

interface AccountTypeProps {
  chosen?: DepositType;
  onChoose: (type: DepositType) => void;
}

export const AccountType = ({ chosen, onChoose }: AccountTypeProps) => (
  <View accessibilityLabel="Account Type" accessibilityRole="radiogroup" style={styles.group}>
    <Heading style={styles.title}>Account Type</Heading>
    <View style={styles.choices}>
      {CHOICES.map(({ type, label }) => (
        <Pressable
          accessible={false}
          tabIndex={-1}
          key={type}
          onPress={() => onChoose(type)}
          style={styles.choice}
        >
          <RadioButton
            isDisabled={type === chosen}
            isSelected={type === chosen}
            label={label}
            onPress={() => onChoose(type)}
          />
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  group: { gap: Spacing.X2, marginBottom: Spacing.X4 },
  title: { ...BodyTextStyles.medium, fontWeight: '500' },
  choices: { flexDirection: 'row', gap: Spacing.X8 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingVertical: Spacing.X2,
  },
  label: BodyTextStyles.medium,
});
