import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { useVehicleChoice } from './useVehicleChoice';
import { VehicleFields } from './VehicleFields';

/** Closes once the store knows which car to look for. */
export function VehicleDescriptionScreen() {
  const { orderNumber } = useRoute<RouteProp<{ Vehicle: { orderNumber: string } }>>().params;
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const vehicle = useVehicleChoice(orderNumber);
  const close = whileOpen(() => navigation.goBack());

  async function save() {
    if (await vehicle.save()) close();
  }
  return (
    <View style={styles.page}>
      <GlobalHeader
        backIconVariant="close"
        textAlign="center"
        title="Curbside Pickup"
        titleStyle="secondary"
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
          Vehicle Description
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          How can we find you?
        </Text>
        <VehicleFields hasTitles vehicle={vehicle} />
      </ScrollView>
      <BottomBar>
        <GlobalButton
          disabled={vehicle.isPending}
          onPress={save}
          renderIcon={buttonSpinner(vehicle.isPending)}
          title="Continue"
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { gap: Spacing.X2, paddingVertical: Spacing.X6 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.large, color: Colors.NEUTRAL_DARK, textAlign: 'center' },
});
