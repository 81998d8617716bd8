/** The steps to link the card, in order. */
export enum VisaLinkFlowScreens {
  ENTER_CARD_DIGITS = 1,
  ENTER_NAME,
  VERIFY_NAME,
  ENTER_BIRTH_DATE,
  ENTER_SOCIAL,
  LOADING_ACCOUNT,
  ENHANCED_SECURITY_PROMPT,
  SELECT_DIGITAL_REWARDS,
  LOADING_REWARDS,
}

/** The steps up to waiting for the bank. The later ones are optional. */
export const NUMBER_OF_PRE_LINK_SCREENS = VisaLinkFlowScreens.LOADING_ACCOUNT;
