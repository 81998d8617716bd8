import { perWorld, type World } from '../world';
import { MANY } from './giftCards';

interface WalletEntry {
  id: string;
  number: string;
  isPrimary: boolean;
  dateUploaded: string;
}

/** The gift cards that customers start with. The first one is the primary card. */
const INITIAL_CARDS: Record<string, string[]> = {
  'casey.cardwell': ['6006490000000000025', '6006490000000000017', '6006490000000000058'],
  'flynn.fuller': ['6006490000000000041'],
  'gwen.gifford': [
    '6006490000000000074',
    '6006490000000000066',
    '6006490000000000082',
    '6006490000000000090',
    ...MANY,
  ],
};

const wallets = perWorld(() => new Map<string, WalletEntry[]>());

/** The gift cards that a customer has saved. */
export function walletOf(world: World, customerId: string): WalletEntry[] {
  const held = wallets(world).get(customerId);
  if (held) return held;
  const wallet: WalletEntry[] = [];
  wallets(world).set(customerId, wallet);
  for (const number of INITIAL_CARDS[customerId] ?? []) saveCard(world, customerId, number);
  return wallet;
}

/** Saves a card, unless the customer has it already. */
export function saveCard(world: World, customerId: string, number: string): void {
  const wallet = walletOf(world, customerId);
  if (wallet.some((entry) => entry.number === number)) return;
  wallet.push({
    id: `wallet-${number.slice(-4)}`,
    number,
    isPrimary: wallet.length === 0,
    dateUploaded: world.now().toISOString(),
  });
}

export function removeCard(world: World, customerId: string, number: string): void {
  const wallet = walletOf(world, customerId);
  const at = wallet.findIndex((entry) => entry.number === number);
  if (at >= 0) wallet.splice(at, 1);
}
