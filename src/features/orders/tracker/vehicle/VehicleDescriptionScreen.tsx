/*
 * Draws a page of its own for describing the car. One `useVehicleChoice` result is shared by the
 * fields, which change it, and the button, which saves it, so both work on the same choice. The
 * route's parameters name the order and decide whether the page closes after saving.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OrderTrackerStackScreens } from '@/core/routes';
import { PageHeader } from '@/ui/headers/PageHeader';
import { BottomBar } from '@/ui/screens/BottomBar';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { SaveVehicleButton } from './SaveVehicleButton';
import { useVehicleChoice } from './useVehicleChoice';
import { VehicleFields } from './VehicleFields';
import { VehicleTexts } from './VehicleTexts';

/**
 * Adds this page's parameters to the shared `RouteParams` interface, which gives them a type under
 * the route's name.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [OrderTrackerStackScreens.VEHICLE_DESCRIPTION]: {
      orderNumber: string;
      /** Close the page after the car was saved. */
      closeOnComplete?: boolean;
    };
  }
}

/** Asks about the car, so that the store can find it. */
export function VehicleDescriptionScreen() {
  const { orderNumber, closeOnComplete = false } =
    useParams<typeof OrderTrackerStackScreens.VEHICLE_DESCRIPTION>();
  const navigation = useNavigation();
  // Saving takes a while and the shopper may leave meanwhile, so going back is wrapped in
  // `useWhileOpen` rather than called directly.
  const close = useWhileOpen()(() => navigation.goBack());
  const vehicle = useVehicleChoice(orderNumber);
  return (
    <View style={styles.page}>
      <PageHeader backIconVariant="close" title="Curbside Pickup" />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <VehicleTexts text="How can we find you?" title="Vehicle Description" />
        <VehicleFields hasTitles vehicle={vehicle} />
      </ScrollView>
      <BottomBar>
        <SaveVehicleButton onSaved={closeOnComplete ? close : undefined} vehicle={vehicle} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { gap: Spacing.X2, paddingVertical: Spacing.X6 },
});
