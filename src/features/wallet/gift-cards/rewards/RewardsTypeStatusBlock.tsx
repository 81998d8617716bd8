/*
 * Draws a notice with a link to the settings, or nothing at all. Two facts about the account in
 * the store decide which, so the notice goes away by itself when they change.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import type { AppRoutes } from '@/core/routeParams';
import { AccountStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/** Says how to turn on digital rewards if they are off. Only linked cards have settings for that. */
export function RewardsTypeStatusBlock() {
  const navigation = useNavigation();
  // The block isn't tied to one screen: it takes the name of the route it is drawn on and passes
  // it to the settings as returnScreen.
  const { name: returnScreen } = useRoute<RouteProp<AppRoutes>>();
  const isEnabled = useAppSelector(selectHasDigitalRewardsEnabled);
  const isLinked = useAppSelector(selectHasLinkedAccount);
  // Only one of the four cases shows the notice: rewards off and a card linked. The return has to
  // stay below the hooks, because React needs them to run in the same order on each render.
  if (isEnabled || !isLinked) return null;
  return (
    <View style={styles.notice}>
      <View style={styles.mark}>
        <Icons.Slash color={Colors.WHITE} size={20} />
      </View>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        You are not enrolled in Digital Rewards. To turn them on again,{' '}
        <Text
          onPress={() => navigation.navigate(AccountStackScreens.VISA_SETTINGS, { returnScreen })}
          role="link"
          style={styles.link}
        >
          Update Settings
        </Text>
      </Text>
    </View>
  );
}

/**
 * A radius of half the side, 15 of 30, makes the mark a circle. The text takes the rest of the row
 * and wraps there.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.X3,
    borderRadius: 10,
    backgroundColor: Colors.GRAY_50,
  },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  text: { ...BodyTextStyles.small, flex: 1 },
  link: { color: Colors.BRAND_PRIMARY, textDecorationLine: 'underline' },
});
