import type { Event, EventItem } from '#sample';
import { event, sample } from '#sample';

/** Editions, and in each the track of gifts and the first of its days. */
const EDITIONS = [5, 6, 53];
const TRACK = 5;
const FIRST = 6;
const DAYS = 7;
const FOR_SALE = 2;
/** Of each task that is claimed. */
const POINTS = 10;

/** Each day opens a list of tasks. All of them count from the beginning, and bring points. */
export default sample((player) => {
  const isForSale = (item: EventItem): boolean => item['内部区分ID|d'] === FOR_SALE;
  const rows = player.table('mydb_huodongzhu_tbl_utf8');
  const plans = EDITIONS.map((type) => {
    const days: Event[] = [];
    // What is done and not claimed comes by mail in the end, and counts as well.
    const counts = (day: Event, item: EventItem): boolean =>
      !isForSale(item) &&
      (day.claimed(item) > 0 || (track.endtime <= player.now && day.countOf(item) >= item['关键字1|d']));
    const points = () =>
      days.reduce((sum, day) => sum + POINTS * day.items.filter((item) => counts(day, item)).length, 0);
    const track = event(player, type, TRACK, { count: points });
    const title = rows.find((row) => row['活动类型|d'] === type && row['nActivityType|d'] === TRACK)?.['活动名称|s'];
    for (let i = 0; i < DAYS; i++) {
      const hasCome = () => track.day > i;
      days.push(
        event(player, type, FIRST + i, {
          lasts: true,
          title,
          isOpen: hasCome,
          price: (item) => (isForSale(item) && item['关键字1|d'] ? `701002_${item['关键字1|d']}` : ''),
          allows: (item) => !isForSale(item) || player.vip.level >= item['关键字2|d'],
        }),
      );
    }
    return { days, points, track };
  });
  return {
    '13.41': () => {
      // Of several that run, the client shows the last.
      const plan = plans.findLast(({ track }) => track.id);
      const counters = new Map<number, number>();
      for (const day of plan?.days ?? [])
        for (const item of day.items)
          if (!isForSale(item))
            counters.set(item['关键字2|d'], Math.max(counters.get(item['关键字2|d']) ?? 0, day.countOf(item)));
      counters.set(0, plan?.points() ?? 0);
      player.send('13.41', { infos: [...counters].map(([conditiontype, data]) => ({ conditiontype, data })) });
    },
  };
});
