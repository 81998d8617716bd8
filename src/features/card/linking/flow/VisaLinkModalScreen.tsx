import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import { selectAccountInfo, selectEGiftCardRewardsEnabled } from '@/api/account/selectors';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { BottomTabs, type VisaLinkStackScreens, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { whenInDoubt } from '@/core/store/operation';
import { Keyboard } from '@/platform/keyboard';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { returnOnTab } from '@/ui/screens/navigation';
import { Step } from '@/ui/screens/Step';
import { useBackKeyPrevention } from '@/ui/screens/useBackKeyPrevention';
import { useClose } from '@/ui/screens/useClose';
import { useParams } from '@/ui/screens/useParams';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { useWhenBack } from '@/ui/screens/useWhenBack';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { LayoutStyles } from '@/ui/theme/spacing';
import { useEnhancedSecuritySwitch } from '../../settings/useEnhancedSecuritySwitch';
import {
  verifyEnteredNameEvent,
  walletConnectMyCardEnableSecurityEvent,
  walletConnectMyCardExitEvent,
} from '../events';
import { linkCustomerWithCardAccount } from '../operations';
import { DateOfBirthCarouselView } from './DateOfBirthCarouselView';
import { DigitalRewardsCarouselView } from './DigitalRewardsCarouselView';
import { DigitVerificationCarouselView } from './DigitVerificationCarouselView';
import { EnhancedSecurityCarouselView } from './EnhancedSecurityCarouselView';
import { EnterFullNameCarouselView } from './EnterFullNameCarouselView';
import { type CardLinkFormState, linkFormOf } from './form';
import { LoadingCarouselView } from './LoadingCarouselView';
import { VisaLinkFlowScreens } from './steps';
import { VerifyFullNameCarouselView } from './VerifyFullNameCarouselView';
import { VisaLinkFlowHeader } from './VisaLinkFlowHeader';

declare module '@/core/routeParams' {
  interface RouteParams {
    [VisaLinkStackScreens.VISA_LINK_FLOW]: { initialScreenNumber?: VisaLinkFlowScreens };
  }
}

/** Asks for the data that the bank needs to verify the card holder, and links the card. */
export function VisaLinkModalScreen() {
  const { initialScreenNumber = VisaLinkFlowScreens.ENTER_CARD_DIGITS } =
    useParams<typeof VisaLinkStackScreens.VISA_LINK_FLOW>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const whenBack = useWhenBack();
  const close = whenBack(useClose());
  const { top } = useSafeAreaInsets();
  const hasDigitalRewards = useAppSelector(selectEGiftCardRewardsEnabled);
  const hasSecuritySettings = useFeatureFlag('enhancedSecuritySettingsEnabled');
  const account = useAppSelector(selectAccountInfo);
  const security = useEnhancedSecuritySwitch((_, action) =>
    walletConnectMyCardEnableSecurityEvent(action),
  );
  const [step, setStep] = useState<VisaLinkFlowScreens>(initialScreenNumber);
  const [form, setForm] = useState<CardLinkFormState>({});
  usePreventScreenCapture();
  useBackKeyPrevention(leave);

  const toWallet = () =>
    returnOnTab(navigation, BottomTabs.WALLET, WalletStackScreens.WALLET_LANDING);

  function leave() {
    walletConnectMyCardExitEvent();
    toWallet();
    if (step === VisaLinkFlowScreens.ENHANCED_SECURITY_PROMPT && !account?.enhancedSecurityStatus)
      saveDeclinedSecurity();
  }

  /**
   * Saves that the shopper didn't turn on security, so that they aren't asked again. If the account
   * hasn't loaded, the switch may be wrong.
   */
  function saveDeclinedSecurity() {
    if (account && !security.value) dispatch(setWalletEnhancedSecurity({ payload: false }));
  }

  function goOnWith(answer: CardLinkFormState, next: VisaLinkFlowScreens) {
    setForm({ ...form, ...answer });
    setStep(next);
  }

  function offerRewards() {
    if (hasDigitalRewards) close();
    else setStep(VisaLinkFlowScreens.SELECT_DIGITAL_REWARDS);
  }

  function link(lastFourOfSSN: string) {
    setStep(VisaLinkFlowScreens.LOADING_ACCOUNT);
    Keyboard.dismiss();
    const linking = dispatch(
      linkCustomerWithCardAccount({
        payload: linkFormOf(form, lastFourOfSSN),
        onSuccess: hasSecuritySettings
          ? () => setStep(VisaLinkFlowScreens.ENHANCED_SECURITY_PROMPT)
          : offerRewards,
        // The wallet shows the reason and what the shopper can do.
        onError: whenBack(toWallet),
      }),
    );
    whenInDoubt(linking, () => setStep(VisaLinkFlowScreens.ENTER_SOCIAL));
  }

  const steps: Record<VisaLinkFlowScreens, () => React.ReactNode> = {
    [VisaLinkFlowScreens.ENTER_CARD_DIGITS]: () => (
      <DigitVerificationCarouselView
        handleOnSubmit={(lastFourOfCard) =>
          goOnWith({ lastFourOfCard }, VisaLinkFlowScreens.ENTER_NAME)
        }
        key="card"
        showPrivacyNotice
        subtitle="Enter the last 4 digits of the card."
        title={"Let's Verify\nYour Card"}
      />
    ),
    [VisaLinkFlowScreens.ENTER_NAME]: () => (
      <EnterFullNameCarouselView
        handleOnSubmit={(nameOnCard) => {
          Keyboard.dismiss();
          const isInitialChecked = form.isInitialChecked && nameOnCard.middleInitial !== '';
          goOnWith({ nameOnCard, isInitialChecked }, VisaLinkFlowScreens.VERIFY_NAME);
        }}
        name={form.nameOnCard}
      />
    ),
    [VisaLinkFlowScreens.VERIFY_NAME]: () =>
      form.nameOnCard && (
        <VerifyFullNameCarouselView
          enteredName={form.nameOnCard}
          isInitialChecked={form.isInitialChecked}
          onCheckInitial={() => setForm({ ...form, isInitialChecked: true })}
          onPressContinue={() => {
            verifyEnteredNameEvent('continue');
            setStep(VisaLinkFlowScreens.ENTER_BIRTH_DATE);
          }}
          onPressEdit={() => {
            verifyEnteredNameEvent('edit');
            setStep(VisaLinkFlowScreens.ENTER_NAME);
          }}
        />
      ),
    [VisaLinkFlowScreens.ENTER_BIRTH_DATE]: () => (
      <DateOfBirthCarouselView
        handleOnSubmit={(dateOfBirth) =>
          goOnWith({ dateOfBirth }, VisaLinkFlowScreens.ENTER_SOCIAL)
        }
      />
    ),
    [VisaLinkFlowScreens.ENTER_SOCIAL]: () => (
      <DigitVerificationCarouselView
        autoFocus
        handleOnSubmit={link}
        key="social"
        subtitle="Enter the last 4 digits of your social security number."
        title={'Last 4 of\nyour social'}
      />
    ),
    [VisaLinkFlowScreens.LOADING_ACCOUNT]: () => (
      <LoadingCarouselView text={'Connecting\nyour accounts...'} />
    ),
    [VisaLinkFlowScreens.ENHANCED_SECURITY_PROMPT]: () => (
      <EnhancedSecurityCarouselView
        handleOnSubmit={() => {
          saveDeclinedSecurity();
          offerRewards();
        }}
        security={security}
      />
    ),
    [VisaLinkFlowScreens.SELECT_DIGITAL_REWARDS]: () => (
      <DigitalRewardsCarouselView
        onDone={close}
        onShowDigitalRewardsIsPendingScreen={() => setStep(VisaLinkFlowScreens.LOADING_REWARDS)}
      />
    ),
    [VisaLinkFlowScreens.LOADING_REWARDS]: () => (
      <LoadingCarouselView text={'Setting up\nyour rewards..'} />
    ),
  };
  return (
    <View style={[LayoutStyles.fill, { paddingTop: top }]}>
      <FocusStatusBar barStyle="dark-content" />
      <VisaLinkFlowHeader onClose={whileOpen(leave)} step={step} />
      <Step step={step} style={LayoutStyles.fill}>
        {steps[step]()}
      </Step>
    </View>
  );
}
