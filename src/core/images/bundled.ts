import applePayLogo from '@/assets/images/applePay.png';
import blankGiftCard from '@/assets/images/blankGiftCard.png';
import camoSwatch from '@/assets/images/camo.png';
import checkoutWithApplePay from '@/assets/images/checkout-with-apple-pay.png';
import completeTheLookIcon from '@/assets/images/complete-the-look-icon.png';
import curbsideHeader from '@/assets/images/curbsideHeader.png';
import googlePayLogo from '@/assets/images/googlePay.png';
import hero from '@/assets/images/hero.png';
import logoQuorvel from '@/assets/images/logoQuorvel.png';
import logoQuorvelWhite from '@/assets/images/logoQuorvelWhite.png';
import logoVisa from '@/assets/images/logoVisa.png';
import mapPin from '@/assets/images/map-pin.png';
import motorcycle from '@/assets/images/motorcycle.png';
import payPalLogo from '@/assets/images/paypal.png';
import placeholder from '@/assets/images/placeholder.png';
import quorvelVisaLarge from '@/assets/images/quorvelVisaLarge.png';
import quorvelVisaSmall from '@/assets/images/quorvelVisaSmall.png';
import quorvelVisaSmallNew from '@/assets/images/quorvelVisaSmallNew.png';
import quorvelPremiereVisa from '@/assets/images/quorvelVisaSmallPremiere.png';
import sedan from '@/assets/images/sedan.png';
import suv from '@/assets/images/suv.png';
import truck from '@/assets/images/truck.png';
import van from '@/assets/images/van.png';
import visaRewardsGiftCard from '@/assets/images/visaRewardsGiftCard.png';
import visaRewardsPremiereGiftCard from '@/assets/images/visaRewardsPremiereGiftCard.png';
import wagon from '@/assets/images/wagon.png';

/** The images that are bundled with the app. `scripts/draw-images.ts` generates them. */
export const ImageAssets = {
  applePayLogo,
  blankGiftCard,
  camoSwatch,
  completeTheLookIcon,
  checkoutWithApplePay,
  curbsideHeader,
  googlePayLogo,
  hero,
  logoQuorvel,
  logoQuorvelWhite,
  logoVisa,
  mapPin,
  motorcycle,
  payPalLogo,
  placeholder,
  quorvelPremiereVisa,
  quorvelVisaLarge,
  quorvelVisaSmall,
  quorvelVisaSmallNew,
  sedan,
  suv,
  truck,
  van,
  visaRewardsGiftCard,
  visaRewardsPremiereGiftCard,
  wagon,
} as const;
