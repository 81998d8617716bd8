/*
 * Shows a one-field form that renames a list if the route carries a `savedListId`, and otherwise
 * creates one. Submitting validates the name, dispatches the matching operation, waits for it to
 * end and goes back only if it was fulfilled, so a failure leaves the typed name on the screen. A
 * product and a cart line in the route params are only passed on: `makeSavedList` saves and moves
 * them once the list exists.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import type { CreateSavedListStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { InputText } from '@/ui/inputs/InputText';
import { filled } from '@/ui/inputs/textRules';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { makeSavedList, renameSavedList } from '../operations';
import { selectIsPendingMakeSavedList } from '../selectors';

declare module '@/core/routeParams' {
  interface RouteParams {
    [CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN]: {
      /** The list to rename. Without it, a new list is created. */
      savedListId?: string;
      listName?: string;
      /** The product that is saved to the new list. */
      productId?: string;
      /** The cart line to move to the new list. */
      cartItemId?: string;
    };
  }
}

/** Asks for the name of a new or existing list. */
export function CreateSavedListScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // `beginning` collects the remaining params, `productId` and `cartItemId`, and is spread into
  // the payload of a new list. A rename doesn't use it.
  const {
    savedListId,
    listName = '',
    ...beginning
  } = useParams<typeof CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN>();
  const isPending = useAppSelector(selectIsPendingMakeSavedList);
  // The default is read when the form is first set up, so a later change of `listName` doesn't
  // overwrite what the shopper has typed.
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: { name: listName },
  });
  useFirstFocus(() => setFocus('name'));

  // Both the Continue button and the keyboard's done key end up here. The button is disabled while
  // a list is being made but the key isn't, so a repeated submit is stopped by the `condition` of
  // `makeSavedList`.
  const save = handleSubmit(async ({ name }) => {
    // The form has no field for a description, so both operations are given an empty one.
    const names = { name, description: '' };
    const onError = () =>
      dispatch(failureToast(`Error ${savedListId ? 'renaming' : 'creating'} saved list`));
    const { meta } = await (savedListId
      ? dispatch(renameSavedList({ payload: { savedListId, ...names }, onError }))
      : dispatch(makeSavedList({ payload: { ...names, ...beginning }, onError })));
    // `onSuccess` isn't called after a lost session. The shopper would then create the list twice.
    if (meta.requestStatus === 'fulfilled') whileOpen(navigation.goBack)();
  });

  return (
    <>
      <PageHeader backIconVariant="close" title={savedListId ? 'Rename List' : 'New List'} />
      <KeyboardAwareScrollView contentContainerStyle={styles.form}>
        <Heading style={styles.heading}>
          {savedListId ? 'Rename Your List' : 'Name Your List'}
        </Heading>
        <InputText
          control={control}
          errors={formState.errors}
          maxLength={144}
          name="name"
          onSubmitEditing={save}
          placeholderLabel="List Name"
          returnKeyType="done"
          rules={{ validate: filled('Name is required') }}
        />
        <View style={styles.button}>
          <GlobalButton
            disabled={isPending}
            onPress={save}
            renderIcon={buttonSpinner(isPending)}
            title="Continue"
          />
        </View>
      </KeyboardAwareScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  form: { padding: Spacing.GUTTER_TEXT, gap: Spacing.X5 },
  heading: { ...HeadingTextStyles.title3, color: Colors.TEXT },
  button: { width: '60%', alignSelf: 'flex-end' },
});
