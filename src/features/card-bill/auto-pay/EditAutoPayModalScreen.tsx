/*
 * Runs the steps for changing, holding or cancelling AutoPay on one card. The saved configuration
 * is read from the store and becomes the present form of a flow, which all steps share and change.
 * The route's parameters decide at which step the flow begins and which kind of change the last
 * step submits. The header gets the same flow, along with the texts for leaving early.
 */
import { View } from 'react-native';
import type { WalletEditAutoPayScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { CarouselView } from '@/ui/controls/CarouselView';
import { useParams } from '@/ui/screens/useParams';
import { LayoutStyles } from '@/ui/theme/spacing';
import { SelectCustomPaymentAmountCarouselContainer } from '../amount/SelectCustomPaymentAmountCarouselContainer';
import { SelectPaymentAmountCarouselContainer } from '../amount/SelectPaymentAmountCarouselContainer';
import { AddPaymentMethodCarouselView } from '../bank-accounts/AddPaymentMethodCarouselView';
import { SelectPaymentSourceCarouselContainer } from '../bank-accounts/SelectPaymentSourceCarouselContainer';
import { CardFundingAccountModel } from '../models';
import { PaymentFlowHeader } from '../paying/PaymentFlowHeader';
import { ReviewPaymentInfoCarouselView } from '../paying/ReviewPaymentInfoCarouselView';
import { EditAutoPayFlowScreens } from '../paying/steps';
import { usePaymentFlow } from '../paying/usePaymentFlow';
import { type AutoPayConfigView, selectAutomaticPaymentConfig } from '../selectors';
import { VerifyAutoPayScreen } from './VerifyAutoPayScreen';
import { WalletEditAutoPayScreen } from './WalletEditAutoPayScreen';

/**
 * Brings the saved configuration into the shape of the flow's form. The configuration has only
 * three fields of the funding account, so the model fills in the rest.
 */
const formOf = (config: AutoPayConfigView) => ({
  amount: config.amount,
  paymentType: config.paymentType,
  fundingAccount: CardFundingAccountModel({
    accountDescription: config.fundingAccountDescription,
    depositType: config.fundingAccountType,
    fundingAccountIdentifier: config.fundingAccountIdentifier,
  }),
});

/**
 * Merges this route into the shared parameter types, so that `useParams` knows its fields. All of
 * them are optional, and the component has to cope without any.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletEditAutoPayScreens.WALLET_EDIT_AUTOPAY]: {
      cardId?: string;
      defaultScreenNumber?: EditAutoPayFlowScreens;
      isHoldAutoPay?: boolean;
      isCancelAutoPay?: boolean;
    };
  }
}

/** Changes AutoPay, puts it on hold or cancels it. */
export function EditAutoPayModalScreen() {
  // Without a card, the empty default keeps `cardId` a string for the selector and the flow.
  const {
    cardId = '',
    defaultScreenNumber,
    isHoldAutoPay,
    isCancelAutoPay,
  } = useParams<typeof WalletEditAutoPayScreens.WALLET_EDIT_AUTOPAY>();
  const config = useParametricSelector(selectAutomaticPaymentConfig, cardId);
  // `firstStep` is undefined if the route names no step, which leaves the start to the flow. A
  // caller can use it to skip steps that a hold or cancellation doesn't need.
  const flow = usePaymentFlow({
    cardId,
    route: 'changedAutoPay',
    firstStep: defaultScreenNumber,
    present: formOf(config),
  });
  // Used only if AutoPay isn't being put on hold. If both flags are set, the hold wins, and with
  // neither flag the change is "manage".
  const otherChange = isCancelAutoPay ? 'cancel' : 'manage';
  // `CarouselView` gets only a number, so the order of its children has to agree with the numbers
  // of the flow's steps. Adding or moving a child means changing `EditAutoPayFlowScreens` too.
  return (
    <View style={LayoutStyles.fill}>
      <PaymentFlowHeader
        flow={flow}
        lastStep={EditAutoPayFlowScreens.VERIFY_AUTOPAY}
        question="Leave managing AutoPay?"
        title="Manage AutoPay"
        whatIsLost="Your changes will not be saved."
      />
      <CarouselView screenNumber={flow.screenNumber}>
        <WalletEditAutoPayScreen flow={flow} />
        <SelectPaymentAmountCarouselContainer flow={flow} />
        <SelectCustomPaymentAmountCarouselContainer flow={flow} />
        <SelectPaymentSourceCarouselContainer flow={flow} />
        <AddPaymentMethodCarouselView flow={flow} />
        <ReviewPaymentInfoCarouselView flow={flow} />
        <VerifyAutoPayScreen change={isHoldAutoPay ? 'hold' : otherChange} flow={flow} />
      </CarouselView>
    </View>
  );
}
