const TIME = String.raw`[T ]\d+:\d+(:\d+(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?`;
const READABLE = new RegExp(`^\\d+(-\\d+){0,2}(${TIME})?$|^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)`);

const asOnPhone = (part: unknown) =>
  typeof part === 'string' && !READABLE.test(part) ? Number.NaN : part;

/** Reads only texts that the phone's engine can read. Node reads "11/3/2026, 9:00 AM" too. */
export const PhoneDate = new Proxy(Date, {
  construct: (date, parts, target) => Reflect.construct(date, parts.map(asOnPhone), target),
});
