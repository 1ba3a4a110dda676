import type { Row } from '#sample';

type BuffRow = Row<'mydb_yunbiaobuff_tbl'>;

const HOUR = 3600;
const HALF_HOUR = HOUR / 2;
/** Hours between two buffs that have no hours of their own. */
const PACE = 3;

/** The buffs of the road at a second of the day, with the second at which each ends. Those without hours take turns. */
export function buffsAt(rows: readonly BuffRow[], day: number, second: number): { row: BuffRow; until: number }[] {
  const slot = Math.floor(second / (PACE * HOUR));
  const free = rows.filter((row) => !row['固定时间开启|s']);
  const turn = free[(day * (24 / PACE) + slot) % free.length];
  return rows.flatMap((row) => {
    const hours = row['固定时间开启|s'].split('|').filter(Boolean).map(Number.parseFloat);
    const begins = row === turn ? [slot * PACE] : hours;
    const begin = begins.map((hour) => hour * HOUR).find((at) => second >= at && second < at + row['持续时长|d']);
    return begin === undefined ? [] : [{ row, until: begin + row['持续时长|d'] }];
  });
}

/** What a buff of this effect has brought today: some of them last until midnight. */
export function broughtToday(rows: readonly BuffRow[], day: number, second: number, effect: number): number {
  const times = Array.from({ length: Math.floor(second / HALF_HOUR) + 1 }, (_, i) => i * HALF_HOUR);
  const seen = times.flatMap((time) => buffsAt(rows, day, time)).filter(({ row }) => row['特殊效果|d'] === effect);
  return Math.max(0, ...seen.map(({ row }) => row['效果参数|d']));
}
