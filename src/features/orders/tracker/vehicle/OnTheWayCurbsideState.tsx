import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { Colors } from '@/ui/theme/colors';
import { FONT_SIZE } from '@/ui/theme/type';
import { CustomerStatus } from '../../models';
import { setOrderPickupStatus } from '../../operations';
import { StatusTexts } from '../states/StatusTexts';

/** Tells the store in which parking spot the shopper waits. */
export function OnTheWayCurbsideState({ orderNumber }: { orderNumber: string }) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(({ orders }) => orders.isPendingPickupStatus);
  const [location, setLocation] = useState('');
  const confirm = () =>
    dispatch(setOrderPickupStatus({ status: CustomerStatus.ARRIVED, orderNumber, location }));
  return (
    <>
      <StatusTexts text="Tell us what parking spot you are in." title="Curbside check-in" />
      <TextInput
        accessibilityLabel="Parking spot"
        maxFontSizeMultiplier={1}
        maxLength={3}
        onChangeText={setLocation}
        style={styles.spot}
        value={location}
      />
      <GlobalButton
        disabled={!location.trim() || isPending}
        onPress={confirm}
        renderIcon={buttonSpinner(isPending)}
        title="Confirm"
      />
    </>
  );
}

const styles = StyleSheet.create({
  spot: {
    alignSelf: 'center',
    width: 140,
    height: 70,
    borderColor: Colors.BRAND_PRIMARY,
    borderRadius: 4,
    borderWidth: 3,
    fontSize: FONT_SIZE.HEADER.XL,
    textAlign: 'center',
  },
});
