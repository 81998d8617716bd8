import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputText } from '@/ui/inputs/InputText';
import { addMediaToReview, type ReviewMedium } from '../../slice';

interface MediumFormProps {
  /** Returns the photo or video with the given caption. */
  withCaption: (caption: string) => ReviewMedium;
  /** The label of the button to choose another one. */
  otherTitle: string;
  onPressOther: () => void;
  /** Whether the shopper is choosing another one. */
  isPicking?: boolean;
  /** The preview. */
  children: ReactNode;
}

/** Shows a photo or video, and adds it to the review with a caption. */
export function MediumForm({
  withCaption,
  otherTitle,
  onPressOther,
  isPicking,
  children,
}: MediumFormProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { control, formState, handleSubmit } = useForm({ defaultValues: { caption: '' } });
  const add = handleSubmit(({ caption }) => {
    dispatch(addMediaToReview(withCaption(caption)));
    navigation.goBack();
  });
  return (
    <>
      {children}
      <InputText
        control={control}
        errors={formState.errors}
        maxLength={100}
        name="caption"
        placeholderLabel="Add a Caption"
        placeholderLabelDetails={UIMessages.OPTIONAL}
        returnKeyType="done"
        showCharacterCount
      />
      <GlobalButton isLoading={isPicking} onPress={add} title="Looks Good" />
      <GlobalButton
        isLoading={isPicking}
        onPress={onPressOther}
        title={otherTitle}
        variant="tertiary"
      />
    </>
  );
}
