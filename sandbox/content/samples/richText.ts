/*
 * Builds two 'rich-text-json' items, a long guide with many kinds of Markdown and a set of odd
 * entries.
 */
import { item } from '../document';

/**
 * Line breaks and indents count here: the three spaces before the dashes put that list inside
 * point 2.
 */
const GUIDE = `# Pack for the lake

Weather turns at noon. **Take a layer more** than you *think* you need, and read our
[returns](/returns) before you cut the labels off.

## What goes in

1. A tent &amp; its pegs
2. Something warm
   - wool, or fleece
   - no cotton
3. A lamp

> Leave the speaker at home.

| Size | Chest | Waist | Sleeve | Length |
|:-----|------:|------:|-------:|-------:|
| S | 36" | 30" | 32" | 27" |
| M | 40" | 33" | 33 1/2" | 28" |
| L | 44" | 36" | 35" | 29" |

---

Questions? help@quorvel.example<br>We answer within a day.`;

/**
 * 'Markdown' and 'markdown' are both used as a type. The half table has no delimiter row under it.
 */
export const richTexts = [
  item('rich-text-json', 'rich-text-guide', {
    text: [
      { type: 'Markdown', data: GUIDE },
      { type: 'text', data: 'A plain text keeps its **signs**.' },
    ],
  }),
  item('rich-text-json', 'rich-text-odd', {
    text: [
      { data: 'No type at all' },
      { type: 'markdown', data: '| half | a table |\n[a link without an end](https://' },
      { type: 'markdown' },
    ],
  }),
];
