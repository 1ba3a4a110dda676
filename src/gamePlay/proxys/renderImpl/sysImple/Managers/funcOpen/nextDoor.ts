import type { FuncOpenTpl } from './FuncOpenTpl';
import type { Gate, Reached } from './openRules';
import { closedBy, neverOpens } from './openRules';

type Door = Parameters<typeof closedBy>[0] & Pick<FuncOpenTpl, 'castLev' | 'neednotice'>;

/** Stars take longer than any level or day. */
const STARS = 1000;

/** How much is still missing of what the player can work or wait for. */
const missing: Partial<Record<Gate, (door: Door, reached: Reached) => number>> = {
  day: ({ daysOpen }, { day }) => daysOpen + 1 - day,
  level: ({ dwOpenLevel }, { level }) => dwOpenLevel - level,
  star: ({ maxStar }, { star }) => STARS + maxStar - star,
};

/** The closed function that the player is nearest to, of those that are announced by now. */
export function nextDoor<D extends Door>(doors: readonly D[], reached: Reached): D | null {
  const awaited = doors.flatMap((door) => {
    const gate = door.neednotice && door.castLev <= reached.level && !neverOpens(door) ? closedBy(door, reached) : null;
    const lacks = gate && missing[gate]?.(door, reached);
    return lacks ? [{ door, lacks }] : [];
  });
  return awaited.sort((a, b) => a.lacks - b.lacks)[0]?.door ?? null;
}
