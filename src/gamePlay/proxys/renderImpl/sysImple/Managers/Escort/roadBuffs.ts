import type { Row } from '#sample';

type BuffRow = Row<'mydb_yunbiaobuff_tbl'>;

const HOUR = 3600;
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
