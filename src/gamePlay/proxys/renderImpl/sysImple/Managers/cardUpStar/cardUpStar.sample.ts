/*
 * Answers the two requests of star raising for a sample player: 3.55 finishes a task, 3.56 raises
 * the hero. Both go the same way: find the hero, refuse if it can't grow now, check the tables,
 * let payment settle the price, and only then update the hero and report code 0. Any other code
 * ends the request before the hero changes.
 */
import type { stSingleCardInfo } from '#netData';
import { isDeputy, numbers, Payment, Refusal, sample } from '#sample';

/** For the star tasks of a hero that new players have, and items that stand in for heroes. */
const GIFT = '206059_25|206070_20|206071_5|530205_1|531105_1';
const DONE = 4;
/** How a form comes: 1 by what is paid, 2 by a battle. */
const ASCENT = 2;

/** Raises heroes by a star, and finishes the tasks that lead there. Whatever isn't paid exactly changes nothing. */
export default sample((player) => {
  const payment = new Payment(player);
  const starOf = (cardid: number) => player.row('mydb_yingxiongshengxing_tbl', cardid);
  const tasksOf = (cardid: number): number[] => numbers(starOf(cardid)?.['挂接升星任务|s']).flat();
  /** Why a hero can't grow now, or 0. */
  const refusalOf = ({ LianJieStarLev, cardid, cardonlyid }: stSingleCardInfo): number => {
    if (LianJieStarLev) return Refusal.LINKED;
    if (player.isLifted(cardonlyid)) return Refusal.LIFTED;
    if (isDeputy(player, cardonlyid)) return Refusal.IS_DEPUTY;
    // A form without a row asks for no crystal level here; 3.56 refuses it afterwards as the last
    // one.
    return player.crystalLevel < (starOf(cardid)?.['水晶等级要求|d'] ?? 0) ? Refusal.CRYSTAL : 0;
  };

  return {
    begin: () => player.gain(GIFT),
    '3.55': ({ onlyID, taskID, ...spent }) => {
      const refuse = (code: number): void => player.result('3.55', code);
      const hero = player.heroes.get(onlyID);
      if (!hero) return refuse(Refusal.NO_HERO);
      const reason = refusalOf(hero);
      if (reason) return refuse(reason);
      const place = tasksOf(hero.cardid).indexOf(taskID);
      const row = player.row('mydb_shengxingrenwu_tbl', taskID);
      if (place < 0 || !row) return refuse(Refusal.WRONG);
      // Each bit of task is one finished task, by its place in the list. With task 5 (0b101),
      // place 1 gives 0 and may go on, place 2 gives 1 and is refused.
      if ((hero.task >> place) & 1) return refuse(DONE);
      // Both item targets become one list; empty ones are dropped so that no stray separator
      // remains.
      const price = {
        named: row['英雄目标1|s'],
        ofCamp: row['英雄目标2|s'],
        items: [row['道具目标1|s'], row['道具目标2|s']].filter(Boolean).join('|'),
        anyOf: row['道具目标3|s'],
        anyCount: row['道具目标3数量|d'],
      };
      // Stands after all other checks, because from code 0 on the price has been paid.
      const code = payment.take(onlyID, price, spent);
      if (code) return refuse(code);
      // Adds one bit and keeps the others: 5 | (1 << 1) is 7.
      player.updateHero({ cardonlyid: onlyID, task: hero.task | (1 << place) });
      player.strengthChanged(onlyID);
      player.result('3.55', 0, { parm1: onlyID });
    },
    '3.56': ({ HeroOnlyId, ...spent }) => {
      const refuse = (code: number): void => player.result('3.56', code);
      const hero = player.heroes.get(HeroOnlyId);
      if (!hero) return refuse(Refusal.NO_HERO);
      const reason = refusalOf(hero);
      if (reason) return refuse(reason);
      const row = starOf(hero.cardid);
      if (!row) return refuse(Refusal.LAST);
      // Their tribulation decides.
      if (row['升星方式|d'] === ASCENT) return refuse(Refusal.WRONG);
      // One unset bit is enough to refuse; a form without tasks has an empty list and passes.
      if (tasksOf(hero.cardid).some((_, i) => !((hero.task >> i) & 1))) return refuse(Refusal.TASKS_FIRST);
      const named = row['升星消耗英雄池1|s'];
      const ofCamp = row['升星消耗英雄池2|s'];
      const items = row['消耗材料|s'];
      const code = payment.take(HeroOnlyId, { named, ofCamp, items }, spent);
      if (code) return refuse(code);
      // The new form has its own list of tasks, so the old bits must not carry over.
      player.updateHero({ cardonlyid: HeroOnlyId, cardid: row['升星英雄|d'], task: 0 });
      player.strengthChanged(HeroOnlyId);
      player.result('3.56', 0, { parm1: HeroOnlyId });
    },
  };
});
