import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Tooltip } from '@/ui/controls/Tooltip';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import type { NameOnCard } from './form';
import { LinkStepPage } from './LinkStepPage';

interface EnterFullNameCarouselViewProps {
  name?: NameOnCard;
  handleOnSubmit: (name: NameOnCard) => void;
}

const EMPTY_NAME: NameOnCard = { first: '', middleInitial: '', last: '' };

export function EnterFullNameCarouselView({
  name = EMPTY_NAME,
  handleOnSubmit,
}: EnterFullNameCarouselViewProps) {
  const { control, formState, handleSubmit, setFocus } = useForm({ defaultValues: name });
  const submit = handleSubmit(({ first, middleInitial, last }) =>
    handleOnSubmit({
      first: first.trim(),
      middleInitial: middleInitial.trim(),
      last: last.trim(),
    }),
  );
  const entry = { control, errors: formState.errors };
  return (
    <LinkStepPage
      subtitle="Only enter what appears on your card."
      title={'Enter the name on\nyour card'}
    >
      <InputText
        {...entry}
        {...firstNameField}
        autoFocus
        name="first"
        onSubmitEditing={() => setFocus('middleInitial')}
        returnKeyType="next"
      />
      <View style={styles.initial}>
        <View style={LayoutStyles.fill}>
          <InputText
            {...entry}
            maxLength={1}
            name="middleInitial"
            onSubmitEditing={() => setFocus('last')}
            placeholderLabel="Middle Initial"
            returnKeyType="next"
          />
        </View>
        <Tooltip
          color={Colors.BRAND_PRIMARY}
          icon="info"
          text="Only include this if your card displays middle initial."
        />
      </View>
      <InputText
        {...entry}
        {...lastNameField}
        name="last"
        onSubmitEditing={submit}
        returnKeyType="done"
      />
      <View style={styles.submit}>
        <RoundButton onPress={submit} />
      </View>
    </LinkStepPage>
  );
}

const styles = StyleSheet.create({
  initial: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  submit: { alignItems: 'flex-end' },
});
