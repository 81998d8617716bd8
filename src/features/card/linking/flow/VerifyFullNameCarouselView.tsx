import { StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { dismissMiddleInitialReminderEvent } from '../events';
import type { NameOnCard } from './form';
import { LinkStepPage } from './LinkStepPage';

interface VerifyFullNameCarouselViewProps {
  enteredName: NameOnCard;
  isInitialChecked?: boolean;
  onCheckInitial: () => void;
  onPressContinue: () => void;
  onPressEdit: () => void;
}

export function VerifyFullNameCarouselView({
  enteredName: { first, middleInitial, last },
  isInitialChecked = false,
  onCheckInitial,
  onPressContinue,
  onPressEdit,
}: VerifyFullNameCarouselViewProps) {
  return (
    <LinkStepPage
      footer={
        <>
          <GlobalButton onPress={onPressContinue} title="Yes, this is correct" />
          <GlobalButton
            onPress={onPressEdit}
            renderIcon={(color) => <Icons.Edit color={color} size={24} />}
            title="Edit Name"
            variant="tertiary"
          />
        </>
      }
      subtitle={'Please reference your physical card and\nconfirm this matches exactly.'}
      title="To verify, is this exactly how your name appears on the card?"
    >
      <Text maxFontSizeMultiplier={1.5} style={styles.name}>
        {[first, middleInitial, last].filter(Boolean).join(' ')}
      </Text>
      {middleInitial !== '' && !isInitialChecked && (
        <MiddleInitialReminderBox onPress={onCheckInitial} />
      )}
    </LinkStepPage>
  );
}

const MiddleInitialReminderBox = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.reminder}>
    <Text maxFontSizeMultiplier={1.5} style={styles.reminderText}>
      If your middle initial does not appear on your card, please remove.
    </Text>
    <TextButton
      onPress={() => {
        dismissMiddleInitialReminderEvent();
        onPress();
      }}
      title="OK"
    />
  </View>
);

const styles = StyleSheet.create({
  name: { ...HeadingTextStyles.title1, color: Colors.BRAND_PRIMARY },
  reminder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.X4,
    borderRadius: 4,
    backgroundColor: Colors.GRAY_100,
  },
  reminderText: { ...BodyTextStyles.small, flex: 1 },
});
