import { filled } from './textRules';

/** Props of the `InputText` for a person's first name. */
export const firstNameField = {
  autoComplete: 'given-name',
  placeholderLabel: 'First Name',
  rules: { validate: filled('First name is required') },
} as const;

/** Props of the `InputText` for a person's last name. */
export const lastNameField = {
  autoComplete: 'family-name',
  placeholderLabel: 'Last Name',
  rules: { validate: filled('Last name is required') },
} as const;
