import { createContext, type ReactNode, use } from 'react';
import {
  FormProvider,
  type UseFormReturn,
  useFormContext,
  useFormState,
  useWatch,
} from 'react-hook-form';
import type { HolidaySubType, RegistryType } from '@/core/constants/enums';
import { Keyboard } from '@/platform/keyboard';
import { useIsWishlist } from '../selectors';
import { VALIDATION_RULES } from './validationRules';

/** The fields of all forms of registries. Those that a form doesn't show have no value. */
export interface RegistryFormValues {
  registryType: RegistryType;
  /** Of a wishlist. */
  holidaySubType?: HolidaySubType;
  firstName: string;
  lastName: string;
  email: string;
  coRegistrantFirstName?: string;
  coRegistrantLastName?: string;
  destinationCity?: string;
  destinationState?: string;

  name: string;
  /** The last part of the link. */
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
  /** Where the keyboard's "next" key leads on. */
  order: readonly RegistryField[];
  children: ReactNode;
}

/** Around the sections that make up a form. */
export const RegistryForm = ({ form, order, children }: RegistryFormProps) => (
  <FormProvider {...form}>
    <FieldOrder value={order}>{children}</FieldOrder>
  </FormProvider>
);

/** What a field takes from the form around it. */
export function useRegistryField<Name extends RegistryField>(name: Name) {
  const { control } = useFormContext<RegistryFormValues>();
  const { errors } = useFormState({ control, name });
  const rules = (VALIDATION_RULES as Partial<Record<RegistryField, object>>)[name];
  return { control, errors, name, rules };
}

/** The same for a text, which leads on to the next field. After the last one the keyboard goes. */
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

/** Whether the form, as it stands, is that of a wishlist. */
export function useIsWishlistForm(): boolean {
  const { control } = useFormContext<RegistryFormValues>();
  return useIsWishlist(useWatch({ control, name: 'registryType' }));
}
