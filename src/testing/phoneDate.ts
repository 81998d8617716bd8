const TIME = String.raw`[T ]\d+:\d+(:\d+(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?`;
const READABLE = new RegExp(`^\\d+(-\\d+){0,2}(${TIME})?$|^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)`);

const asOnPhone = (part: unknown) =>
  typeof part === 'string' && !READABLE.test(part) ? Number.NaN : part;

/**
 * A `Date` that only parses strings that the phone's JavaScript engine supports. Node also parses
 * others, such as "11/3/2026, 9:00 AM".
 */
export const PhoneDate = new Proxy(Date, {
  construct: (date, parts, target) => Reflect.construct(date, parts.map(asOnPhone), target),
});
