import { part } from './world';

interface GiftCard {
  number: string;
  pin: string;
  balance: number;
}

/** Every gift card there is, by its number. An order takes from what is on it. */
export const giftCards = part(() => {
  const all: GiftCard[] = [
    { number: '6006490000000000017', pin: '1017', balance: 25 },
    { number: '6006490000000000025', pin: '1025', balance: 50.5 },
    { number: '6006490000000000033', pin: '1033', balance: 0 },
    { number: '6006490000000000041', pin: '1041', balance: 5000 },
  ];
  return new Map(all.map((card) => [card.number, card]));
});
