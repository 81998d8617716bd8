import { STORES } from '../catalogue/stores';

const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const MINUTE = 60_000;

const NO_PICKUP = '034';
const CLOSED_ON_SUNDAY = '045';

const ALWAYS_OPEN = '072';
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

function hours(storeId: string, now: Date) {
  if (storeId === ALWAYS_OPEN) return { opens: '12:00 AM', closes: '12:00 AM' };
  const inMinutes = (minutes: number) => now.getTime() + minutes * MINUTE;
  if (storeId === CLOSED) return { opens: clock(inMinutes(-660)), closes: clock(inMinutes(-60)) };
  if (storeId !== CLOSES_SOON) return usualHours(now);
  const midnight = new Date(now).setHours(24, 0);
  return { opens: '12:00 AM', closes: clock(Math.min(inMinutes(25), midnight)) };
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
