import type { pbNianMonsterRecord } from '#netData';
import type { BeastLevel } from './BeastEvent';

/** Who drove it away is of type 0; the others have hurt it most. */
const DROVE_AWAY = 0;

/** Each beast that was driven away has its two heroes: finds them by their time. */
function sortTime<R extends pbNianMonsterRecord>(records: readonly R[]): R[][] {
  const rest = records.filter(({ type }) => type !== DROVE_AWAY);
  return records.flatMap((record) => {
    if (record.type !== DROVE_AWAY) return [];
    const at = rest.findIndex(({ time }) => time === record.time);
    return at < 0 ? [] : [[record, ...rest.splice(at, 1)]];
  });
}

/** What stands together, the latest first. */
export function recordEntries<R extends pbNianMonsterRecord>(
  levels: readonly Pick<BeastLevel, 'level'>[],
  records: readonly R[],
): R[][] {
  const groups = levels
    .map(({ level }) => records.filter(({ bosslevel }) => bosslevel === level).sort((a, b) => a.type - b.type))
    .filter(({ length }) => length > 0)
    .reverse();
  return groups
    .flatMap((group) => {
      const pairs = group.length > 2 ? sortTime(group.toSorted((a, b) => b.time - a.time)) : [];
      return pairs.length ? pairs : [group];
    })
    .sort(([a], [b]) => b.time - a.time);
}
