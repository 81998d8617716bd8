export const GIFT_CARD_ID = 'GiftCard';
export const GIFT_CARD_SKU = '46900003011';
/** The emailed gift card with a custom amount. */
export const GIFT_CARD_CUSTOM_EMAIL_SKU = '46900003250';
/** The attribute of a cart line that contains the picture of the chosen design. */
export const GIFT_CARD_IMAGE_LABEL = 'Gift Card Image';

export const GiftCardDeliveryMethods = { EMAIL: 'Email', MAIL: 'Mail' } as const;

export const GiftCardDenominationTypes = { CUSTOM: 'Custom' } as const;
