/*
 * Plays the server's part for the tomb: it keeps the won stages, the claimed chapter gifts and the
 * claimed daily gifts in memory. Requests arrive as "2.162" and are sorted by query type into a
 * fight, a daily claim or a chapter claim. Each one checks its conditions again and drops the
 * request silently if they fail. After a change the whole state goes out as "2.154", never a part
 * of it.
 */
import { Claim, dayTiers, isUnlocked, sample, starsFor, starsOf } from '#sample';
import { gateOf, opens, TombAsk } from './tombRules';

/** The first reward was given. */
const GIVEN = 1 << 31;
/**
 * A claim names a step, and step * 10 is the star level of its row: step 2 looks for the 20 star
 * row.
 */
const BIT = 10;
const FUNCTION = 65252000;
const MAIN_LINE_UP = 0;

/** Battles for the stages of the tomb of swords, whose stars pay once and every day. */
export default sample((player) => {
  const stages = player.table('mydb_JianZhongCopy_tbl');
  const chapters = player.table('mydb_JianZhongZhangjieC_tbl');
  const tiers = player.table('mydb_JianZhongReward_tbl').map((row) => ({ row, starLevel: row['星级|d'] }));
  const won = new Map<number, number>();
  const prizes = new Map<number, number>();
  let dailyPrize = 0;

  const sync = (): void =>
    player.send('2.154', {
      infos: [...won].map(([nIndex, nBitVal]) => ({ nIndex, nBitVal })),
      chapterPrize: [...prizes].map(([itemid, itemcount]) => ({ itemid, itemcount })),
      dailyPrize,
    });
  // Without a chapter it adds up the stars of all stages, which is what the daily gifts count.
  const starsIn = (chapter?: number): number =>
    stages
      .filter((row) => !chapter || row['章节ID|d'] === chapter)
      .reduce((sum, row) => {
        const bits = won.get(row['关卡ID|d']) ?? 0;
        return sum + starsOf(bits);
      }, 0);
  const isOpen = (chapter: number): boolean => {
    const first = chapters.find((row) => row['章节ID|d'] === chapter);
    // Looks at the chapter before. If that has no stages, stars and cleared are both 0, so the
    // chapter opens only when its gate is empty.
    const cleared = stages.filter((row) => row['章节ID|d'] === chapter - 1 && won.has(row['关卡ID|d'])).length;
    const reached = { level: player.level, day: player.serverDay, stars: starsIn(chapter - 1), cleared };
    return !!first && isUnlocked(player, FUNCTION) && opens(gateOf(first['解锁条件|s']), reached);
  };

  const fight = (index: number): void => {
    const stage = stages.find((row) => row['关卡ID|d'] === index);
    const before = stage?.['前置关卡|d'] ?? 0;
    // The stage must exist, the one before it must be won, and its chapter must be open. A
    // previous stage of 0 means there is none.
    if (!stage || (before > 0 && !won.has(before)) || !isOpen(stage['章节ID|d'])) return;
    const stars = starsFor(player, MAIN_LINE_UP, [
      { kind: stage['条件2类型枚举|d'], compare: stage['条件2比较符|d'], count: stage['条件2参数|d'] },
      { kind: stage['条件3类型枚举|d'], compare: stage['条件3比较符|d'], count: stage['条件3参数|d'] },
    ]);
    player.play(player.fight(stage['副本ID|d']), (win) => {
      if (!win) return { tell: sync };
      const bits = won.get(index) ?? 0;
      // Stars add up over several wins: 0b011 from before and 0b101 now make 0b111. GIVEN keeps
      // the value from being 0, so the first reward is paid only once.
      won.set(index, bits | stars | GIVEN);
      return { items: bits ? '' : stage['首通奖励|s'], tell: sync };
    });
  };

  const claimDay = (id: number): void => {
    // Only the first tier that dayTiers returns can be claimed, and only if the request names that
    // very tier.
    const [tier] = dayTiers(tiers, starsIn(), dailyPrize);
    if (!tier || tier.cot !== Claim.DUE || tier.tpl.row['索引|d'] !== id) return;
    // Bits are counted from 1, so the first tier sets 0b10.
    dailyPrize |= 1 << (tiers.indexOf(tier.tpl) + 1);
    player.award(tier.tpl.row['奖励|s']);
    sync();
  };

  const claimChapter = (chapter: number, step: number): void => {
    const row = chapters.find((each) => each['章节ID|d'] === chapter && each['星级|d'] === step * BIT);
    const claimed = prizes.get(chapter) ?? 0;
    // Bit number step marks the gift as taken, so a second claim of the same step ends here.
    if (!row || starsIn(chapter) < row['星级|d'] || (claimed >> step) & 1) return;
    prizes.set(chapter, claimed | (1 << step));
    player.award(row['奖励预览|s']);
    sync();
  };

  return {
    opensWith: FUNCTION,
    login: sync,
    // Only the daily gifts start again; stars and chapter gifts stay.
    newDay: () => {
      dailyPrize = 0;
      sync();
    },
    '2.162': ({ nParm1, nParm2, nQuerytype }) => {
      if (nQuerytype === TombAsk.FIGHT) fight(nParm1);
      else if (nQuerytype === TombAsk.DAY) claimDay(nParm1);
      else if (nQuerytype === TombAsk.CHAPTER) claimChapter(nParm1, nParm2);
    },
  };
});
