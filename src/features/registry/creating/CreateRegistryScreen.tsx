/*
 * Guides a customer through three steps and then creates a registry from their joined answers. The
 * screen decides between the form, the guest page and a loader, while `CreateRegistryFlow` holds
 * the step and the answers. Each step hands its answers up through `onNext`, which stores them and
 * moves on; the last one calls `create`. Leaving with Cancel marks the request as cancelled, and
 * success returns the shopper to the landing page.
 */
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectIsShopperKnown } from '@/api/account/selectors';
import { getAddresses } from '@/api/addresses/operations';
import { selectHasSavedAddress } from '@/api/addresses/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { failureToast } from '@/core/messages/toasts';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { RegistryType } from '@/features/registry/types';
import { useGuestSignIn } from '@/features/sign-in/useGuestSignIn';
import { Keyboard } from '@/platform/keyboard';
import { TextButton } from '@/ui/buttons/TextButton';
import { CarouselView } from '@/ui/controls/CarouselView';
import { StepperProgressBar } from '@/ui/controls/StepperProgressBar';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { KeptPage } from '@/ui/screens/KeptPage';
import { useBackKeyPrevention } from '@/ui/screens/useBackKeyPrevention';
import { IsHidden } from '@/ui/screens/useIsShown';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { isEventPassed } from '../eventDay';
import { EVENT_PASSED } from '../forms/useEventDate';
import { GuestRegistryView, SIGN_IN_FIRST } from '../GuestRegistryView';
import { createRegistry } from '../operations';
import { selectIsPendingCreateRegistry } from '../selectors';
import { useReturnToLanding } from '../useReturnToLanding';
import { CreateRegistryBasicDetailsView } from './CreateRegistryBasicDetailsView';
import { CreateRegistrySettingsView } from './CreateRegistrySettingsView';
import { CreateRegistryShippingView } from './CreateRegistryShippingView';
import {
  type BasicDetails,
  type GiftShipping,
  newRegistryOf,
  type RegistrySettings,
} from './newRegistry';

/**
 * Counts from 1, because the number is also used for the progress bar and the carousel. The steps
 * fill the bar to 1/3, 2/3 and 1. A new step needs its place here, a carousel item in the same
 * position and a higher total below.
 */
enum Step {
  BASIC_DETAILS = 1,
  SHIPPING_ADDRESS,
  REGISTRY_SETTINGS,
}
const TOTAL_NUMBER_OF_SCREENS = 3;

declare module '@/core/routeParams' {
  interface RouteParams {
    [RegistryStackScreens.CREATE_REGISTRY]: { registryType?: RegistryType };
  }
}

/**
 * Creates a registry or wishlist. If the session is lost, the form is kept until its customer signs
 * in again.
 */
export function CreateRegistryScreen() {
  const { registryType } = useParams<typeof RegistryStackScreens.CREATE_REGISTRY>();
  useGuestSignIn(RegistryStackScreens.CREATE_REGISTRY, SIGN_IN_FIRST);
  // Signed-out shoppers see the guest page and signed-in ones whose account isn't known yet see
  // the loader, so exactly one of the three views is visible.
  const isSignedOut = useIsSignedOut();
  const isKnown = useAppSelector(selectIsShopperKnown);
  // Wait for the account, because the form starts with the customer's name.
  const isReady = isKnown && !isSignedOut;
  return (
    <>
      <KeptPage isHidden={!isReady}>
        <CreateRegistryFlow registryType={registryType} />
      </KeptPage>
      {isSignedOut && <GuestRegistryView />}
      {!isSignedOut && !isKnown && <FullScreenActivityIndicator />}
    </>
  );
}

/**
 * Its state has to live below `KeptPage`, which hides the form instead of dropping it when the
 * shopper is signed out.
 */
function CreateRegistryFlow({ registryType }: { registryType?: RegistryType }) {
  const dispatch = useAppDispatch();
  const leave = useHeaderBack({});
  const returnToLanding = useReturnToLanding();
  const isPending = useAppSelector(selectIsPendingCreateRegistry);
  const hasAddresses = useAppSelector(selectHasSavedAddress);
  const [step, setStep] = useState(Step.BASIC_DETAILS);
  // Undefined until the first step is submitted. Going back doesn't clear it, and submitting the
  // step again replaces it.
  const [details, setDetails] = useState<BasicDetails>();
  const [shipping, setShipping] = useState<GiftShipping>();
  // Follows the submitted answers, not the type in the route, since the shopper may change the
  // type in the first step.
  const isWishlist = details?.registryType === RegistryType.HOLIDAY;

  // The addresses are removed when the session is lost, but the form stays.
  const needsAddresses = step === Step.SHIPPING_ADDRESS && !use(IsHidden);
  // Reads `hasAddresses` when it is called, so the effect doesn't run again merely because
  // addresses arrive or are removed.
  const loadAddresses = useEffectEvent(() => {
    if (!hasAddresses) dispatch(getAddresses());
  });
  // Runs when the shipping step opens and again when it reappears after a new sign-in. Addresses
  // that are already in the store aren't loaded twice.
  useEffect(() => {
    if (needsAddresses) loadAddresses();
  }, [needsAddresses]);

  // A ref, because the operation asks through a callback that was made before the shopper pressed
  // Cancel. A state value would be frozen at what it was then.
  const isCancelled = useRef(false);
  // Sets the flag before leaving, so that a request still under way already counts as cancelled
  // when the screen closes.
  function cancel() {
    isCancelled.current = true;
    leave();
  }
  // Every change of step passes through here, which keeps the keyboard from staying open over a
  // step that has no focused field.
  function goOn(next: Step) {
    Keyboard.dismiss();
    setStep(next);
  }
  const isFirst = step === Step.BASIC_DETAILS;
  // Must not run on the first step, where it would lead to step 0. The back key handler is
  // therefore off there and the header gets no function.
  const toPreviousStep = () => goOn(step - 1);
  useBackKeyPrevention(toPreviousStep, !isFirst);

  function create(settings: RegistrySettings) {
    // Both are set by the time the last step is reached. The check narrows the types for the call
    // below.
    if (!details || !shipping) return;
    // The date was valid in the first step, but the day may pass while the form stays open. The
    // shopper is sent back to the step where it can be changed, and nothing is sent.
    if (isEventPassed(details.eventDate)) {
      dispatch(failureToast(EVENT_PASSED));
      goOn(Step.BASIC_DETAILS);
      return;
    }
    dispatch(
      createRegistry({
        payload: newRegistryOf(details, shipping, settings),
        // A function rather than a value, so the operation learns of a cancellation that happens
        // after the dispatch.
        isCancelled: () => isCancelled.current,
        // Don't let the shopper return to the filled-in form.
        onSuccess: returnToLanding,
        // The reason is shown if there is one. The step and the answers stay as they are, so the
        // shopper can try again.
        onError: (reason) =>
          dispatch(failureToast(reason || 'Failed to create registry. Please try again.')),
      }),
    );
  }

  return (
    <View style={styles.page}>
      <PageHeader
        onGoBackFunction={isFirst ? undefined : toPreviousStep}
        overrideBackFunction={!isFirst}
        renderRight={() => <TextButton onPress={cancel} title="Cancel" />}
        title="Create Registry"
      />
      <StepperProgressBar progressAsDecimal={step / TOTAL_NUMBER_OF_SCREENS} />
      <CarouselView screenNumber={step}>
        <CarouselView.Item>
          <CreateRegistryBasicDetailsView
            onNext={(answers) => {
              // Stored before the step changes, as the later steps depend on these answers for
              // `isWishlist` and for the final request.
              setDetails(answers);
              goOn(Step.SHIPPING_ADDRESS);
            }}
            registryType={registryType}
          />
        </CarouselView.Item>
        <CarouselView.Item>
          <CreateRegistryShippingView
            isWishlist={isWishlist}
            onNext={(answers) => {
              // Kept apart from the details, so going back to change one step leaves the other's
              // answers untouched.
              setShipping(answers);
              goOn(Step.REGISTRY_SETTINGS);
            }}
          />
        </CarouselView.Item>
        <CarouselView.Item>
          <CreateRegistrySettingsView
            isPending={isPending}
            isWishlist={isWishlist}
            onCreate={create}
          />
        </CarouselView.Item>
      </CarouselView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
});
