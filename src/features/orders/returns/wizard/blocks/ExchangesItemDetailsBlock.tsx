/*
 * Shows the form for one item of the return, with quantity, reason and comment. Its values live in
 * the form until they pass validation; then saveDetails puts them into the flow and moves it on.
 * An item that was answered before starts with its saved details.
 */
import { useForm, useWatch } from 'react-hook-form';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { numbersUpTo, SelectOptions } from '@/ui/inputs/SelectOptions';
import { filled } from '@/ui/inputs/textRules';
import { ReturnedProduct } from '../../ReturnedProduct';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { currentItem, goBack, type ReturnDetails, saveDetails } from '../flow';
import { ReturnProduct, ReturnSection, ReturnStepPage } from '../ReturnStepPage';

/** Reasons that require a comment. */
const TO_EXPLAIN = /damaged|defective|incorrect/i;

/** Asks how many pieces of an item are returned, and why. */
export function ExchangesItemDetailsBlock() {
  const { flow, setFlow } = useExchangesFlow();
  // The form reads its default values when it mounts, so moving to another item relies on the
  // component being remounted. Without saved details the quantity starts at the full number
  // bought. For a single piece the quantity field isn't shown, and that default of 1 is what gets
  // saved.
  const { product, details } = currentItem(flow);
  const { clearErrors, control, formState, handleSubmit } = useForm<ReturnDetails>({
    defaultValues: details ?? { quantity: product.quantity, reason: '', note: '' },
  });
  // Watching the reason renders the form again when it changes, which switches the comment between
  // required and optional. An empty reason doesn't match, so the comment starts as optional.
  // Selecting a reason also clears the errors, since a complaint about a missing comment may no
  // longer apply.
  const mustExplain = TO_EXPLAIN.test(useWatch({ control, name: 'reason' }));
  // Spread into the inputs, so that they share one form and its errors.
  const field = { control, errors: formState.errors };
  return (
    <ReturnStepPage
      onPressNext={handleSubmit((values) => setFlow(saveDetails(flow, values)))}
      onPressPrev={() => setFlow(goBack(flow))}
      prevDisabled={flow.itemIndex === 0}
    >
      <ReturnSection>
        <SectionHeader title={`item ${flow.itemIndex + 1} out of ${flow.items.length}`} />
        <ReturnProduct>
          <ReturnedProduct product={product} />
        </ReturnProduct>
      </ReturnSection>
      <ReturnSection>
        <SectionHeader title="Return Details" />
        {product.quantity > 1 && (
          <InputSelect
            {...field}
            label="Quantity"
            name="quantity"
            options={numbersUpTo(product.quantity)}
            placeholderLabel="Quantity"
            rules={{ required: 'Quantity is required' }}
          />
        )}
        <InputSelect
          {...field}
          label="Select a reason"
          name="reason"
          onSelectionChange={() => clearErrors()}
          options={SelectOptions.returnReasons}
          placeholderLabel="Select a reason"
          rules={{ required: 'Reason is required' }}
        />
        <InputText
          {...field}
          disableMultiline
          isTextAreaBox
          maxLength={500}
          name="note"
          placeholderLabel="Comment"
          placeholderLabelDetails={mustExplain ? 'required' : 'optional'}
          rules={mustExplain ? { validate: filled('Comment is required') } : undefined}
        />
      </ReturnSection>
    </ReturnStepPage>
  );
}
