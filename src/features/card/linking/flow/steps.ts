/** The steps of linking the card, in their order. */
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

/** Up to the wait for the bank; what comes after that is offered on top. */
export const NUMBER_OF_PRE_LINK_SCREENS = 6;
