import type { pbDisPlayFormationSingle, pbFightBriefing } from '#netData';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import type { Recorded, RecordedHero } from './RecordBox';

type Side = pbFightBriefing['leftPlayer'];
type Shown = readonly pbDisPlayFormationSingle[];

/** A battle that the server keeps, as records show it. What is known of others' heroes then, by place, a tap shows. */
export function recordedOf(fight: pbFightBriefing, left: Shown = [], right: Shown = []): Recorded {
  const { leftPlayer, rightPlayer, rounds, winside } = fight;
  const carobjs = [...heroesOf(leftPlayer, left, true), ...heroesOf(rightPlayer, right, false)];
  return { win: winside === 0, rounds, carobjs, z1: leftPlayer?.zhenfatype, z2: rightPlayer?.zhenfatype };
}

function heroesOf(player: Side, shown: Shown, isplayerteam: boolean): RecordedHero[] {
  const isOthers = `${player?.onlyid}` !== `${MyLogicData.roleOnlyId}`;
  return (player?.fightobjs ?? []).map(({ cardid, cardlev, fightpos: cardpos }) => {
    const known = isOthers && shown[cardpos]?.cardid ? { ...shown[cardpos], onlyid: player!.onlyid } : undefined;
    return { cardid, cardlev, cardpos, isplayerteam, display: known };
  });
}
