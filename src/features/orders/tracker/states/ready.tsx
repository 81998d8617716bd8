/*
 * Draws the first steps of a pickup: the choice between in-store and curbside, then the buttons
 * for setting off and arriving. A press records an analytics event first, then either dispatches a
 * pickup operation for the order number or opens the vehicle page. The components hold no state of
 * their own, so what they show depends on the order passed in and on fixed texts.
 */
import { useNavigation } from '@react-navigation/native';
import { OrderTrackerStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { CustomerStatus, PickupType } from '../../models';
import { setOrderPickupStatus, setOrderPickupType } from '../../operations';
import {
  setBopisPickupTypeAnalyticsEvent,
  userHasArrivedBOPISInteractionEvent,
  userIsOnTheWayBOPISInteractionEvent,
} from '../events';
import type { TrackedOrder } from '../trackedOrder';
import { StatusTexts } from './StatusTexts';

/** Asks how the shopper wants to pick up the order. */
export function ReadyForPickupOptionState({ orderNumber, order }: TrackedOrder) {
  const dispatch = useAppDispatch();
  // The event is recorded before the request is sent, so a choice counts even if the store never
  // receives it.
  function choose(type: number) {
    setBopisPickupTypeAnalyticsEvent(type);
    dispatch(setOrderPickupType({ type, orderNumber }));
  }
  return (
    <>
      <StatusTexts
        text="How would you like to pick up your order?"
        title={'Your order is ready\nfor pickup'}
      />
      <GlobalButton onPress={() => choose(PickupType.IN_STORE)} title="In-store pickup" />
      <GlobalButton
        disabled={!order.isCurbsidePickupAvailable}
        onPress={() => choose(PickupType.CURBSIDE)}
        title="Curbside pickup"
        variant="tertiary"
      />
    </>
  );
}

function useCheckIn(orderNumber: string) {
  const dispatch = useAppDispatch();
  return {
    leave() {
      userIsOnTheWayBOPISInteractionEvent();
      dispatch(setOrderPickupStatus({ status: CustomerStatus.ON_THE_WAY, orderNumber }));
    },
    arrive() {
      userHasArrivedBOPISInteractionEvent();
      dispatch(setOrderPickupStatus({ status: CustomerStatus.ARRIVED, orderNumber }));
    },
  };
}

export function ReadyForPickupInStoreState({ orderNumber }: TrackedOrder) {
  const { leave, arrive } = useCheckIn(orderNumber);
  return (
    <>
      <StatusTexts
        text={"Let us know when you're on your way\nand we'll get it ready for you."}
        title={'Your order is ready\nfor pickup'}
      />
      <GlobalButton onPress={leave} title="I'm on my way" />
      <GlobalButton onPress={arrive} title="I'm here" variant="tertiary" />
    </>
  );
}

export function OnTheWayInStoreState({ orderNumber }: TrackedOrder) {
  const { arrive } = useCheckIn(orderNumber);
  return (
    <>
      <StatusTexts
        text={"Let us know when you arrive and\nwe'll display your in-store screen."}
        title="We'll see you soon"
      />
      <GlobalButton onPress={arrive} title="I'm here" />
    </>
  );
}

/** Asks about the car before the shopper leaves for the store. */
export function ReadyForPickupCurbsideState({ orderNumber }: TrackedOrder) {
  const navigation = useNavigation();
  // Unlike `leave` in `useCheckIn`, this sends no status. The order stays as it is until the car
  // is saved on the next page, which then closes itself because of `closeOnComplete`.
  function leave() {
    userIsOnTheWayBOPISInteractionEvent();
    navigation.navigate(OrderTrackerStackScreens.VEHICLE_DESCRIPTION, {
      orderNumber,
      closeOnComplete: true,
    });
  }
  return (
    <>
      <StatusTexts
        text={"Let us know when you're on your way\nand we'll prepare your order."}
        title="Your order is ready for pickup"
      />
      <GlobalButton onPress={leave} title="I'm on my way" />
    </>
  );
}
