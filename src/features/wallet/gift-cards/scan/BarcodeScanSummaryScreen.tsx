/*
 * Shows the cards added in a series of scans and their total, and lets the shopper scan more or
 * finish. The page rests on the list of recently uploaded numbers in the store, from which the
 * selectors make the rows and the total. It also reads the wallet, because a row has no details
 * until its card has loaded. The list outlives the page until finish clears it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { AccountStackScreens, BottomTabs } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { BottomBar } from '@/ui/screens/BottomBar';
import { replaceOnTab } from '@/ui/screens/navigation';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useBackKeyPrevention } from '@/ui/screens/useBackKeyPrevention';
import { useClose } from '@/ui/screens/useClose';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { batchAddGiftCardEvent } from '../events';
import { getGiftCards } from '../operations';
import {
  selectRecentlyUploadedGiftCardSummaries,
  selectRecentlyUploadedGiftCardsTotal,
} from '../selectors';
import { clearRecentlyUploadedGiftCardNumbers } from '../slice';
import { GiftCardInformationSummaryRow } from './GiftCardInformationSummaryRow';

/** The summary of cards that were added one after the other. */
export function BarcodeScanSummaryScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useClose();
  const cards = useAppSelector(selectRecentlyUploadedGiftCardSummaries);
  const total = useAppSelector(selectRecentlyUploadedGiftCardsTotal);
  // Besides the loading itself, this supplies the state of failure and the function to try again
  // for the error box.
  const wallet = useRead(getGiftCards, undefined);
  // The page lists card numbers with their balances, so it shouldn't end up in a screenshot.
  usePreventScreenCapture();
  // Leaving is left to the buttons on the page, which settle whether the series goes on or ends.
  useBackKeyPrevention();

  // Ends the series. The event is sent only if there are cards, with their number, such as 3 for
  // three rows. Clearing the list makes the next series start from zero; Upload More doesn't clear
  // it, so there the count goes on. The landing page then replaces what is on the account tab.
  function finish() {
    if (cards.length > 0) batchAddGiftCardEvent(cards.length);
    dispatch(clearRecentlyUploadedGiftCardNumbers());
    replaceOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.GIFTCARD_LANDING);
  }

  // The error appears only while there is no total, so a failed reload doesn't put a message above
  // figures that are already there. Until the total is known, a space stands in for it and keeps
  // the height of its line, so that the text below doesn't jump.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader backText="Cancel" title="Add Gift Card" />
      <ErrorBox
        message={wallet.hasFailed && !total ? UIMessages.GENERIC_ERROR : ''}
        onPress={wallet.load}
      />
      <SteadyScrollView contentContainerStyle={styles.page}>
        <View style={styles.block}>
          <SectionHeader title="Total" />
          <Text maxFontSizeMultiplier={1.5} style={styles.total}>
            {total || ' '}
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            This will be added to your gift card balance instantly.
          </Text>
        </View>
        <View style={styles.block}>
          <SectionHeader subtitle={`${cards.length} gift cards`} title="Success" />
          <View style={styles.cards}>
            {cards.map((card, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a card may be listed twice
              <GiftCardInformationSummaryRow cardInfo={card} key={at} />
            ))}
          </View>
        </View>
      </SteadyScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <View style={LayoutStyles.fill}>
            <GlobalButton onPress={close} title="Upload More" variant="tertiary" />
          </View>
          <View style={LayoutStyles.fill}>
            <GlobalButton onPress={finish} title="Done" />
          </View>
        </View>
      </BottomBar>
    </View>
  );
}

/**
 * The gap separates the two white blocks. The buttons share the width of the bar equally, because
 * each sits in a view that fills.
 */
const styles = StyleSheet.create({
  page: { gap: Spacing.X2 },
  block: {
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X6,
    backgroundColor: Colors.WHITE,
  },
  total: {
    ...HeadingTextStyles.title1,
    marginTop: Spacing.X4,
    color: Colors.TEXT,
    textAlign: 'center',
  },
  text: {
    ...BodyTextStyles.medium,
    marginTop: Spacing.X2,
    color: Colors.TEXT,
    textAlign: 'center',
  },
  cards: { marginTop: Spacing.X5 },
  buttons: { flexDirection: 'row', gap: Spacing.X2 },
});
