/** Turns "tolv-spring-sale" into "TOLV Spring Sale". */
export function formatOfferDiscountTitle(itemText?: string): string {
  if (!itemText) return 'Discount';
  return itemText
    .split('-')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
    .replace(/myquorvel/gi, 'MyQUORVEL')
    .replace(/tolv/gi, 'TOLV');
}
