import type { FuncOpenTpl } from './FuncOpenTpl';
import type { Conditions, Gate, Reached } from './openRules';
import { closedBy, neverOpens } from './openRules';

type Door = Conditions & Pick<FuncOpenTpl, 'castLev' | 'neednotice'>;

/** Stars take longer than any level or day. */
const STARS = 1000;

/** How much is still missing of what the player can work or wait for. */
const missing: Partial<Record<Gate, (door: Door, reached: Reached) => number>> = {
  day: ({ daysOpen }, { day }) => daysOpen + 1 - day,
  level: ({ dwOpenLevel }, { level }) => dwOpenLevel - level,
  star: ({ maxStar }, { star }) => STARS + maxStar - star,
};

/** Closed functions that are announced by now, first the one that the player is nearest to. */
export function nextDoors<D extends Door>(doors: readonly D[], reached: Reached): D[] {
  const awaited = doors.flatMap((door) => {
    const gate = door.neednotice && door.castLev <= reached.level && !neverOpens(door) ? closedBy(door, reached) : null;
    const lacks = gate && missing[gate]?.(door, reached);
    return lacks ? [{ door, lacks }] : [];
  });
  return awaited.sort((a, b) => a.lacks - b.lacks).map(({ door }) => door);
}
