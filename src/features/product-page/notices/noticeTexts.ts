/*
 * Holds the Markdown texts of the product notices and picks one by the notice's id. Fixed texts
 * sit in a record that is read through `own`, while the surcharge text is built on each call
 * because it contains the product's amount. That amount goes through `Number` before it is
 * formatted, so 12.5 reads $12.50 and the string '2500' reads $2,500.00. The doubled backslashes
 * in that template leave one in the text, which makes Markdown show a plain asterisk. An id
 * without a text gives an empty string, which the notice screen takes as nothing to show.
 */
import { ExternalLinks } from '@/core/config/externalLinks';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { ProductNotice } from '@/features/products/details/notices';

/**
 * Used for both `eCheckpointRequired` and `isFirearm`, so an edit here changes two notices. The
 * keys of the record below must equal the notice ids, since a misspelt key causes no type error
 * and only leaves its notice without text. Line breaks matter in all these templates: a blank line
 * begins a new paragraph in Markdown, while a single break only wraps the source. Lines must also
 * stay at the left margin, because an indent of four spaces after a blank line would turn them
 * into a code block.
 */
const backgroundCheck = `
**Background Check and Verification Required**

Every transfer of a firearm is subject to restrictions. If you live in another state than the one in
which you take it over, the transfer laws of both states apply. QUORVEL cannot arrange a direct
transfer for residents of some states; please ask your nearest store. A handgun can only be
transferred in the state where its buyer lives.

You must be of **legal age**, and all steps of the check must be completed and reviewed before the
sale is final.

**Please Note:** It is up to you to know which firearms you may buy where you live. Local laws may
require a permit or license, a waiting period or further forms. At busy times the background check
can take longer, and we hand over the firearm only after it.`;

/** By the id of the notice. */
const TEXTS: Record<string, string> = {
  ageRestricted: `
**Age Restrictions**

Federal, state and local laws restrict who may buy certain products. By ordering one of them you
declare that you are of legal age to do so.

**Please Note:** Review the restrictions that apply to you before you order. Some laws require a
permit or license to buy ammunition or firearms.`,

  eCheckpointRequired: backgroundCheck,
  isFirearm: backgroundCheck,

  groundShippingRequired: `
**Shipping Information**

Ground Shipping is Required

Carriers do not take every product by air. When one of these is in your cart, "2nd Day Air" and
"Next Day Air" are not offered at checkout.

Products that only ship by ground include the following — but are not limited to:

Aerosol Sprays Ammunition Basketball Hoops Cycles Ellipticals Ice Houses Lithium Batteries Treadmills

**Please Note:** For further shipping detail, please review our shipping policy.`,

  isAmmo: `
**Shipping Surcharge Applies**

All ammunition orders have a flat-rate $9.99 shipping surcharge applied at checkout.

**Please Note:** For further shipping detail, review our shipping policy.`,

  shipLtl: `
**Large Item Shipping (LTL) Restrictions Apply**

This product is too large or too heavy for the parcel carriers. It comes with a freight carrier
(LTL).

**Please Note:** The driver unloads at the curb, and you carry the items into your home. Assembly and
set-up are not included in the shipping.

**Drop ship LTL items are shipped directly from the vendor with a standard shipping time frame of 2
to 4 weeks.** During checkout, the shipping cost will reflect in your shopping cart.

For a delivery by the team of your local store, please ask your local QUORVEL store.

**Please Note:** During promotions on the shipping of large items, only items bought online get the
discount.`,

  stateRestricted: `
**State Shipping Restrictions Apply**

Before you order, please check your state and local laws on the sale and shipment of this product.
Because of the way it ships, it cannot be delivered everywhere.

**Please Note:** Please follow the restrictions on shipping ammunition.`,
};

/** The amount can be a string. */
const surcharge = (amount: unknown) => `
**Shipping Surcharge Applies\\***

Due to the oversized or overweight status of this product, this item incurs a
${FormatUtility.toCurrency(Number(amount))} surcharge. A total shipping cost will be reflected in your
shopping cart at checkout — if more than one item is ordered, shipping applies for each item.

**Please Note:** For more details, review our [shipping policy](${ExternalLinks.quorvelShippingPolicy})

_\\*Select product variant for most accurate surcharge pricing_`;

/** The text of a notice in Markdown; empty if the notice is unknown. */
export const noticeText = ({ id, value }: ProductNotice): string =>
  id === 'shippingSurcharge' ? surcharge(value) : (own(TEXTS, id) ?? '');
