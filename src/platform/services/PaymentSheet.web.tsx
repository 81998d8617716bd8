/*
 * Shows a payment sheet in the browser that offers test cards, saved methods and other methods.
 * Above a Cancel button that is there at all times, it shows a spinner while the app is busy, else
 * the redirect page if there is one, else the ways to pay. The steps are driven by the parent's
 * props: the choice goes out through `onPay`, and what the redirect page reports goes out through
 * `onReturn`. The sheet itself only remembers the chosen method and whether to store it, and
 * forgets both when the ways to pay make room for another step.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { GuardedWebView } from '../web-views/GuardedWebView';
import type { PaymentConfiguration, PaymentData, PaymentMethods } from './payments';

/**
 * The label is also the React key of a choice, and is compared to find the ticked one.
 */
type Choice = { label: string; paymentMethod: PaymentData['paymentMethod'] };

/**
 * Despite the field names, nothing is encrypted here: the number 4111111111111111 is sent as
 * `test_4111111111111111`. The cards differ only in label and number.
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

const TEST_CARDS = {
  title: 'Test cards',
  choices: [
    testCard('New card ending in 1111', '4111111111111111'),
    testCard('New card that is refused', '4000000000000002'),
    testCard('New card that the bank looks at first', '4000000000000077'),
  ],
};

interface Group {
  title: string;
  choices: Choice[];
}

/**
 * Saved methods come first, so that one of them is chosen at the start. A group may be empty, and
 * is then left out when the groups are drawn.
 */
function groupsOf({ paymentMethods, storedPaymentMethods = [] }: PaymentMethods): Group[] {
  // Only some stored methods have a `lastFour`. With the name "Card" and 1111, the label is "Card
  // ending in 1111", and without the digits it is "My Card account". Only the type and the id are
  // passed on for payment.
  const stored = storedPaymentMethods.map(({ id, type, name, ...card }) => ({
    label: 'lastFour' in card ? `${name} ending in ${card.lastFour}` : `My ${name} account`,
    paymentMethod: { type, storedPaymentMethodId: id },
  }));
  // New cards have the type `scheme`. They are left out because the test cards take their place.
  const others = paymentMethods
    .filter(({ type }) => type !== 'scheme')
    .map(({ type, name }) => ({ label: name, paymentMethod: { type } }));
  return [{ title: 'Saved', choices: stored }, TEST_CARDS, { title: 'Other', choices: others }];
}

type ButtonProps = { label: string; isMain?: boolean; onPress: () => void };

/**
 * The main button needs its own pressed color, because its white label would hardly show on the
 * light gray of the others.
 */
function Button({ label, isMain, onPress }: ButtonProps) {
  return (
    <Pressable
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        styles.button,
        isMain && styles.main,
        pressed && (isMain ? styles.mainPressed : styles.pressed),
      ]}
    >
      <Text style={[styles.buttonLabel, isMain && styles.mainLabel]}>{label}</Text>
    </Pressable>
  );
}

type TickProps = {
  label: string;
  role: 'radio' | 'checkbox';
  isTicked: boolean;
  onPress: () => void;
};

/**
 * The mark is only drawn, so `role` and `aria-checked` tell screen readers what it is and whether
 * it is ticked. A radio button is round, a checkbox is square.
 */
function Tick({ label, role, isTicked, onPress }: TickProps) {
  return (
    <Pressable
      aria-checked={isTicked}
      onPress={onPress}
      role={role}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.mark, role === 'radio' && styles.round, isTicked && styles.ticked]}>
        {isTicked && <View style={[styles.dot, role === 'radio' && styles.round]} />}
      </View>
      <Text style={styles.text}>{label}</Text>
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
  /**
   * Gets only the value of `redirectResult`, not the whole address.
   */
  onReturn: (redirectResult: string) => void;
  /**
   * Called by the Cancel button and when the modal is asked to close, even while the app is busy.
   */
  onCancel: () => void;
};

/** Replaces the provider's payment sheet. It offers test cards, and no money is paid. */
export function PaymentSheet(props: PaymentSheetProps) {
  const { redirect, isWaiting, onReturn, onCancel } = props;

  // The page may send other messages too. `new URL` throws on text that isn't a full address, so
  // that is checked first. An address that ends in `?redirectResult=abc` calls `onReturn('abc')`,
  // and one without a result is ignored.
  function receive(address: string) {
    const result = URL.canParse(address) && new URL(address).searchParams.get('redirectResult');
    if (result) onReturn(result);
  }
  // The modal is visible as long as it is rendered, so the parent closes it by no longer rendering
  // it. The `key` gives each redirect address a web view of its own.
  return (
    <Modal onRequestClose={onCancel} transparent visible>
      <View style={styles.backdrop}>
        <View aria-label="Payment" role="dialog" style={styles.sheet}>
          {isWaiting && (
            <View style={styles.waiting}>
              <ActivityIndicator color={RED} />
              <Text style={styles.text}>One moment…</Text>
            </View>
          )}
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
  const groups = paymentMethods ? groupsOf(paymentMethods) : [TEST_CARDS];
  // The first choice of the first group that isn't empty: a saved method if there is one, else the
  // first test card. This counts only when the component mounts, so methods that arrive later
  // don't change what is chosen.
  const [chosen, setChosen] = useState(groups.flatMap(({ choices }) => choices)[0]);
  const [isStored, setIsStored] = useState(false);
  // The amount is in cents, so 1299 is shown as $12.99. Without an amount, the price is $0.00.
  const price = ((config.amount?.value ?? 0) / 100).toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
  });

  const pay = () => {
    if (!chosen) return;
    const { paymentMethod } = chosen;
    // Only a new card can be stored. The tick stays when the shopper switches to a saved method,
    // so it is checked again here: a ticked box with a saved method still sends false.
    const storePaymentMethod = isStored && 'encryptedCardNumber' in paymentMethod;
    const data = { paymentMethod, storePaymentMethod, returnUrl: config.returnUrl ?? '' };
    onPay(data);
  };
  // All groups are in one radio group, because a single method is chosen across them.
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.text}>To pay</Text>
        <Text style={styles.price}>{price}</Text>
      </View>
      <Text style={styles.notice}>
        This is the sandbox’s test payment. It charges no card and moves no money.
      </Text>
      <ScrollView style={styles.ways}>
        <View aria-label="Ways to pay" role="radiogroup">
          {groups
            .filter(({ choices }) => choices.length > 0)
            .map(({ title, choices }) => (
              <View key={title}>
                <Text style={styles.title}>{title}</Text>
                {choices.map((choice) => (
                  <Tick
                    isTicked={choice.label === chosen?.label}
                    key={choice.label}
                    label={choice.label}
                    onPress={() => setChosen(choice)}
                    role="radio"
                  />
                ))}
              </View>
            ))}
        </View>
      </ScrollView>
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

const RED = '#DA1A32';
const GRAY = '#424242';

/**
 * `ways` and `page` may shrink, so on a low window they give way and the buttons stay within the
 * sheet's 96%. `round` comes after `mark` or `dot` in the style arrays, because it has to override
 * their radius: 10 is half of the mark's 20, which makes a circle.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#0008' },
  sheet: {
    gap: 8,
    width: '100%',
    maxWidth: 560,
    maxHeight: '96%',
    alignSelf: 'center',
    paddingHorizontal: 24,
    paddingVertical: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
  },
  page: { flexShrink: 1, height: 420 },
  waiting: { alignItems: 'center', gap: 12, paddingVertical: 48 },

  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  price: { fontFamily: 'Oswald-SemiBold', fontSize: 28, color: '#1d1d1d' },
  notice: {
    padding: 12,
    borderRadius: 4,
    fontFamily: 'Roboto-Regular',
    fontSize: 14,
    lineHeight: 20,
    color: '#1d1d1d',
    backgroundColor: '#fffbeb',
  },
  ways: { flexShrink: 1 },
  title: { paddingTop: 8, fontFamily: 'Roboto-Bold', fontSize: 14, color: GRAY },
  text: { flexShrink: 1, fontFamily: 'Roboto-Regular', fontSize: 16, color: '#1d1d1d' },

  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: GRAY,
  },
  ticked: { borderColor: RED },
  dot: { width: 12, height: 12, borderRadius: 2, backgroundColor: RED },
  round: { borderRadius: 10 },

  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: GRAY,
  },
  pressed: { backgroundColor: '#f2f2f2' },
  buttonLabel: {
    fontFamily: 'Oswald-SemiBold',
    fontSize: 18,
    letterSpacing: 1.05,
    textTransform: 'uppercase',
    color: GRAY,
  },
  main: { borderColor: RED, backgroundColor: RED },
  mainPressed: { backgroundColor: '#ad1217' },
  mainLabel: { color: '#fff' },
});
