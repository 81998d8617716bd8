/** The named entities that texts for shoppers use. Numeric ones work for all characters. */
const SIGNS = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', '\u00a0'],
  ['ndash', '–'],
  ['mdash', '—'],
  ['lsquo', '‘'],
  ['rsquo', '’'],
  ['ldquo', '“'],
  ['rdquo', '”'],
  ['hellip', '…'],
  ['bull', '•'],
  ['copy', '©'],
  ['reg', '®'],
  ['trade', '™'],
  ['deg', '°'],
  ['frac12', '½'],
  ['frac14', '¼'],
  ['frac34', '¾'],
]);

const ENTITY = /&(?:#(\d{1,6})|#x([\da-f]{1,5})|([a-z]+\d*));/gi;

/** Replaces HTML entities, so that "Salt &amp; pepper" becomes "Salt & pepper". */
export const readEntities = (text: string): string =>
  text.replace(ENTITY, (entity, decimal?: string, hex?: string, name = '') => {
    const code = decimal ? Number(decimal) : Number.parseInt(hex ?? '', 16);
    return code ? String.fromCodePoint(code) : (SIGNS.get(name) ?? entity);
  });
