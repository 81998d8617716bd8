/*
 * Shows a modal sheet with one of three bodies: a notice while the app is busy, the page at
 * `redirect`, or a list of ways to pay. The chosen way leaves through `onPay`, and the result that
 * the redirect page reports leaves through `onReturn`; the code here sends no request itself. Its
 * parent steers it with `isWaiting` and `redirect`, and closes it by no longer rendering it,
 * because the modal is always `visible`.
 */
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { GuardedWebView } from './GuardedWebView';
import type { PaymentConfiguration, PaymentData, PaymentMethods } from './payments';

type Choice = { label: string; paymentMethod: PaymentData['paymentMethod'] };

/**
 * The `encrypted…` fields carry plain text behind `test_`, so 4111111111111111 leaves as
 * `test_4111111111111111`. `WaysToPay` tells a new card from other choices by
 * `encryptedCardNumber`.
 */
const testCard = (label: string, number: string): Choice => ({
  label,
  paymentMethod: {
    type: 'scheme',
    brand: 'visa',
    holderName: 'Test Shopper',
    encryptedCardNumber: `test_${number}`,
    encryptedExpiryMonth: 'test_03',
    encryptedExpiryYear: 'test_2030',
    encryptedSecurityCode: 'test_737',
  },
});

const NEW_CARDS = [
  testCard('New card ending in 1111', '4111111111111111'),
  testCard('New card that is refused', '4000000000000002'),
  testCard('New card that the bank looks at first', '4000000000000077'),
];

/**
 * Stored methods come first, so that one of them is chosen at the start if there are any.
 */
function choicesOf({ paymentMethods, storedPaymentMethods = [] }: PaymentMethods): Choice[] {
  // Only the type and the id are passed on; the rest serves the label. The name `Visa` with
  // `lastFour` 1234 becomes "Visa ending in 1234".
  const stored = storedPaymentMethods.map(({ id, type, name, ...card }) => ({
    label: 'lastFour' in card ? `${name} ending in ${card.lastFour}` : `My ${name} account`,
    paymentMethod: { type, storedPaymentMethodId: id },
  }));
  // `NEW_CARDS` take the place of the `scheme` entry, which has no card data to pay with.
  const others = paymentMethods
    .filter(({ type }) => type !== 'scheme')
    .map(({ type, name }) => ({ label: name, paymentMethod: { type } }));
  return [...stored, ...NEW_CARDS, ...others];
}

type ButtonProps = { label: string; isMain?: boolean; onPress: () => void };

function Button({ label, isMain, onPress }: ButtonProps) {
  return (
    <Pressable onPress={onPress} role="button" style={[styles.button, isMain && styles.main]}>
      <Text style={isMain && styles.mainLabel}>{label}</Text>
    </Pressable>
  );
}

type TickProps = {
  label: string;
  role: 'radio' | 'checkbox';
  isTicked: boolean;
  onPress: () => void;
};

function Tick({ label, role, isTicked, onPress }: TickProps) {
  return (
    <Pressable aria-checked={isTicked} onPress={onPress} role={role} style={styles.row}>
      <Text>
        {isTicked ? '●' : '○'} {label}
      </Text>
    </Pressable>
  );
}

type PaymentSheetProps = {
  config: PaymentConfiguration;
  /** Without it, only new cards are offered. */
  paymentMethods?: PaymentMethods;
  /** The page that the shopper is redirected to. */
  redirect?: string;
  /** While the app is busy, the shopper can only close the sheet. */
  isWaiting: boolean;
  onPay: (data: PaymentData) => void;
  onReturn: (redirectResult: string) => void;
  onCancel: () => void;
};

/** Replaces the provider's payment sheet. It offers test cards, and no money is paid. */
export function PaymentSheet(props: PaymentSheetProps) {
  const { redirect, isWaiting, onReturn, onCancel } = props;

  // Ignores a message that isn't a complete address, or whose `redirectResult` is absent or empty,
  // so the page stays open until a usable result comes.
  function receive(address: string) {
    const result = URL.canParse(address) && new URL(address).searchParams.get('redirectResult');
    if (result) onReturn(result);
  }
  // Waiting and redirecting both unmount `WaysToPay`, so its choice and its checkbox start afresh
  // when it comes back.
  return (
    <Modal onRequestClose={onCancel} transparent visible>
      <View style={styles.backdrop}>
        <View aria-label="Payment" role="dialog" style={styles.sheet}>
          {isWaiting && <Text>One moment…</Text>}
          {!isWaiting && redirect && (
            <View style={styles.page}>
              <GuardedWebView
                key={redirect}
                onMessage={receive}
                origins={[new URL(redirect).origin]}
                uri={redirect}
              />
            </View>
          )}
          {!isWaiting && !redirect && <WaysToPay {...props} />}
          <Button label="Cancel" onPress={onCancel} />
        </View>
      </View>
    </Modal>
  );
}

function WaysToPay({ config, paymentMethods, onPay }: PaymentSheetProps) {
  const choices = paymentMethods ? choicesOf(paymentMethods) : NEW_CARDS;
  // Holds the first choice from the time of mounting; other `paymentMethods` that come later don't
  // change it. `choicesOf` makes new objects at each render, which is why the ticks compare labels
  // instead of objects.
  const [chosen, setChosen] = useState(choices[0]);
  const [isStored, setIsStored] = useState(false);
  // The amount is in hundredths: 1999 is shown as $19.99, and a missing amount as $0.00.
  const price = `$${((config.amount?.value ?? 0) / 100).toFixed(2)}`;

  const pay = () => {
    if (!chosen) return;
    const { paymentMethod } = chosen;
    // The checkbox stays ticked when the shopper goes on to a stored method or an account, but it
    // only counts for a new card.
    const storePaymentMethod = isStored && 'encryptedCardNumber' in paymentMethod;
    const data = { paymentMethod, storePaymentMethod, returnUrl: config.returnUrl ?? '' };
    onPay(data);
  };
  return (
    <>
      {choices.map((choice) => (
        <Tick
          isTicked={choice.label === chosen?.label}
          key={choice.label}
          label={choice.label}
          onPress={() => setChosen(choice)}
          role="radio"
        />
      ))}
      {config.card?.showStorePaymentField && (
        <Tick
          isTicked={isStored}
          label="Save for my next payment"
          onPress={() => setIsStored(!isStored)}
          role="checkbox"
        />
      )}
      <Button isMain label={`Pay ${price}`} onPress={pay} />
    </>
  );
}

/**
 * The backdrop is half transparent, so the app stays visible behind the sheet.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#0008' },
  sheet: { gap: 8, padding: 24, backgroundColor: '#fff' },
  page: { height: 420 },
  row: { minHeight: 44, justifyContent: 'center' },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
  main: { backgroundColor: '#000' },
  mainLabel: { color: '#fff' },
});
