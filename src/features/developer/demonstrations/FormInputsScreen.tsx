/*
 * Puts the form inputs on one screen so that their looks and error messages can be tried out. All
 * of them are connected to a single form, which holds the values and errors. Pressing "Show
 * Validation" submits the form, which runs the rules and passes the errors back to the inputs. The
 * checkbox decides whether that button is there.
 */
import { useForm, useWatch } from 'react-hook-form';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { addressRules } from '@/ui/inputs/addressRules';
import { InputCheckbox } from '@/ui/inputs/InputCheckbox';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { DeveloperStyles } from '../developerStyles';

/**
 * `handleSubmit` calls this only when all the rules pass. The button is there for the other case,
 * in which the errors are filled in.
 */
const doNothing = () => {};

/**
 * The keys are the field names of the form. A `name` that is given to an input below has to be one
 * of them.
 */
interface DemoValues {
  text: string;
  email: string;
  password: string;
  postalCode: string;
  phoneNumber: string;
  state: string;
  validationButton: boolean;
}

export function FormInputsScreen() {
  // Only the checkbox has a starting value, so the button is visible at first and the other fields
  // start undefined. As no mode is given, the rules first run on submit and then again whenever a
  // field changes.
  const { control, formState, handleSubmit } = useForm<DemoValues>({
    defaultValues: { validationButton: true },
  });
  // Reading `errors` while rendering subscribes this screen to error changes. Without that read,
  // new messages would not cause a redraw.
  const form = { control, errors: formState.errors };
  // Watches this one field, so typing in the other inputs doesn't redraw the screen through this
  // hook.
  const hasButton = useWatch({ control, name: 'validationButton' });

  return (
    <>
      <PageHeader title="Form Inputs" />
      <KeyboardAwareScrollView contentContainerStyle={DeveloperStyles.fields}>
        <InputRow>
          <InputText
            {...form}
            autoComplete="name"
            name="text"
            placeholderLabel="Text"
            returnKeyType="done"
            rules={{ required: 'Text is required' }}
          />
        </InputRow>
        <InputRow>
          <InputEmail
            {...form}
            placeholderLabel="Email"
            returnKeyType="done"
            rules={{ required: 'Email is required' }}
          />
        </InputRow>
        <InputRow>
          <InputPassword {...form} returnKeyType="done" />
        </InputRow>
        <InputRow>
          <InputPostalCode {...form} returnKeyType="done" rules={addressRules.postalCode} />
        </InputRow>
        <InputRow>
          <InputPhoneNumber {...form} returnKeyType="done" />
        </InputRow>
        <InputRow>
          <InputSelect
            {...form}
            label="State"
            name="state"
            options={SelectOptions.states}
            placeholderLabel="State"
            rules={addressRules.stateCode}
          />
        </InputRow>
        <InputRow>
          <InputCheckbox
            {...form}
            label="Yes, I would like to show the validation button"
            name="validationButton"
          />
        </InputRow>
        {hasButton && (
          <InputRow>
            <GlobalButton onPress={handleSubmit(doNothing)} title="Show Validation" />
          </InputRow>
        )}
      </KeyboardAwareScrollView>
    </>
  );
}
