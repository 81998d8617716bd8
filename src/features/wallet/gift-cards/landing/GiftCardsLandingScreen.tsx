/*
 * The landing page for gift cards: a header with an add button above the saved cards. The button
 * sits outside the part that loads, so a card can be added even while the list is loading or has
 * failed.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AccountStackScreens } from '@/core/routes';
import { IconButton } from '@/ui/buttons/IconButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { GiftCardsAuthView } from './GiftCardsAuthView';

export function GiftCardsLandingScreen() {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <PageHeader
        renderRight={() => (
          <IconButton
            label="add new card"
            onPress={() => navigation.navigate(AccountStackScreens.ADD_GIFTCARD)}
          >
            <Icons.Plus color={Colors.NEUTRAL_DARKEST} size={24} />
          </IconButton>
        )}
        title="Gift Cards"
      />
      <GiftCardsAuthView />
    </View>
  );
}

/**
 * `flex: 1` gives the list and the empty view a height to fill, and the grey sets off the white
 * rows.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
