/*
 * Frames the logo chosen by `cardType` at the 780 by 500 ratio of a card: the default width of 54
 * gives a height of about 34.6.
 */
import Svg from 'react-native-svg';
import { isDev } from '@/core/config/buildEnvironment';
import { CreditCardType } from './CreditCardType';

/**
 * Read once when the module loads, not on each render.
 */
const isDevelopmentBuild = isDev();

interface CreditCardsProps {
  cardType?: string;
  size?: number;
  /** Dims the logo, in development builds only. */
  cardNeedsVerification?: boolean;
}

export function CreditCards({
  cardType,
  size = 54,
  cardNeedsVerification = false,
}: CreditCardsProps) {
  const opacity = cardNeedsVerification && isDevelopmentBuild ? 0.25 : 1;
  return (
    <Svg width={size} height={(size * 500) / 780} viewBox="0 0 780 500" opacity={opacity}>
      <CreditCardType cardType={cardType} />
    </Svg>
  );
}
