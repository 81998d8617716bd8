/*
 * Takes a parking spot of up to three characters and sends it together with the status ARRIVED in
 * one operation, so the store learns of both at once. The text lives only in this component until
 * then, and is lost if the component is removed.
 */
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY, FONT_SIZE } from '@/ui/theme/type';
import { CustomerStatus } from '../../models';
import { setOrderPickupStatus } from '../../operations';
import { StatusTexts } from '../states/StatusTexts';
import { CheckInButton } from './CheckInButton';

/** Asks for the parking spot and tells the store. */
export function OnTheWayCurbsideState({ orderNumber }: { orderNumber: string }) {
  const dispatch = useAppDispatch();
  // Blanks alone don't count as a spot: "  " trims to nothing and keeps the button disabled, while
  // "A7" enables it.
  const [location, setLocation] = useState('');
  return (
    <>
      <StatusTexts text="Tell us what parking spot you are in." title="Curbside check-in" />
      <TextInput
        accessibilityLabel="Parking spot"
        maxFontSizeMultiplier={1.5}
        maxLength={3}
        onChangeText={setLocation}
        style={styles.spot}
        value={location}
      />
      <CheckInButton
        disabled={!location.trim()}
        onPress={() =>
          dispatch(setOrderPickupStatus({ status: CustomerStatus.ARRIVED, orderNumber, location }))
        }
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
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.HEADER.XL,
    textAlign: 'center',
  },
});
