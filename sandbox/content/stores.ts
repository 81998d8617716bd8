import { STORES } from '../catalogue/stores';

const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const MINUTE = 60_000;

const NO_PICKUP = '034';
const CLOSED_ON_SUNDAY = '045';

const ALWAYS_OPEN = '072';

/** Minutes from now until these stores close. One is already closed. */
const CLOSES_IN: Record<string, number> = { '023': 25, '034': -60 };

/** From 9 AM to 9 PM, or longer at night, so that orders can be picked up whenever the app is tried. */
const usualHours = (now: Date) => ({
  opens: now.getHours() < 9 ? '12:00 AM' : '9:00 AM',
  closes: now.getHours() < 20 ? '9:00 PM' : '12:00 AM',
});

const clock = (date: Date) =>
  date.toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit' }).replace(/\s/g, ' ');

function hours(storeId: string, now: Date) {
  if (storeId === ALWAYS_OPEN) return { opens: '12:00 AM', closes: '12:00 AM' };
  const closesIn = CLOSES_IN[storeId];
  if (!closesIn) return usualHours(now);
  const dayBegins = new Date(now).setHours(0, 0);
  const dayEnds = new Date(now).setHours(24, 0);
  const within = (time: number) => new Date(Math.min(Math.max(time, dayBegins), dayEnds));
  const closes = within(now.getTime() + closesIn * MINUTE);
  const opens = within(closes.getTime() - 600 * MINUTE);
  return { opens: clock(opens), closes: clock(closes) };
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
