/*
 * Draws the inputs for a car: a row of types, a row of colors and a switch for keeping the car for
 * later orders. It holds no state; values and setters come from `vehicle`, so the parent must pass
 * the same object to its save button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Hr } from '@/ui/headers/Hr';
import { PageDivider } from '@/ui/headers/PageDivider';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { ImageScrollSelect } from './ImageScrollSelect';
import type { VehicleChoice } from './useVehicleChoice';

/**
 * Used as both the visible and the spoken label, so that the two can't drift apart.
 */
const KEEP = 'Save this for future curbsides';

interface VehicleFieldsProps {
  vehicle: VehicleChoice;
  /**
   * The vehicle page turns the titles on, while the tracker leaves them out.
   */
  hasTitles?: boolean;
}

export const VehicleFields = ({ vehicle, hasTitles = false }: VehicleFieldsProps) => (
  <View style={styles.fields}>
    {hasTitles && <Title text="type" />}
    <ImageScrollSelect
      onSelect={vehicle.setType}
      options={SelectOptions.vehicleTypes}
      selectedValue={vehicle.type}
    />
    {hasTitles && <Title text="color" />}
    <ImageScrollSelect
      onSelect={vehicle.setColor}
      options={SelectOptions.vehicleColors}
      selectedValue={vehicle.color}
    />
    <View style={styles.switch}>
      <ToggleSwitch onToggle={vehicle.setIsKept} spokenLabel={KEEP} value={vehicle.isKept}>
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          {KEEP}
        </Text>
      </ToggleSwitch>
    </View>
  </View>
);

const Title = ({ text }: { text: string }) => (
  <View>
    <Hr inset marginVertical={0} />
    <PageDivider paddingTop={Spacing.X1} title={text} />
  </View>
);

/**
 * `flexShrink` lets a long or enlarged label wrap beside the switch instead of running off the
 * page.
 */
const styles = StyleSheet.create({
  fields: { gap: Spacing.X4 },
  switch: { padding: Spacing.GUTTER },
  label: { ...BodyTextStyles.medium, flexShrink: 1, marginLeft: Spacing.X3 },
});
