import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectRestrictEmployeeShippingAddressEnabled } from '@/api/account/selectors';
import { addressDetailsOf, linesOf } from '@/api/addresses/addressDetails';
import { deleteAddress } from '@/api/addresses/operations';
import { selectAddress } from '@/api/addresses/selectors';
import { AddressStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { Pressable } from '@/platform/Pressable';
import { IconButton } from '@/ui/buttons/IconButton';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { Icons } from '@/ui/icons/Icons';
import { confirm } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** A saved address, with buttons to edit and delete it. */
export function AccountAddress({ id }: { id: string }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const address = useParametricSelector(selectAddress, id);
  const mayChange = !useAppSelector(selectRestrictEmployeeShippingAddressEnabled);
  if (!address) return null;

  const edit = () =>
    navigation.navigate(RootStackScreens.ADDRESSES, {
      screen: AddressStackScreens.EDIT_ADDRESS_SCREEN,
      params: { id },
    });
  const remove = () =>
    confirm('Please Confirm', 'Are you sure you want to delete this address?', 'Delete', () =>
      dispatch(deleteAddress(id)),
    );

  const { address1, primary } = address;
  return (
    <RowWrapper>
      <View style={styles.row}>
        {mayChange && (
          <IconButton aria-valuetext={address1} label="delete address" onPress={remove}>
            <Icons.Trash color={Colors.BRAND_PRIMARY} />
          </IconButton>
        )}
        <Pressable
          accessibilityRole={mayChange ? 'button' : undefined}
          disabled={!mayChange}
          onPress={edit}
          style={styles.address}
        >
          {primary && (
            <Text maxFontSizeMultiplier={1.5} style={styles.primary}>
              Primary
            </Text>
          )}
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {linesOf(addressDetailsOf(address)).join('\n')}
          </Text>
        </Pressable>
        {mayChange && (
          <IconButton aria-valuetext={address1} label="edit address" onPress={edit}>
            <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" size={24} />
          </IconButton>
        )}
      </View>
    </RowWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X5,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  address: { flex: 1, paddingVertical: Spacing.X5 },
  primary: HeadingTextStyles.title5,
  text: BodyTextStyles.medium,
});
