import { AppAnalytics, type EventRecord } from './analytics';
import { logNonFatal } from './crashLogger';

interface Line {
  sku: string;
  name: string;
  quantity: number;
  unitPrice: number | null;
  variantAttributes?: Record<string, string[] | undefined> | null;
}

/**
 * Builds and sends an event. If building it throws, the error is logged with the builder's name.
 */
export function sendEvent(builder: string, build: () => EventRecord): void {
  try {
    AppAnalytics.logEvent(build());
  } catch (fault) {
    logNonFatal(fault, builder);
  }
}

/** Converts a line of a cart or order to the format that analytics expects. */
export function itemRecord({ variantAttributes, ...line }: Line) {
  const first = (attribute: string) => variantAttributes?.[attribute]?.[0];
  const brand = first('brand');
  return {
    item_id: first('bean') || line.sku,
    quantity: line.quantity,
    item_name: line.name,
    price: line.unitPrice,
    ...(brand && { item_brand: brand }),
    item_category: first('primaryCategory') ?? '',
    item_category2: first('shop') ?? '',
    item_category3: first('class') ?? '',
    item_category4: first('subclass') ?? '',
    item_category5: first('adRating') ?? '',
  };
}
