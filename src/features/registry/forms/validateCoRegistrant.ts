import type { RegistryFormValues } from './RegistryForm';

type Names = Pick<RegistryFormValues, 'coRegistrantFirstName' | 'coRegistrantLastName'>;

/** A co-registrant has both names or none; tells which one is missing. */
export function validateCoRegistrant({ coRegistrantFirstName, coRegistrantLastName }: Names) {
  if (Boolean(coRegistrantFirstName) === Boolean(coRegistrantLastName)) return null;
  return {
    field: coRegistrantFirstName ? 'coRegistrantLastName' : 'coRegistrantFirstName',
    message: 'Both first and last names are required for co-registrant',
  } as const;
}
