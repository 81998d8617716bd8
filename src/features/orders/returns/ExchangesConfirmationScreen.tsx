/*
 * Shows the last step of a return: a thank-you with the order number, and what to do with the
 * label that comes by email. The order number arrives as a route parameter, and nothing is loaded
 * or sent here. Both ways out lead to the account tab, either to the account page or to the
 * details of the order.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AccountStackScreens, BottomTabs, type ExchangesStackScreens } from '@/core/routes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { StepperProgressBar } from '@/ui/controls/StepperProgressBar';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Icons } from '@/ui/icons/Icons';
import { BottomBar } from '@/ui/screens/BottomBar';
import { openOnTab } from '@/ui/screens/navigation';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { useParams } from '@/ui/screens/useParams';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * Makes `orderNumber` a required parameter of this route, so code that navigates here must supply
 * it.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExchangesStackScreens.CONFIRMATION]: { orderNumber: string };
  }
}

/** Confirms a return. The shopper can't go back to its questions from here. */
export function ExchangesConfirmationScreen() {
  const { orderNumber } = useParams<typeof ExchangesStackScreens.CONFIRMATION>();
  const navigation = useNavigation();
  // Without this, going back would return the shopper to the questions of a return that is already
  // confirmed.
  useBackPrevention();
  // Shared by the close icon in the header and the Close button, so both end on the same screen.
  // The header needs `overrideBackFunction` along with it, as its icon would otherwise stand for
  // going back.
  const leave = () => openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.ACCOUNT);
  // Passes the order number on, because the details screen has to know which order to show.
  const openOrder = () =>
    openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.ORDER_DETAILS, { orderNumber });
  // A progress of 1 stands for the full bar, as the value is a fraction: half the way would be
  // 0.5.
  return (
    <View style={styles.page}>
      <PageHeader
        backIconVariant="close"
        onGoBackFunction={leave}
        overrideBackFunction
        title="Make a return"
      />
      <StepperProgressBar progressAsDecimal={1} />
      <ScrollView contentContainerStyle={styles.panels}>
        <View style={styles.panel}>
          <Icons.CircleCheck color={Colors.GREEN} size={60} />
          <Heading style={styles.title}>Thank You</Heading>
          <Line text="Your return is confirmed" />
          <Line text={`Order #${orderNumber}`} />
        </View>
        <View style={styles.panel}>
          <SectionHeader title="Next Steps" />
          <Line text="Check your email for a return label" />
          <Line text="An email was sent with a prepaid return label. Package your items in a USPS-approved shipping container, attach the label, and drop at your nearest USPS location." />
        </View>
      </ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <GlobalButton onPress={openOrder} title="View Return Details" variant="tertiary" />
          <GlobalButton onPress={leave} title="Close" />
        </View>
      </BottomBar>
    </View>
  );
}

/**
 * Centred text that grows with the phone's font setting up to 1.5 times its size, so that large
 * settings don't break the layout.
 */
const Line = ({ text }: { text: string }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.GRAY_100 },
  panels: { gap: Spacing.X2 },
  panel: {
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  title: HeadingTextStyles.title2,
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  buttons: { gap: Spacing.X3 },
});
