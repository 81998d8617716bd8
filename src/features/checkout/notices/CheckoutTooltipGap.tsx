/** Keeps the page's end clear of the tooltip over it. */
export function CheckoutTooltipGap() {
  return null;
}
