/*
 * Turns a stored fight into the entry that a list of fights shows. The record's units are split
 * into two sides, and each side supplies its heroes and, where the record has no level, a level
 * worked out from them. A given person replaces the attacker's id, name and level, never the
 * defender's.
 */
import type { Answer } from '#game';
import { fromBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import type { StoredFight } from '../battleTypes';
import type { Person } from '../Player';

export type Briefing = NonNullable<NonNullable<Answer<'2.71'>['infos']>[number]>;

/** Both sides as lists show them. */
export function briefingOf({ id, record, time }: StoredFight, by?: Person): Briefing {
  // A unit without the flag counts as a foe, since a missing value becomes false.
  const side = (isOurs: boolean) =>
    (record.carobjs ?? [])
      .filter(({ isplayerteam }) => !!isplayerteam === isOurs)
      .map(({ cardid, cardlev, cardpos }) => ({ cardid, cardlev, fightpos: cardpos }));
  const own = side(true);
  const foes = side(false);
  // Levels of 12 and undefined give 12; a side without units gives 1 instead of minus infinity.
  const levelOf = (heroes: typeof own): number => Math.max(1, ...heroes.map(({ cardlev = 1 }) => cardlev));
  return {
    fightindex: id,
    timetick: time,
    winside: record.win ? 0 : 1,
    rounds: record.newroundsize,
    leftPlayer: {
      onlyid: by?.id ?? record.leftonlyid,
      name: by?.name ?? fromBytes(record.attackername),
      level: by?.level ?? (record.leftlevel || levelOf(own)),
      fightscore: record.leftfightscore,
      racerank: record.leftracerank,
      zhenfatype: record.leftzhenfatype,
      fightobjs: own,
    },
    rightPlayer: {
      name: fromBytes(record.targetname),
      fightscore: record.rightfightscore,
      racerank: record.rightracerank,
      zhenfatype: record.rightzhenfatype,
      fightobjs: foes,
      // Monsters have none.
      level: record.rightlevel || levelOf(foes),
      onlyid: record.haverobotormonster ? 0 : record.rightonlyid,
    },
  };
}
