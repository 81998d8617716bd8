/*
 * Lists one button for each kind of haptic feedback, and pressing it plays that feedback. The
 * table holds everything that differs between the buttons, so a new kind needs only a new row.
 */
import { ScrollView, View } from 'react-native';
import { HapticFeedback } from '@/platform/haptics';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { DeveloperStyles } from '../developerStyles';

/**
 * `rowEnd` is for the last button in each group of three, here "Heavy" and "Error".
 */
const { row, rowEnd } = DeveloperStyles;

/**
 * Titles are also the React keys, so they must be unique. `as const` keeps each variant as a
 * literal type instead of a plain string, as the button's `variant` prop needs.
 */
const HAPTICS = [
  { title: 'Light', variant: 'primary', play: HapticFeedback.light, style: row },
  { title: 'Medium', variant: 'secondary', play: HapticFeedback.medium, style: row },
  { title: 'Heavy', variant: 'tertiary', play: HapticFeedback.heavy, style: rowEnd },
  { title: 'Success', variant: 'primary', play: HapticFeedback.success, style: row },
  { title: 'Warning', variant: 'secondary', play: HapticFeedback.warning, style: row },
  { title: 'Error', variant: 'tertiary', play: HapticFeedback.error, style: rowEnd },
] as const;

export function HapticsScreen() {
  return (
    <>
      <PageHeader title="Haptics" />
      <ScrollView>
        <View style={DeveloperStyles.container}>
          {HAPTICS.map(({ title, variant, play, style }) => (
            <View key={title} style={style}>
              <GlobalButton onPress={play} title={title} variant={variant} />
            </View>
          ))}
        </View>
      </ScrollView>
    </>
  );
}
