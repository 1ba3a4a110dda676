/*
 * Opens the two panels with made-up battles, so that they can be looked at without playing first.
 * The same four records feed both: one through the manager's update, the other through a separate
 * set of lists.
 */
import { timer } from '#engine';
import { SysRef } from '#game';
import type { pbFightBriefing } from '#netData';
import { FightType } from './FightType';
import { MyCollectPanel } from './MyCollectPanel';
import { VideoLists } from './VideoLists';

const heroes = [100105, 100305, 200105, 200305, 300805, 303105];
const player = (name: string, level: number, racerank: number) => ({
  name,
  level,
  racerank,
  fightscore: 38_640 * level,
  zhenfatype: level % 6,
  fightobjs: heroes.map((cardid, fightpos) => ({ cardid, cardlev: level + fightpos, fightpos, iscrystalslothero: 0 })),
});
/**
 * The index shifts the time by 4000 and decides the winner: odd ones go to side 1, even ones to
 * side 0, so both outcomes appear.
 */
const fight = (fightindex: number, resulttype: number) => ({
  fightindex,
  resulttype,
  timetick: 1_766_000_000 + fightindex * 4000,
  winside: fightindex % 2,
  thumbupcount: 128,
  sharecount: 9,
  replaycount: 2046,
  leftPlayer: player('守钟人', 62, 3),
  rightPlayer: player('s12.浅滩上的老龟', 118, 0),
});
const fights = [FightType.ARENA, FightType.LADDER, FightType.ARENA, FightType.FIGHT].map((type, i) =>
  fight(i + 1, type),
) as pbFightBriefing[];

export default {
  VideoManager: () => {
    SysRef.videoManager.openMe();
    // After the server's own list.
    timer.once(400, SysRef.videoManager, () =>
      SysRef.videoManager.updateVideo({ fightresulttype: FightType.HOT, infos: fights }),
    );
  },
  MyCollectPanel: () => {
    // A fresh instance, which leaves the manager's own collection as it is.
    const lists = new VideoLists();
    lists.setCollection(fights);
    MyCollectPanel.getMe().showMe(lists.collectEntries(false));
  },
};
