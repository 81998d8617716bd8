/**
 * Converts CSS padding to points: 16 per em or rem, 0 for other units but px.
 */
function pointsOf(part: string): number {
  const number = Number.parseFloat(part) || 0;
  if (part.includes('em')) return number * 16;
  return part.includes('px') ? number : 0;
}

/** Parses a CSS padding in "em", "rem" or "px". */
export function convertPadding(text: string) {
  const parts = text.split(' ').map(pointsOf);
  // '10px 1em' becomes 10, 16, 10, 16.
  const [top = 0, right = top, bottom = top, left = right] = parts.length > 4 ? [0] : parts;
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}
