/*
 * Hosts the whole flow for a single payment or for AutoPay, depending on the route's parameters.
 * `usePaymentFlow` holds the choices and the current step, and the header, the progress bar and
 * the steps all receive or read that one object. A step therefore hands its result to the next one
 * through `flow`, not through props of its own. If something is already scheduled for the card,
 * the flow is told to start at the confirmation.
 */
import { View } from 'react-native';
import type { VisaPaymentStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { CarouselView } from '@/ui/controls/CarouselView';
import { StepperProgressBar } from '@/ui/controls/StepperProgressBar';
import { useParams } from '@/ui/screens/useParams';
import { LayoutStyles } from '@/ui/theme/spacing';
import { SelectCustomPaymentAmountCarouselContainer } from '../amount/SelectCustomPaymentAmountCarouselContainer';
import { SelectPaymentAmountCarouselContainer } from '../amount/SelectPaymentAmountCarouselContainer';
import { VerifyAutoPayScreen } from '../auto-pay/VerifyAutoPayScreen';
import { AddPaymentMethodCarouselView } from '../bank-accounts/AddPaymentMethodCarouselView';
import { SelectPaymentSourceCarouselContainer } from '../bank-accounts/SelectPaymentSourceCarouselContainer';
import { SelectCustomPaymentDateCarouselContainer } from '../date/SelectCustomPaymentDateCarouselContainer';
import { SelectPaymentDateCarouselContainer } from '../date/SelectPaymentDateCarouselContainer';
import { selectHasAutoPay, selectPendingPaymentItems } from '../selectors';
import { PaymentConfirmationCarouselView } from './PaymentConfirmationCarouselView';
import { PaymentFlowHeader } from './PaymentFlowHeader';
import { ReviewPaymentInfoCarouselView } from './ReviewPaymentInfoCarouselView';
import { PaymentFlowScreens } from './steps';
import { usePaymentFlow } from './usePaymentFlow';

/**
 * Serves as the start for something already scheduled, as the step that can be left without a
 * question, and as the full length of the progress bar.
 */
const LAST_STEP = PaymentFlowScreens.PAYMENT_CONFIRMATION;

/**
 * Adds this route's parameters to the shared RouteParams type, so that `useParams` below knows
 * their types.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [VisaPaymentStackScreens.VISA_PAYMENT_FLOW]: {
      cardId?: string;
      isAutoPay?: boolean;
    };
  }
}

/** Pays the card once, or sets up AutoPay. */
export function VisaPaymentModalScreen() {
  // Both parameters can be missing. The flow then pays once, and the selectors look for a card
  // with an empty ID.
  const { cardId = '', isAutoPay = false } =
    useParams<typeof VisaPaymentStackScreens.VISA_PAYMENT_FLOW>();
  // The two kinds are kept apart: a scheduled single payment doesn't stop the shopper from setting
  // up AutoPay, and AutoPay doesn't stop a single payment.
  const isScheduled = useAppSelector((state) =>
    isAutoPay
      ? selectHasAutoPay(state, cardId)
      : selectPendingPaymentItems(state, cardId).length > 0,
  );
  const flow = usePaymentFlow({
    cardId,
    route: isAutoPay ? 'newAutoPay' : 'payment',
    // The forward button of a browser can open the page again after the payment was scheduled.
    firstStep: isScheduled ? LAST_STEP : undefined,
  });
  // The carousel gets a step number and children without keys, so the order of the children has to
  // stay in line with PaymentFlowScreens. The progress is the step number divided by the last one,
  // which gives 1 at the confirmation.
  return (
    <View style={LayoutStyles.fill}>
      <PaymentFlowHeader
        flow={flow}
        lastStep={LAST_STEP}
        question="Leave scheduling a payment?"
        title={isAutoPay ? 'Setup Autopay' : 'Make a Payment'}
        whatIsLost="Your progress will not be saved."
      />
      <StepperProgressBar progressAsDecimal={flow.screenNumber / LAST_STEP} />
      <CarouselView screenNumber={flow.screenNumber}>
        <SelectPaymentAmountCarouselContainer flow={flow} />
        <SelectCustomPaymentAmountCarouselContainer flow={flow} />
        <SelectPaymentDateCarouselContainer flow={flow} />
        <SelectCustomPaymentDateCarouselContainer flow={flow} />
        <SelectPaymentSourceCarouselContainer flow={flow} />
        <AddPaymentMethodCarouselView flow={flow} />
        <ReviewPaymentInfoCarouselView flow={flow} />
        <VerifyAutoPayScreen change="setUp" flow={flow} />
        <PaymentConfirmationCarouselView flow={flow} />
      </CarouselView>
    </View>
  );
}
