/*
 * Manages the gift cards in a customer's wallet. A wallet entry holds the card's number and
 * primary mark, while balance, PIN and activity belong to the card in `giftCards`, and the two are
 * joined by number. Routes that change the wallet end with `answer`, so the client gets its new
 * state.
 */
import { accountOf } from '../accounts';
import { bodyOf, listOf, text } from '../http/body';
import { mediaAddress, withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { book, type GiftCard, giftCards } from '../wallet/giftCards';
import { removeCard, saveCard, walletOf } from '../wallet/savedCards';

const customerOf = (c: RequestContext) => accountOf(c).record.customerId;

function answer(c: RequestContext) {
  const cards = walletOf(c.var.world, customerOf(c)).map((entry) => {
    // One entry without a matching card refuses the whole response.
    const { balance, design, isDigitalRewardsCard } = findCard(c, entry.number);
    const imageUrl = mediaAddress(`/i/quorvel/${design}`);
    return { ...entry, type: 'GIFT_CARD', balance, imageUrl, isDigitalRewardsCard };
  });
  return c.json(withMedia(c, cards));
}

const findCard = (c: RequestContext, number: string): GiftCard =>
  giftCards(c.var.world).get(number) ?? refuse(404, 'This gift card was not found.');

/** A gift card in the customer's wallet. */
function savedCard(c: RequestContext, number: string): GiftCard {
  // Checks the wallet first, so a card that exists but isn't saved there is refused too.
  const isSaved = walletOf(c.var.world, customerOf(c)).some((entry) => entry.number === number);
  return isSaved ? findCard(c, number) : refuse(404, 'This gift card is not in your wallet.');
}

export const walletRoutes = routes()
  .get('/wallet/giftCards', answer)
  .post('/wallet/giftCards', async (c) => {
    const { number, pin } = await bodyOf(c, { number: text, pin: text });
    const customerId = customerOf(c);
    // An unknown number is refused by `findCard` before the PINs are compared, and nothing is
    // saved until both checks pass.
    if (findCard(c, number).pin !== pin) refuse(400, 'The PIN doesn’t match this gift card.');
    saveCard(c.var.world, customerId, number);
    return answer(c);
  })
  .post('/wallet/giftCards/merge', async (c) => {
    const { destinationCardNumber, sourceCardNumbers } = await bodyOf(c, {
      destinationCardNumber: text,
      sourceCardNumbers: listOf(text),
    });
    const destination = savedCard(c, destinationCardNumber);
    // The set makes a source that is named twice count once. All cards are looked up before the
    // first booking, so a refusal leaves no merge half done.
    const sources = [...new Set(sourceCardNumbers)].map((number) => savedCard(c, number));
    // This compares objects, which works because `findCard` gets the same object from the map for
    // the same number.
    if (sources.includes(destination)) refuse(400, 'A gift card cannot be merged with itself.');
    const at = c.var.world.now();
    for (const source of sources) {
      // Read once before booking, so both sides carry the same amount: a balance of 20 is booked
      // as -20 on the source and 20 on the destination.
      const amount = source.balance;
      book(source, 'REDEEM', -amount, at);
      book(destination, 'FUND', amount, at);
    }
    return answer(c);
  })
  .put('/wallet/giftCards/:number/make-primary', (c) => {
    const { number } = savedCard(c, c.req.param('number'));
    // Visits all entries, because the previous primary card has to lose its mark.
    for (const entry of walletOf(c.var.world, customerOf(c))) {
      entry.isPrimary = entry.number === number;
    }
    return answer(c);
  })
  .delete('/wallet/giftCards/:number', (c) => {
    const { number } = savedCard(c, c.req.param('number'));
    removeCard(c.var.world, customerOf(c), number);
    return answer(c);
  })
  .post('/wallet/giftcards/history', async (c) => {
    const { cardNumber } = await bodyOf(c, { cardNumber: text });
    const { activity } = savedCard(c, cardNumber);
    return c.json({ success: true, responseMessage: '', details: activity });
  });
