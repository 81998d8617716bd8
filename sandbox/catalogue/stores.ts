/** The first store is the nearest: the sandbox locates all shoppers there. */
const ROWS = [
  ['098', 'Ridgeport', 'WI', '54901', '1200 Harbor View Dr', 44.02, -88.54],
  ['012', 'Lake Vesper', 'WI', '54935', '88 Lakeshore Rd', 43.77, -88.45],
  ['023', 'Millbrook', 'WI', '53086', '4410 Mill Race Ln', 43.32, -88.38],
  ['034', 'Fernhill', 'WI', '54303', '250 Fernhill Crossing', 44.53, -88.06],
  ['045', 'Stonebridge', 'MN', '55901', '7 Quarry Pkwy', 44.06, -92.5],
  ['056', 'Alder Falls', 'MI', '49855', '1900 Falls Ave', 46.55, -87.4],
  ['061', 'Pinecrest', 'IL', '61101', '630 Crest Blvd', 42.28, -89.09],
  ['072', 'Westmarsh', 'IA', '52001', '3300 River Bend Rd', 42.5, -90.66],
  ['083', 'Copper Bay', 'MI', '49931', '15 Smelter St', 47.12, -88.57],
  ['104', 'Harrow Junction', 'IN', '46350', '#4 Junction Plaza', 41.61, -86.72],
  ['115', 'Thistle Creek', 'OH', '43604', '901 Thistle Way', 41.66, -83.56],
  ['126', 'Goosefield', 'MN', '55746', '72 & 74 Mesabi Trl', 47.43, -92.94],
] as const;

/**
 * One row of ROWS with its columns named, plus the derived `key`.
 */
export interface Store {
  /**
   * A string, because ids such as '012' start with a zero that a number would lose.
   */
  id: string;
  key: string;
  name: string;
  state: string;
  zip: string;
  street: string;
  latitude: number;
  longitude: number;
}

/**
 * Keeps the order of ROWS, so the first entry stays the nearest store; sorting by id would put
 * '012' in place of '098'. The key joins the id to the name in lower case, with hyphens for
 * spaces: '012' and 'Lake Vesper' give '012-lake-vesper'.
 */
export const STORES: readonly Store[] = ROWS.map(
  ([id, name, state, zip, street, latitude, longitude]) => ({
    id,
    key: `${id}-${name.toLowerCase().replaceAll(' ', '-')}`,
    name,
    state,
    zip,
    street,
    latitude,
    longitude,
  }),
);

export const STORE_IDS = STORES.map(({ id }) => id);

/**
 * Turns '104' into '104-harrow-junction'. An id that no store has comes back unchanged.
 */
export const storeKey = (id: string) => STORES.find((store) => store.id === id)?.key ?? id;
