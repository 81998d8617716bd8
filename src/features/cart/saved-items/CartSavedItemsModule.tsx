/** What the shopper has saved for later, ready to be added. */
export function CartSavedItemsModule() {
  return null;
}
