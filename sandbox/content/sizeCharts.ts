/*
 * Builds the size charts as a record whose keys match the names of the items. Each chart is a
 * title and one or more Markdown texts, and a helper turns both into a record entry.
 */
import { item } from './document';

/**
 * Returns an object with a single key, ready to be spread into the record; a second chart with the
 * same key would replace the first. Each further argument becomes one 'markdown' entry in the
 * order given, so footwear gets two and apparel one.
 */
const sizeChart = (key: string, title: string, ...texts: string[]) => ({
  [key]: item('size-chart', key, {
    title,
    sizeChartContent: texts.map((data) => ({ type: 'markdown', data })),
  }),
});

/** The first text is the chart. Further texts are only for the web site. */
export const sizeCharts: Record<string, object> = {
  ...sizeChart(
    'size-chart-footwear',
    'Footwear Sizes',
    `## <span>Find your size</span>

Stand on a sheet of paper, mark heel and toe, and measure between the marks. **Between two sizes,
take the larger.**

| US Men | US Women | UK | EU | Foot |
| --- | --- | --- | --- | --- |
| 7 | 8.5 | 6 | 40 | 9 5/8" |
| 8 | 9.5 | 7 | 41 | 10" |
| 9 | 10.5 | 8 | 42 | 10 1/4" |
| 10 | 11.5 | 9 | 43 | 10 5/8" |
| 11 | 12.5 | 10 | 44 | 11" |
| 12 | 13.5 | 11 | 45 | 11 1/4" |

### Width

- **Medium** is right for most feet
- **Wide** gives half an inch more around the ball`,
    'Boots run half a size large.',
  ),
  ...sizeChart(
    'size-chart-apparel',
    'Clothing Sizes',
    `## <span>Find your size</span>

1. **Chest:** under the arms, around the fullest part
2. **Waist:** where you wear your belt
3. **Inseam:** from the crotch to the floor, without shoes

| Size | Chest | Waist | Inseam |
| --- | --- | --- | --- |
| S | 35–37" | 29–31" | 30" |
| M | 38–40" | 32–34" | 31" |
| L | 42–44" | 36–38" | 32" |
| XL | 46–48" | 40–42" | 33" |`,
  ),
};
