import { randomUUID } from 'node:crypto';
import { type RequestContext, refuse } from './http/routes';
import { sessionOf } from './http/sessions';
import { perWorld } from './world';

type Refusal = 'Unverified' | 'Locked' | 'PasswordResetRequired';

interface Details {
  customerId?: string;
  firstName: string;
  lastName: string;
  email: string;
  birthdayMonth?: number;
  birthdayDay?: number;
  addToEmailList?: boolean;
  customerGroups?: string[];
  hasQuorvelVisa?: boolean;
  hasQuorvelPremiereVisa?: boolean;
  hasLinkedAccount?: boolean;
  eGiftCardRewardsEnabled?: boolean;
  enhancedSecurityStatus?: number | null;
  employeeNumber?: string;
  employeeStore?: string;
  employeeStatus?: string;
  creationDate?: string;
  curbsideVehicle?: { color: string; type: string | null };
  brandAffinity?: string[];
  teamAffinity?: Record<string, string[]>;
  appReviewPromptDate?: string | null;
  instantCreditApproved?: boolean;
  canPreviewMobileContent?: boolean;
  /** If false, the customer can only ship to saved addresses. */
  canEditAddress?: boolean;
  sscId?: string | null;
}

/** A customer's record, as the mobile API sends it. */
interface AccountRecord extends Details {
  customerId: string;
  login: string;
  sscId: string | null;
}

export interface Account {
  record: AccountRecord;
  password: string;
  customerKey: string;
  /** Why signing in with the password is refused. */
  refusal?: Refusal;
  /** Part of the mailed link that lifts the refusal. */
  emailToken: string;
  /** Linked sign-in providers, such as Google. */
  providers: string[];
}

export function makeAccount(
  { customerId = randomUUID(), ...details }: Details,
  password: string,
  refusal?: Refusal,
  providers: string[] = [],
): Account {
  return {
    record: {
      addToEmailList: false,
      customerGroups: [],
      enhancedSecurityStatus: null,
      creationDate: '2016-05-14T16:20:00Z',
      sscId: `ssc-${customerId.slice(0, 8)}`,
      ...details,
      customerId,
      login: details.email,
    },
    password,
    customerKey: randomUUID(),
    refusal,
    emailToken: randomUUID(),
    providers,
  };
}

/** The password of all accounts that exist from the start. */
export const PASSWORD = 'Trailhead7!';

/** The ids are the same at each start, so that sessions survive a restart of the sandbox. */
function person(firstName: string, lastName: string) {
  const customerId = `${firstName}.${lastName}`.toLowerCase();
  return { customerId, firstName, lastName, email: `${customerId}@quorvel.example` };
}

/** Accounts by customer id. The sandbox starts with one customer of each kind. */
export const accounts = perWorld(({ now }) => {
  const all = [
    makeAccount({ ...person('Nora', 'Newell'), creationDate: now().toISOString() }, PASSWORD),
    makeAccount(
      {
        ...person('Casey', 'Cardwell'),
        birthdayMonth: 9,
        birthdayDay: 21,
        addToEmailList: true,
        hasQuorvelVisa: true,
        hasQuorvelPremiereVisa: true,
        hasLinkedAccount: true,
        eGiftCardRewardsEnabled: true,
        curbsideVehicle: { color: 'Blue', type: 'Truck' },
        brandAffinity: ['Tarnfell', 'Quillfoot'],
        teamAffinity: { nfl: ['Ridgeport Otters'], mlb: ['Millbrook "Mud" Hens'] },
      },
      PASSWORD,
    ),
    makeAccount(
      {
        ...person('Emery', 'Ellis'),
        customerGroups: ['employee'],
        employeeNumber: '104233',
        employeeStore: '098',
        employeeStatus: 'ACTIVE',
        canPreviewMobileContent: true,
        canEditAddress: false,
      },
      PASSWORD,
    ),
    makeAccount(person('Flynn', 'Fuller'), PASSWORD),
    makeAccount(
      { ...person('Gwen', 'Gifford'), hasQuorvelVisa: true, hasLinkedAccount: true },
      PASSWORD,
    ),
    makeAccount({ ...person('Harper', 'Hollis'), hasQuorvelVisa: true, sscId: null }, PASSWORD),
    makeAccount(person('Parker', 'Poole'), PASSWORD),
    makeAccount(person('Riley', 'Rowan'), PASSWORD),
    makeAccount(person('Lane', 'Lockhart'), PASSWORD, 'Locked'),
    makeAccount(person('Uma', 'Underhill'), PASSWORD, 'Unverified'),
    makeAccount(person('Reese', 'Renfro'), PASSWORD, 'PasswordResetRequired'),
  ];
  return new Map(all.map((account) => [account.record.customerId, account]));
});

export const findByEmail = (c: RequestContext, email: string): Account | undefined =>
  [...accounts(c.var.world).values()].find(
    ({ record }) => record.email.toLowerCase() === email.toLowerCase(),
  );

/** The signed-in customer's account. Refuses requests from guests. */
export const accountOf = (c: RequestContext): Account =>
  accounts(c.var.world).get(sessionOf(c).customerId) ?? refuse(403, 'Guests have no account');
