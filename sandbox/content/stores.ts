import { STORES } from '../catalogue/stores';

const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const MINUTE = 60_000;

const NO_PICKUP = '034';
const CLOSED_ON_SUNDAY = '045';

/** Minutes until a store closes; those that have closed already are open again tomorrow. */
const CLOSES_IN = [300, 240, 25, -60, 180, -150, 400, 55, 120, -20, 220, 90];

const clock = (date: Date) =>
  date.toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit' }).replace(/\s/g, ' ');

/** Opening hours that lie around the present moment, so that there is always an open store. */
function hours(place: number, now: Date) {
  const dayBegins = new Date(now).setHours(0, 0);
  const dayEnds = new Date(now).setHours(23, 59);
  const within = (time: number) => new Date(Math.min(Math.max(time, dayBegins), dayEnds));
  const closes = within(now.getTime() + (CLOSES_IN[place] ?? 60) * MINUTE);
  const opens = within(closes.getTime() - 600 * MINUTE);
  return { opens: clock(opens), closes: clock(closes) };
}

/** A store's own document under its id, and its hours under "<id>-hours". */
export function storeDocument(key: string, now: Date): object | undefined {
  const [id = '', ending] = key.split('-');
  const place = STORES.findIndex((store) => store.id === id);
  if (place < 0) return undefined;
  if (!ending) return { general: { bopisOff: id === NO_PICKUP } };
  if (ending !== 'hours') return undefined;

  const { opens, closes } = hours(place, now);
  const week = DAYS.map((day) => {
    const closed = day === 'Sunday' && id === CLOSED_ON_SUNDAY;
    const name = day.toLowerCase();
    return {
      [`isClosed${day}`]: closed,
      [`${name}Open`]: opens,
      [`${name}Close`]: closes,
      [`${name}Message`]: closed ? 'Closed on Sundays' : '',
    };
  });
  return Object.assign({ storeID: id, storeName: STORES[place]?.name }, ...week);
}
