import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AccountStackScreens } from '@/core/routes';
import { IconButton } from '@/ui/buttons/IconButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { GiftCardsAuthView } from './GiftCardsAuthView';

/** The customer's gift cards and rewards cards. */
export function GiftCardsLandingScreen() {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <GlobalHeader
        renderRight={() => (
          <IconButton
            label="add new card"
            onPress={() => navigation.navigate(AccountStackScreens.ADD_GIFTCARD)}
          >
            <Icons.Plus color={Colors.NEUTRAL_DARKEST} size={24} />
          </IconButton>
        )}
        textAlign="center"
        title="Gift Cards"
        titleStyle="secondary"
      />
      <GiftCardsAuthView />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
