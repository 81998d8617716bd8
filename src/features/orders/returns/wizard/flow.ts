import { sumAmounts } from '@/core/format/money';
import type { RefundMethod, ReturnItem, ReturnLine } from '../models';

/** The steps of a return. */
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

/** For a piece, the shopper can choose a refund, another variant, or the same variant again. */
export type Wish = 'RETURN' | 'EXCHANGE' | 'REPLACEMENT';

/** A single unit of a returned item. */
export interface Piece {
  wish?: Wish;
  /** The SKU to send in exchange. */
  newSku?: string;
}

export interface ReturnDetails {
  quantity: number;
  reason: string;
  note: string;
}

interface ReturnedItem {
  product: ReturnItem;
  /** Undefined until the shopper has entered the quantity and reason. */
  details?: ReturnDetails;
  pieces: Piece[];
}

/** The shopper's progress. Each piece of each item is asked about separately. */
export interface Flow {
  step: Step;
  items: ReturnedItem[];
  itemIndex: number;
  pieceIndex: number;
  /** Undefined until the shopper has chosen one. */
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

/** The id to load the product with. */
export const productIdOf = ({ bean, partNumber }: ReturnItem): string => bean || partNumber;

// Forward

const newPieces = (quantity: number): Piece[] =>
  Array.from({ length: Math.max(1, quantity) }, () => ({}));

/**
 * Continues with the first piece of the current item. Answers about pieces of later items are
 * cleared.
 */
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

/** Continues with the next piece, the next item or the summary. */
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

/** Chooses the variant that is sent in exchange. */
export const chooseExchange = (flow: Flow, newSku: string): Flow => ({
  ...withPiece(flow, { ...currentPiece(flow), newSku }),
  step: FULFILLMENT_METHOD,
});

// Back

/** Returns to the last question about the current piece. */
const lastStepOf = (flow: Flow): Flow => ({
  ...flow,
  step: currentPiece(flow).newSku ? FULFILLMENT_METHOD : RETURN_OPTION,
});

/** Goes back one step, or stays at the first one. */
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

// Results

/** All pieces, each with its product. */
export const allPieces = ({ items }: Flow) =>
  items.flatMap(({ product, pieces }) => pieces.map((piece) => ({ product, ...piece })));

interface Priced {
  product: ReturnItem;
}

/** What the pieces cost, including tax. */
export function totalsOf(pieces: Priced[]) {
  const subtotal = sumAmounts(...pieces.map(({ product }) => product.unitPrice));
  const tax = sumAmounts(...pieces.map(({ product }) => product.unitTax));
  return { subtotal, tax, total: sumAmounts(subtotal, tax) };
}

/** The price and tax of all pieces that aren't exchanged. */
export const refundOf = (flow: Flow): number =>
  totalsOf(allPieces(flow).filter(({ newSku }) => !newSku)).total;

const isAlike = (one: Piece, other?: Piece): boolean =>
  one.wish === other?.wish && one.newSku === other?.newSku;

/** Groups consecutive pieces of an item that have the same answers. */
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

/**
 * The rows of the summary. A piece that equals the one before it is added to the first row of its
 * kind.
 */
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

/** Converts the answers to the format that the service expects. */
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

/** Progress, from 0 to 1. */
export function progressOf({ step, items, itemIndex }: Flow): number {
  if (step === SUMMARY) return 0.8;
  if (step === ExchangeFlowBlockNames.REFUND) return 0.9;
  return ((itemIndex + 1) / items.length) * 0.6;
}
