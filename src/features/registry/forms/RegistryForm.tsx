import { createContext, type ReactNode, use } from 'react';
import {
  FormProvider,
  type UseFormReturn,
  useFormContext,
  useFormState,
  useWatch,
} from 'react-hook-form';
import type { HolidaySubType, RegistryType } from '@/features/registry/types';
import { Keyboard } from '@/platform/keyboard';
import { useIsWishlist } from '../selectors';
import { VALIDATION_RULES } from './validationRules';

/** The fields of all registry forms. Fields that aren't shown have no value. */
export interface RegistryFormValues {
  registryType: RegistryType;
  /** Only for wishlists. */
  holidaySubType?: HolidaySubType;
  firstName: string;
  lastName: string;
  email: string;
  coRegistrantFirstName?: string;
  coRegistrantLastName?: string;
  destinationCity?: string;
  destinationState?: string;

  name: string;
  /** Only the last part of the link. */
  customLink: string;
  registryMessage: string;

  shippingFirstName: string;
  shippingLastName: string;
  shippingAddress1: string;
  shippingAddress2: string;
  shippingCity: string;
  shippingStateCode: string;
  shippingPostalCode: string;
  shippingPhoneNumber: string;
}

export type RegistryField = keyof RegistryFormValues;

const FieldOrder = createContext<readonly RegistryField[]>([]);

interface RegistryFormProps {
  form: UseFormReturn<RegistryFormValues>;
  /** The order in which the keyboard's "next" key moves through the fields. */
  order: readonly RegistryField[];
  children: ReactNode;
}

/** Provides the form to its sections. */
export const RegistryForm = ({ form, order, children }: RegistryFormProps) => (
  <FormProvider {...form}>
    <FieldOrder value={order}>{children}</FieldOrder>
  </FormProvider>
);

/** Props that connect a field to the form. */
export function useRegistryField<Name extends RegistryField>(name: Name) {
  const { control } = useFormContext<RegistryFormValues>();
  const { errors } = useFormState({ control, name });
  const rules = (VALIDATION_RULES as Partial<Record<RegistryField, object>>)[name];
  return { control, errors, name, rules };
}

/**
 * Props for a text field. Its "next" key leads to the next field. The last field closes the
 * keyboard.
 */
export function useRegistryEntry<Name extends RegistryField>(name: Name) {
  const { setFocus } = useFormContext<RegistryFormValues>();
  const order = use(FieldOrder);
  const next = order[order.indexOf(name) + 1];
  return {
    ...useRegistryField(name),
    returnKeyType: next ? ('next' as const) : ('done' as const),
    onSubmitEditing: () => (next ? setFocus(next) : Keyboard.dismiss()),
  };
}

/** Whether a wishlist is selected in the form. */
export function useIsWishlistForm(): boolean {
  const { control } = useFormContext<RegistryFormValues>();
  return useIsWishlist(useWatch({ control, name: 'registryType' }));
}
