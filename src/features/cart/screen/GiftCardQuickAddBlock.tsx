/*
 * Offers four fixed amounts and adds a gift card in one of two ways. With an account email, a tap
 * adds the card at once, addressed to that email. Without one, a tap only chooses the amount and
 * opens the form; submitting the form adds the card with the recipient and message entered there.
 * Both ways end in the same add function, which receives the amount apart from the other details.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import { useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { Tappable } from '@/ui/buttons/Tappable';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { GiftCardQuickAddForm } from './GiftCardQuickAddForm';
import { type QuickGiftCard, useGiftCardQuickAdd } from './useGiftCardQuickAdd';

/** In dollars. */
const AMOUNTS = ['10', '25', '50', '100'];

/** Adds an emailed gift card with one tap. It is sent to the customer; guests enter a recipient. */
export function GiftCardQuickAddBlock({ scrollToTop }: { scrollToTop: () => void }) {
  // Undefined when there is no account info, in which case the shopper is treated as a guest.
  const email = useAppSelector(selectAccountInfo)?.email;
  // Used only on the guest's way. It is undefined while no amount is chosen, which also keeps the
  // form closed.
  const [chosen, setChosen] = useState<string>();
  // Keeps the entered text while the fields are hidden.
  const { control, handleSubmit } = useForm<QuickGiftCard>({
    defaultValues: { recipientEmail: '', message: '' },
  });
  const add = useGiftCardQuickAdd(scrollToTop);

  function press(amount: string) {
    if (email) {
      // This way needs no text, so a keyboard left open by another field is closed.
      Keyboard.dismiss();
      add(amount, { recipientEmail: email, message: '' });
    } else {
      // A second tap on the same amount closes the form: “25” chooses 25, “25” again clears it,
      // and “50” after “25” switches the amount while the form stays open.
      setChosen(amount === chosen ? undefined : amount);
    }
  }
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Image accessible={false} source={ImageAssets.blankGiftCard} style={styles.picture} />
        <Heading style={styles.title}>Add an E-Gift Card</Heading>
      </View>
      <ScrollView
        contentContainerStyle={styles.amounts}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        {AMOUNTS.map((amount) => {
          // An amount chosen as a guest stays in the state after signing in. The email check keeps
          // it from being highlighted, just as it hides the form.
          const isChosen = amount === chosen && !email;
          return (
            <Tappable
              aria-selected={isChosen}
              key={amount}
              onPress={() => press(amount)}
              role="button"
              style={[styles.amount, isChosen && styles.chosen]}
            >
              <Text
                maxFontSizeMultiplier={1.5}
                style={[styles.amountText, isChosen && styles.chosenText]}
              >
                ${amount}
              </Text>
            </Tappable>
          );
        })}
      </ScrollView>
      {chosen && !email && (
        <GiftCardQuickAddForm
          control={control}
          onSubmit={handleSubmit((card) => add(chosen, card))}
        />
      )}
    </View>
  );
}

/**
 * The row and its buttons both grow, so the amounts share the full width when there is room and
 * scroll sideways when there isn't.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.X4, paddingVertical: Spacing.X5, backgroundColor: Colors.WHITE },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X5,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  picture: { width: 70, height: 44, borderRadius: 4, transform: [{ rotate: '-12deg' }] },
  title: { ...HeadingTextStyles.title4, flexShrink: 1, color: Colors.TEXT },
  amounts: { flexGrow: 1, gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER_TEXT },
  amount: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.X4,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    backgroundColor: Colors.WHITE,
  },
  chosen: { borderColor: Colors.BRAND_PRIMARY, backgroundColor: Colors.BRAND_PRIMARY },
  amountText: { ...BodyTextStyles.medium, color: Colors.BLACK, fontWeight: '500' },
  chosenText: { color: Colors.WHITE },
});
