/*
 * Answers '2.70' from state held in memory: the opttype picks the branch, and the reply goes out
 * as '2.71' for lists, '2.72' for a recording or '2.73' for results. The counters are shared
 * between players, while likes, collection and kept battles belong to the one player of this
 * closure. Login sends collection and likes again, and a new day empties the likes.
 */
import type { Answer } from '#game';
import type { Int64 } from '#netData';
import type { ShownFight, StoredFight } from '#sample';
import { archiveOf, briefingOf, once, sample, shownFights, speechOf, storedFight } from '#sample';
import { FightType } from './FightType';
import { VideoOperType } from './VideoOperType';
import { VideoResult } from './VideoResult';

const LIKES = 60;
/**
 * Sent in place of a fight type, to tell the collection from the list of a tab.
 */
const COLLECTION = -2;
const MAX_LIKES = 63044001; // 每日点赞次数
const MAX_COLLECTED = 63044002; // 录像收藏上限
/** The longest list. */
const LISTED = 50;
/** A line of the chat that leads to a battle. */
const VIDEO = 1;

/** Fight types by the kind of place that a battle is fought in. */
const types: Readonly<Record<number, number>> = {
  2: FightType.DaliyIns,
  3: FightType.ARENA,
  4: FightType.TOWER,
  13: FightType.CHAPION,
  19: FightType.LADDER,
  23: FightType.FIGHT,
};

/**
 * Named like the fields of a briefing, so that they can be spread into one.
 */
interface Counters {
  readonly thumbupcount: number;
  readonly sharecount: number;
  readonly replaycount: number;
}
type Briefing = NonNullable<NonNullable<Answer<'2.71'>['infos']>[number]>;

/** Lists what all players have fought last, and the battles of contests, and gives them back as they were. */
export default sample((player) => {
  const counters = player.everywhere.shared('counters of videos', () => new Map<number, Counters>());
  let collection: Briefing[] = [];
  /** The collected battles themselves: others only stay for a while. */
  const kept = new Map<string, StoredFight>();
  // Ids liked since the last new day; the length is also the number of likes spent.
  let liked: Int64[] = [];

  // Most battles are only listed: of those nothing is kept.
  const countersOf = (id: number) => counters.get(id) ?? { thumbupcount: 0, sharecount: 0, replaycount: 0 };
  const count = (id: number, what: keyof Counters): void => {
    counters.set(id, { ...countersOf(id), [what]: countersOf(id)[what] + 1 });
  };
  const shown = (): readonly ShownFight[] => [
    ...player.players.flatMap((by) => by.lastFights.map((fight) => ({ fight, by }))),
    ...Array.from(shownFights(player).values(), (find) => find()).flat(),
  ];
  // Callers with many fights pass `among`, or the whole list would be gathered again for each. A
  // fight that is no longer in it gets neither `by` nor a stage.
  const brief = (fight: StoredFight, among = shown()): Briefing => {
    const { by, stage } = among.find((one) => one.fight === fight) ?? {};
    const instance = player.row('mydb_fightins_tbl', fight.record.insid ?? 0);
    return {
      ...briefingOf(fight, by),
      ...countersOf(fight.id),
      championleagueperiod: stage,
      roundsmax: instance?.['最大回合|d'],
      resulttype: types[instance?.['活动地图类型|d'] ?? 0] ?? FightType.AddRush,
    };
  };
  // Both messages are needed: one names the liked battles, the other carries how many likes are
  // spent.
  const syncLikes = () => {
    player.send('2.74', { recordindexs: liked });
    player.send('2.2', { type: LIKES, finalValue: liked.length });
  };
  const list = (fightresulttype: number) => {
    const all = [...shown()].sort((a, b) => b.fight.time - a.fight.time);
    // The kind is only known after brief, and the cut comes last, so a tab gets up to 50 of its
    // own kind.
    const infos = all
      .map(({ fight }) => brief(fight, all))
      .filter(({ resulttype }) => fightresulttype === FightType.HOT || resulttype === fightresulttype)
      .slice(0, LISTED);
    player.send('2.71', { fightresulttype, infos });
  };

  /** The code of a refusal, or 0. */
  const operate = (opttype: number, fight: StoredFight): number => {
    if (opttype === VideoOperType.REQ_LIKE) {
      // Checked before the limit, so a second like is refused as such even when no likes are left.
      if (liked.includes(fight.id)) return VideoResult.LIKED;
      if (liked.length >= player.setting(MAX_LIKES)) return VideoResult.NO_LIKES;
      liked = [...liked, fight.id];
      count(fight.id, 'thumbupcount');
      syncLikes();
    }
    if (opttype === VideoOperType.REQ_COLLECT) {
      if (collection.some(({ fightindex }) => fightindex === fight.id)) return VideoResult.COLLECTED;
      if (collection.length >= player.setting(MAX_COLLECTED)) return VideoResult.FULL;
      // This briefing is a snapshot; its counters are only renewed in what login sends.
      collection = [...collection, brief(fight)];
      kept.set(`${fight.id}`, fight);
    }
    return 0;
  };

  return {
    login: () => {
      // Others have watched and liked them since.
      const infos = collection.map((record) => ({ ...record, ...countersOf(Number(record.fightindex)) }));
      player.send('2.71', { fightresulttype: COLLECTION, infos });
      syncLikes();
    },
    newDay: () => {
      liked = [];
      syncLikes();
    },
    '2.70': ({ chattype, fightresulttype, opttype, recordindex, recordindex_arr, strvsinfo }) => {
      if (opttype === VideoOperType.REQ_INFO) return list(fightresulttype);
      if (opttype === VideoOperType.REQ_BRIEFING_MULTY) {
        const fights = once(recordindex_arr).flatMap((id) => storedFight(player, id) ?? []);
        return player.send('2.73', { opttype, briefinginfo_arr: fights.map((fight) => brief(fight)) });
      }
      const answer = (errcode: number) => player.send('2.73', { errcode, opttype, recordindex });
      // Needs no fight, so it comes before the lookup. Ids are compared as text, since their types
      // may differ.
      if (opttype === VideoOperType.REQ_CANCEL) {
        collection = collection.filter(({ fightindex }) => `${fightindex}` !== `${recordindex}`);
        kept.delete(`${recordindex}`);
        return answer(0);
      }
      // The collected copy steps in once the battle has left the common store.
      const fight = storedFight(player, recordindex) ?? kept.get(`${recordindex}`);
      if (!fight) return answer(VideoResult.GONE);
      if (opttype === VideoOperType.REQ_SHARE) {
        const about = { chatspecialtype: VIDEO, i64parm1: fight.id, i32parm1: fightresulttype };
        // When the chat refuses the line, nothing is counted or kept, and no '2.73' follows.
        if (!speechOf(player).get(player)?.(chattype, strvsinfo, about)) return;
        count(fight.id, 'sharecount');
        // Whoever reads of it later wants to watch it, too.
        archiveOf(player).keep(fight);
      }
      // A share gets here too; operate has no case for it and returns 0, which confirms it.
      if (opttype !== VideoOperType.REQ_REPLAY) return answer(operate(opttype, fight));
      count(fight.id, 'replaycount');
      player.send('2.72', { recordindex, fightrecord: fight.record });
    },
  };
});
