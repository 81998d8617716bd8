import { STORES } from '../catalogue/stores';

const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const QUARTER_HOUR = 900_000;

const NO_PICKUP = '034';
const CLOSED_ON_SUNDAY = '045';

const ALWAYS_OPEN = '126';
const CLOSES_SOON = '023';
const CLOSED = '034';

/** From 9 AM to 9 PM, or longer at night, so that orders can be picked up whenever the app is tried. */
const usualHours = (now: Date) => ({
  opens: now.getHours() < 9 ? '12:00 AM' : '9:00 AM',
  closes: now.getHours() < 20 ? '9:00 PM' : '12:00 AM',
});

const clock = (time: number) =>
  new Date(time)
    .toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit' })
    .replace(/\s/g, ' ');

/** Hours that never include the current time. */
const closedHours = (now: Date) =>
  now.getHours() < 14
    ? { opens: '3:00 PM', closes: '9:00 PM' }
    : { opens: '9:00 AM', closes: '1:00 PM' };

/**
 * The quarter hour that is 15 to 30 minutes away. Before midnight it is 11:59 PM, because the app
 * wouldn't warn that a store closes at 12:00 AM.
 */
function soon(now: Date): string {
  const quarter = Math.ceil(now.getTime() / QUARTER_HOUR + 1) * QUARTER_HOUR;
  return clock(Math.min(quarter, new Date(now).setHours(23, 59)));
}

function hours(storeId: string, now: Date) {
  if (storeId === ALWAYS_OPEN) return { opens: '12:00 AM', closes: '12:00 AM' };
  if (storeId === CLOSED) return closedHours(now);
  const usual = usualHours(now);
  return storeId === CLOSES_SOON ? { ...usual, closes: soon(now) } : usual;
}

/** The documents of a store: its settings by its id, and its hours by "<id>-hours". */
export function storeDocument(key: string, now: Date): object | undefined {
  const [id = '', ending] = key.split('-');
  const store = STORES.find((one) => one.id === id);
  if (!store) return undefined;
  if (!ending) return { general: { bopisOff: id === NO_PICKUP } };
  if (ending !== 'hours') return undefined;

  const { opens, closes } = hours(id, now);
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
  return Object.assign({ storeID: id, storeName: store.name }, ...week);
}
