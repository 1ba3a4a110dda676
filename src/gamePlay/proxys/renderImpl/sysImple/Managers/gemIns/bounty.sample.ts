/*
 * Plays the server's part of the gem bounty for one player, keeping the progress in the closure's
 * variables. "13.15" carries every request: a fight changes the victories and sends the full state
 * by "13.17", while a claim is answered by "13.16". The claim handlers check and record in one go,
 * so the award follows only after the claim has been noted.
 */
import { sample, starsFor, starsOf } from '#sample';
import { GemInfoType, MOST, STAGES } from './gemRules';

/** The first reward was given. */
const GIVEN = 1 << 31;
const FUNCTION = 37;
const MAIN_LINE_UP = 0;
/** First rewards a day. */
const FIRST_REWARDS = 5; // 堤城悬赏每日首通奖励的次数
/** Codes of "13.16", which answers claims. */
const Ret = { DONE: 1, FAR: 2, GOT: 3, STARS: 4 } as const;

/** The gem bounty: whoever is caught with style pays more, now and every day. */
export default sample((player) => {
  const stages = player.table('mydb_gemFB_tbl');
  const tiers = player.table('mydb_gemFBstar_tbl');
  const won = new Map<number, number>();
  const chapters: number[] = [];
  const chests: number[] = [];
  let dailyprizegetlog = 0;
  let firstdoneusecount = 0;

  const sync = (): void =>
    player.send('13.17', {
      leveldoneinfos: [...won].map(([insindex, doneinfo]) => ({ insindex, doneinfo })),
      dailyprizegetlog,
      firstdoneusecount,
      chapterprize: chapters,
      starsprizegetlog: chests,
    });
  const stars = (): number => [...won.values()].reduce((sum, bits) => sum + starsOf(bits), 0);

  const fight = (index: number): void => {
    const at = stages.findIndex((row) => row['主键|d'] === index);
    const stage = stages[at];
    // An unknown index finds no row and is ignored, as is a stage whose predecessor in the table
    // hasn't been won.
    if (!stage || (at > 0 && !won.has(stages[at - 1]['主键|d']))) return;
    // Stars are judged before the battle starts and kept only if it is won.
    const bits = starsFor(player, MAIN_LINE_UP, [
      { kind: stage['条件1|d'], compare: stage['条件1判断|d'], count: stage['条件1参数|d'] },
      { kind: stage['条件2|d'], compare: stage['条件2判断|d'], count: stage['条件2参数|d'] },
    ]);
    player.play(player.fight(stage['副本id|d'], MAIN_LINE_UP), (win) => {
      if (!win) return { tell: sync };
      const before = won.get(index) ?? 0;
      // A first reward beyond those of the day waits for another victory.
      const pays = !(before & GIVEN) && firstdoneusecount < player.setting(FIRST_REWARDS);
      if (pays) firstdoneusecount++;
      // Bits are merged, never replaced: 1 from an earlier victory and 6 from this one make 7.
      // GIVEN is added only when the reward is paid, so a victory past the daily limit keeps its
      // stars and can still pay later.
      won.set(index, before | bits | (pays ? GIVEN : 0));
      return { items: pays ? stage['首通奖励|s'] : '', tell: sync };
    });
  };

  /** Why a claim is refused, or the items that it gives. */
  const claims: Readonly<Record<number, (value: number) => number | string>> = {
    [GemInfoType.REQ_CHAPTERRWD]: (chapter) => {
      const row = player.row('mydb_gemFBchapter_tbl', chapter);
      const ours = stages.filter((stage) => stage['章节|d'] === chapter);
      const got = ours.reduce((sum, stage) => sum + starsOf(won.get(stage['主键|d']) ?? 0), 0);
      // Asked before the star count, so a repeated claim is reported as GOT.
      if (chapters.includes(chapter)) return Ret.GOT;
      if (!row || got < MOST * STAGES) return Ret.FAR;
      chapters.push(chapter);
      return row['完美奖励|s'];
    },
    [GemInfoType.REQ_STARRWD]: (need) => {
      const row = player.row('mydb_gemFBstar_tbl', need);
      if (chests.includes(need)) return Ret.GOT;
      if (!row || stars() < need) return Ret.STARS;
      chests.push(need);
      return row['阶段奖励|s'];
    },
    [GemInfoType.REQ_DAILYRWD]: () => {
      // Takes the highest tier reached, which relies on the table rising by stars: with tiers 10,
      // 20, 30 and 25 stars it is 20.
      const row = tiers.findLast((tier) => stars() >= tier['星星数|d']);
      if (dailyprizegetlog) return Ret.GOT;
      if (!row) return Ret.STARS;
      // Holds the tier that was paid, and any value but 0 blocks another claim until newDay.
      dailyprizegetlog = row['星星数|d'];
      return row['每日奖励|s'];
    },
  };

  const claim = (asked: number, value: number): void => {
    // An unknown kind of claim is refused with FAR.
    const got = claims[asked]?.(value) ?? Ret.FAR;
    if (typeof got === 'number') {
      player.result('13.16', got);
      return;
    }
    player.award(got);
    // A daily claim reports the tier chosen here, as the value sent with it isn't used.
    const nParam2 = asked === GemInfoType.REQ_DAILYRWD ? dailyprizegetlog : value;
    player.result('13.16', Ret.DONE, { parm1: asked, parm2: nParam2 });
  };

  return {
    opensWith: FUNCTION,
    login: sync,
    // Only the daily counters start over; victories, chapter prizes and chests remain.
    newDay: () => {
      dailyprizegetlog = firstdoneusecount = 0;
      sync();
    },
    '13.15': ({ opttype, param1 }) => {
      if (opttype === GemInfoType.FIGHT) fight(param1);
      else claim(opttype, param1);
    },
  };
});
