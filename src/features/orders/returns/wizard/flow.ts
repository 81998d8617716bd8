import { sumAmounts } from '@/core/format/money';
import type { RefundMethod, ReturnItem, ReturnLine } from '../models';

/** The steps from a chosen item to a return. */
export const ExchangeFlowBlockNames = {
  QUANTITY: 'quantity',
  RETURN_OPTION: 'return option',
  EXCHANGE_PRODUCT: 'exchange product',
  FULFILLMENT_METHOD: 'fulfillment method',
  SUMMARY: 'summary',
  REFUND: 'refund',
} as const;
type Step = (typeof ExchangeFlowBlockNames)[keyof typeof ExchangeFlowBlockNames];

const { QUANTITY, RETURN_OPTION, EXCHANGE_PRODUCT, FULFILLMENT_METHOD, SUMMARY } =
  ExchangeFlowBlockNames;

/** What the shopper wants for a piece: money, another variant, or the same again. */
export type Wish = 'RETURN' | 'EXCHANGE' | 'REPLACEMENT';

/** One piece that comes back. */
export interface Piece {
  wish?: Wish;
  /** What is sent for it. */
  newSku?: string;
}

export interface ReturnDetails {
  quantity: number;
  reason: string;
  note: string;
}

interface ReturnedItem {
  product: ReturnItem;
  /** Until the shopper has said how many come back, and why. */
  details?: ReturnDetails;
  pieces: Piece[];
}

/** How far the shopper is with the chosen items. Each piece of each item has its turn. */
export interface Flow {
  step: Step;
  items: ReturnedItem[];
  itemIndex: number;
  pieceIndex: number;
  /** Once the shopper has chosen one. */
  refundMethod?: RefundMethod;
}

export const startFlow = (products: ReturnItem[]): Flow => ({
  step: QUANTITY,
  items: products.map((product) => ({ product, pieces: [] })),
  itemIndex: 0,
  pieceIndex: 0,
});

export const currentItem = ({ items, itemIndex }: Flow): ReturnedItem =>
  items[itemIndex] as ReturnedItem;

export const currentPiece = (flow: Flow): Piece => currentItem(flow).pieces[flow.pieceIndex] ?? {};

/** The id that a product is loaded by. */
export const productIdOf = ({ bean, partNumber }: ReturnItem): string => bean || partNumber;

// On

const newPieces = (quantity: number): Piece[] =>
  Array.from({ length: Math.max(1, quantity) }, () => ({}));

/** Begins with the pieces of an item. What was said of later items' pieces is asked again. */
export const saveDetails = (flow: Flow, details: ReturnDetails): Flow => ({
  ...flow,
  step: RETURN_OPTION,
  pieceIndex: 0,
  items: flow.items.map((item, index) => {
    if (index < flow.itemIndex) return item;
    if (index > flow.itemIndex) return { ...item, pieces: [] };
    return { ...item, details, pieces: newPieces(details.quantity) };
  }),
});

const replaced = <T>(list: readonly T[], at: number, entry: T): T[] =>
  list.map((one, index) => (index === at ? entry : one));

function withPiece(flow: Flow, piece: Piece): Flow {
  const item = currentItem(flow);
  const pieces = replaced(item.pieces, flow.pieceIndex, piece);
  return { ...flow, items: replaced(flow.items, flow.itemIndex, { ...item, pieces }) };
}

/** To the next piece, the next item or the summary. */
export function advance(flow: Flow): Flow {
  if (flow.pieceIndex + 1 < currentItem(flow).pieces.length) {
    return { ...flow, step: RETURN_OPTION, pieceIndex: flow.pieceIndex + 1 };
  }
  if (flow.itemIndex + 1 < flow.items.length) {
    return { ...flow, step: QUANTITY, itemIndex: flow.itemIndex + 1, pieceIndex: 0 };
  }
  return { ...flow, step: SUMMARY };
}

export function chooseWish(flow: Flow, wish: Wish): Flow {
  if (wish === 'RETURN') return advance(withPiece(flow, { wish }));
  if (wish === 'EXCHANGE') return { ...withPiece(flow, { wish }), step: EXCHANGE_PRODUCT };
  return chooseExchange(withPiece(flow, { wish }), productIdOf(currentItem(flow).product));
}

/** Has another article sent for the piece. */
export const chooseExchange = (flow: Flow, newSku: string): Flow => ({
  ...withPiece(flow, { ...currentPiece(flow), newSku }),
  step: FULFILLMENT_METHOD,
});

// Back

/** The last thing that was asked about a piece. */
const lastStepOf = (flow: Flow): Flow => ({
  ...flow,
  step: currentPiece(flow).newSku ? FULFILLMENT_METHOD : RETURN_OPTION,
});

/** One step back; nothing at the first. */
export function goBack(flow: Flow): Flow {
  const { step, itemIndex, pieceIndex } = flow;
  const piece = currentPiece(flow);
  switch (step) {
    case QUANTITY: {
      const former = flow.items[itemIndex - 1];
      if (!former) return flow;
      return lastStepOf({
        ...flow,
        itemIndex: itemIndex - 1,
        pieceIndex: former.pieces.length - 1,
      });
    }
    case RETURN_OPTION:
      return pieceIndex === 0
        ? { ...flow, step: QUANTITY }
        : lastStepOf({ ...flow, pieceIndex: pieceIndex - 1 });
    case EXCHANGE_PRODUCT:
      return { ...flow, step: RETURN_OPTION };
    case FULFILLMENT_METHOD:
      return {
        ...withPiece(flow, { wish: piece.wish }),
        step: piece.wish === 'REPLACEMENT' ? RETURN_OPTION : EXCHANGE_PRODUCT,
      };
    case SUMMARY:
      return lastStepOf(flow);
    default:
      return { ...flow, step: SUMMARY };
  }
}

// What comes of it

/** Every piece, with the item that it is one of. */
export const allPieces = ({ items }: Flow) =>
  items.flatMap(({ product, pieces }) => pieces.map((piece) => ({ product, ...piece })));

interface Priced {
  product: ReturnItem;
}

/** What pieces have cost, with their tax. */
export function totalsOf(pieces: Priced[]) {
  const subtotal = sumAmounts(...pieces.map(({ product }) => product.unitPrice));
  const tax = sumAmounts(...pieces.map(({ product }) => product.unitTax));
  return { subtotal, tax, total: sumAmounts(subtotal, tax) };
}

/** The price and tax of the pieces for which nothing is sent. */
export const refundOf = (flow: Flow): number =>
  totalsOf(allPieces(flow).filter(({ newSku }) => !newSku)).total;

const isAlike = (one: Piece, other?: Piece): boolean =>
  one.wish === other?.wish && one.newSku === other?.newSku;

/** Pieces of one item in a row that the shopper wants the same for. */
export const groupsOf = ({ items }: Flow) =>
  items.flatMap(({ product, details, pieces }) => {
    const groups: (Piece & { quantity: number })[] = [];
    for (const piece of pieces) {
      const last = groups.at(-1);
      if (last && isAlike(piece, last)) last.quantity += 1;
      else groups.push({ ...piece, quantity: 1 });
    }
    return groups.map((group) => ({ ...group, product, details }));
  });

/** The rows of the summary. A piece like the one before it counts with the first row of its kind. */
export const summaryOf = ({ items }: Flow) =>
  items.flatMap(({ product, pieces }) => {
    const rows: (Piece & { quantity: number })[] = [];
    pieces.forEach((piece, at) => {
      const row = isAlike(piece, pieces[at - 1]) && rows.find((one) => isAlike(piece, one));
      if (row) row.quantity += 1;
      else rows.push({ ...piece, quantity: 1 });
    });
    return rows.map((row) => ({ ...row, product }));
  });

/** The return as the service takes it. */
export const linesOf = (flow: Flow): ReturnLine[] =>
  groupsOf(flow).map(({ product, details, newSku, quantity }) => ({
    type: newSku ? 'EXCHANGE' : 'RETURN',
    sku: product.partNumber,
    newSku: newSku ?? null,
    reasonCode: details?.reason ?? '',
    note: details?.note ?? '',
    quantity,
    isDefective: false,
  }));

/** From nothing to all. */
export function progressOf({ step, items, itemIndex }: Flow): number {
  if (step === SUMMARY) return 0.8;
  if (step === ExchangeFlowBlockNames.REFUND) return 0.9;
  return ((itemIndex + 1) / items.length) * 0.6;
}
