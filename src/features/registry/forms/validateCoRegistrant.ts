import type { RegistryFormValues } from './RegistryForm';

type Names = Pick<RegistryFormValues, 'coRegistrantFirstName' | 'coRegistrantLastName'>;

/** A co-registrant needs both names or none. Returns an error for the missing name. */
export function validateCoRegistrant({ coRegistrantFirstName, coRegistrantLastName }: Names) {
  if (Boolean(coRegistrantFirstName) === Boolean(coRegistrantLastName)) return null;
  return {
    field: coRegistrantFirstName ? 'coRegistrantLastName' : 'coRegistrantFirstName',
    message: 'Both first and last names are required for co-registrant',
  } as const;
}
