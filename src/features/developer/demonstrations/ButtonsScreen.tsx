/*
 * Shows the app's buttons side by side so that their looks can be compared. `ButtonGroup` draws
 * one look in three variants, and the screen repeats it for five looks, which makes 15 large
 * buttons. Two small buttons and a hold button follow.
 */
import { ScrollView, View } from 'react-native';
import { SystemAlert } from '@/platform/alerts';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { DeveloperStyles } from '../developerStyles';
import { LongPressButton } from './LongPressButton';

/**
 * Most buttons here are only for looking at, but `onPress` still needs a function.
 */
const doNothing = () => {};
/**
 * The icon helpers take the colour as an argument, so the button that draws the icon decides it.
 */
const truck = (color: string) => <Icons.Truck color={color} />;
const spinner = (color: string) => <LoadingIndicator color={color} />;
/**
 * Has a fixed size of 16 for the small button, where `spinner` uses the indicator's default size.
 */
const smallSpinner = (color: string) => <LoadingIndicator color={color} size={16} />;

/**
 * The hold button at the end is the only one that does something: it shows an alert after being
 * held for its default time of 2000 ms.
 */
export function ButtonsScreen() {
  return (
    <>
      <PageHeader title="Buttons" />
      <ScrollView>
        <View style={DeveloperStyles.container}>
          <ButtonGroup />
          <ButtonGroup disabled />
          <ButtonGroup renderIcon={truck} />
          <ButtonGroup isLoading renderIcon={spinner} />
          <ButtonGroup renderEndIcon={truck} />
          <View style={DeveloperStyles.row}>
            <SmallButton onPress={doNothing} title="Small button" />
          </View>
          <View style={DeveloperStyles.row}>
            <SmallButton
              disabled
              onPress={doNothing}
              renderIcon={smallSpinner}
              title="Small button"
            />
          </View>
          <View style={DeveloperStyles.rowLast}>
            <LongPressButton
              completeLabel="Redeemed!"
              defaultLabel="Hold to Redeem"
              heldLabel="Redeeming..."
              onPressComplete={() => SystemAlert.show('redeemed!')}
            />
          </View>
        </View>
      </ScrollView>
    </>
  );
}

/**
 * The type leaves out the three props that the group sets itself, so a caller can only change the
 * look that all three variants share.
 */
function ButtonGroup(look: Omit<GlobalButtonProps, 'onPress' | 'title' | 'variant'>) {
  return (
    <>
      <View style={DeveloperStyles.row}>
        <GlobalButton {...look} onPress={doNothing} title="Primary" />
      </View>
      <View style={DeveloperStyles.row}>
        <GlobalButton {...look} onPress={doNothing} title="Secondary" variant="secondary" />
      </View>
      <View style={DeveloperStyles.rowEnd}>
        <GlobalButton {...look} onPress={doNothing} title="Tertiary" variant="tertiary" />
      </View>
    </>
  );
}
