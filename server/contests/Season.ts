import { weekOf } from '../game/calendar';
import type { Player } from '../Player';

const HOUR = 3600;
/** Mondays begin weeks: the first day of all was a Thursday. */
const MONDAY = 3;

/** A state with a clock: it follows from the server's time alone, so that nothing is lost by a reload. */
export interface SeasonNow {
  readonly number: number;
  readonly isOpen: boolean;
  /** Server seconds. */
  readonly begin: number;
  readonly end: number;
  /** Seconds until it ends, or until the next one begins. */
  readonly left: number;
}

/** The season of so many days that runs now; its last hours are for rest. Weeks begin on Mondays. */
export function seasonOf({ beginOf, now, today }: Pick<Player, 'beginOf' | 'now' | 'today'>, days = 7, rest = 2) {
  const number = days === 7 ? weekOf(today) : Math.floor((today + MONDAY) / days);
  const begin = beginOf(number * days - MONDAY);
  const next = beginOf((number + 1) * days - MONDAY);
  const end = next - rest * HOUR;
  const isOpen = now < end;
  return { number, isOpen, begin, end, left: (isOpen ? end : next) - now } satisfies SeasonNow;
}
