import type { Briefing, Person, Player } from '#sample';
import { briefingOf, storedFight } from '#sample';

/** How battle records number this mode. */
const CENTER_ARENA = 46;
/** The most rounds that these have. */
const ROUNDS = 15;

/** Somebody's fights, with them at the left, and the server second to which they belong. */
export const briefsOf = (anyone: Player, left: Person, ids: readonly number[], timetick: number): Briefing[] =>
  ids.flatMap((id) => {
    const fight = storedFight(anyone, id);
    return fight ? [{ ...briefingOf(fight, left), timetick, resulttype: CENTER_ARENA, roundsmax: ROUNDS }] : [];
  });
