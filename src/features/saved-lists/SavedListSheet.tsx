interface SavedListSheetProps {
  productId: string;
  sku: string;
  /** Lets the shopper begin a list. */
  createEnabled?: boolean;
  /** The cart's line that moves into the list. */
  cartItemId?: string;
  requestClose: () => void;
}

/** The shopper's lists, to choose where a product is kept. */
export function SavedListSheet(_: SavedListSheetProps) {
  return null;
}
