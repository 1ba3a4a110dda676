import type { Answer } from '#game';
import type { Person, StoredFight } from '../sample';

export type Briefing = NonNullable<NonNullable<Answer<'2.71'>['infos']>[number]>;

/** Both sides as lists show them. */
export function briefingOf({ id, record, time }: StoredFight, { id: onlyid, level, name }: Person): Briefing {
  const text = new TextDecoder();
  const side = (isOurs: boolean) =>
    (record.carobjs ?? [])
      .filter(({ isplayerteam }) => !!isplayerteam === isOurs)
      .map(({ cardid, cardlev, cardpos }) => ({ cardid, cardlev, fightpos: cardpos }));
  const foes = side(false);
  return {
    fightindex: id,
    timetick: time,
    winside: record.win ? 0 : 1,
    rounds: record.newroundsize,
    leftPlayer: {
      onlyid,
      name,
      level,
      fightscore: record.leftfightscore,
      racerank: record.leftracerank,
      zhenfatype: record.leftzhenfatype,
      fightobjs: side(true),
    },
    rightPlayer: {
      name: text.decode(record.targetname),
      fightscore: record.rightfightscore,
      racerank: record.rightracerank,
      fightobjs: foes,
      level: Math.max(1, ...foes.map(({ cardlev = 1 }) => cardlev)),
      onlyid: record.haverobotormonster ? 0 : record.rightonlyid,
    },
  };
}
