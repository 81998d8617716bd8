import { own } from '@/core/records/own';

/** The labels of the bank's texts about a change of AutoPay. */
export const keyLabels: Record<string, string> = {
  disclosureAgreement: 'Authorization Agreement',
  enrollmentTiming: 'Enrollment Timing',
  changeAmount: 'Change Amount Timing',
  normalFundingAccountChange: 'Change Funding Account Timing',
  effectiveDateWindowFundingAccountChange: 'Change Funding Account Effective Date Window',
  normalTimingHold: 'Hold Timing',
  effectiveDateWindowHold: 'Hold Effective Date Window',
  normalTimingCancel: 'Cancellation Timing',
  effectiveDateWindowCancel: 'Cancellation Effective Date Window',
  disclosureCancel: 'Cancellation Policy Details',
};

type Messages = Record<string, string | null>;

/** The texts that apply, with their labels, in the bank's order. */
export const disclosuresIn = (messages: Messages) =>
  Object.entries(messages).flatMap(([key, text]) =>
    text === null ? [] : { key, label: own(keyLabels, key), text },
  );

const MARKS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

const escaped = (text: string) => text.replace(/[&<>"]/g, (mark) => MARKS[mark] ?? mark);

/** The same texts as HTML, for printing. */
export const paragraphsOf = (messages: Messages): string =>
  disclosuresIn(messages)
    .map(({ label, text }) => `<p>${label ? `<b>${label}:</b> ` : ''}${escaped(text)}</p>`)
    .join('');
