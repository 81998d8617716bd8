import { firstText, firstValue } from '../record/attributes';
import type { AttributeLists } from '../record/models';

export interface ProductNotice {
  id: string;
  type: string;
  label: string;
  value?: unknown;
  icon: string;
  /** Whether pressing the notice opens a screen. */
  hasContentScreen: boolean;
  /** Whether the notice is grouped with others under "Shipping Information". */
  isGrouped: boolean;
}

interface NoticeKind {
  id: string;
  label: string;
  icon: string;
  hasContentScreen?: boolean;
  /**
   * If set, the notice is shown even if the attribute's list is empty, with the first value or the
   * whole list. Otherwise, the first value must be truthy.
   */
  evenIfEmpty?: 'first' | 'list';
}

const SHIPPING = 'Shipping Information';
const BACKGROUND_CHECK = 'Background Check and Verification Required';

const KINDS: NoticeKind[] = [
  {
    id: 'ageRestricted',
    label: 'Age Verification Required',
    icon: 'userPlus',
    evenIfEmpty: 'first',
  },
  { id: 'assemblyRequired', label: 'Assembly Required', icon: 'tool', hasContentScreen: false },
  { id: 'stateRestricted', label: SHIPPING, icon: 'truck', evenIfEmpty: 'list' },
  { id: 'shipLtl', label: SHIPPING, icon: 'truck' },
  { id: 'shippingSurcharge', label: 'Shipping Surcharge Applies', icon: 'dollar' },
  { id: 'groundShippingRequired', label: SHIPPING, icon: 'truck' },
  { id: 'isAmmo', label: SHIPPING, icon: 'truck' },
  { id: 'isFirearm', label: BACKGROUND_CHECK, icon: 'idCard' },
  { id: 'eCheckpointRequired', label: BACKGROUND_CHECK, icon: 'idCard' },
];

const shippingNotice = (id: string, label: string): ProductNotice => ({
  id,
  type: id,
  label,
  icon: 'truck',
  hasContentScreen: true,
  isGrouped: true,
});

export const FOREVER_CHEMICALS_NOTICE = shippingNotice(
  'containsForeverChemicals',
  'Shipping Requirements',
);
export const SHIPPING_INFORMATION_NOTICE = shippingNotice('shippingInformation', SHIPPING);

/** What the shopper must know before ordering. The surcharge is that of the chosen variant. */
export function productNotices(
  master: AttributeLists,
  chosenShippingLevel?: string,
): ProductNotice[] {
  const shippingSurcharge = chosenShippingLevel || firstText(master, 'shippingLevel');
  const attributes: AttributeLists = {
    ...master,
    shippingSurcharge: shippingSurcharge ? [shippingSurcharge] : undefined,
  };
  return KINDS.filter(({ id, evenIfEmpty }) =>
    evenIfEmpty ? attributes[id] : firstValue(attributes, id),
  ).map(({ id, label, icon, hasContentScreen = true, evenIfEmpty }) => ({
    id,
    type: id,
    label,
    value: evenIfEmpty === 'list' ? attributes[id] : firstValue(attributes, id),
    icon,
    hasContentScreen,
    isGrouped: label === SHIPPING,
  }));
}
