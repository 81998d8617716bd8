/*
 * Asks for a video link and passes it to `onSubmit` once it meets the rules of the field. The
 * button and the keyboard's return key share one submit function, so neither can skip the check.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { ValidationRegex } from '@/core/constants/validation';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputText } from '@/ui/inputs/InputText';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

export function VideoLinkInput({ onSubmit }: { onSubmit: (videoLink: string) => void }) {
  // The parent removes this form while it shows the preview, so the field starts empty again when
  // the shopper asks for a different video.
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: { videoLink: '' },
  });
  useFirstFocus(() => setFocus('videoLink'));
  // `handleSubmit` calls back only with a valid link; otherwise the messages appear through
  // `formState.errors`. The link is never empty, which matters because the parent takes an empty
  // link as none.
  const submit = handleSubmit(({ videoLink }) => onSubmit(videoLink));
  return (
    <>
      <InputText
        autoCapitalize="none"
        autoCorrect={false}
        control={control}
        errors={formState.errors}
        keyboardType="url"
        name="videoLink"
        onSubmitEditing={submit}
        placeholderLabel="YouTube Link"
        returnKeyType="done"
        rules={{
          required: 'Link is Required',
          pattern: { value: ValidationRegex.youTubeLink, message: 'Invalid YouTube Link' },
        }}
      />
      <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
        Your video must be set to public
      </Text>
      <GlobalButton onPress={submit} title="Add Video" />
    </>
  );
}

const styles = StyleSheet.create({ hint: { ...BodyTextStyles.small, color: Colors.GRAY_500 } });
