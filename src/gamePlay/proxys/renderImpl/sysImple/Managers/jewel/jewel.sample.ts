import type { Answers, Bonus } from '#sample';
import { sample, unfitOf } from '#sample';
import { TreasureBench } from './raising/TreasureBench';
import { OPENS, SLOT, Treasures } from './raising/Treasures';

/** What they hold at first. */
const FIRST = '181900_1|183900_1|206016_80|206011_80|206013_80|634120_20|210012_20';

/** Heroes have a treasure of their own, and may wear another one; both can be raised. */
export default sample((player): Answers => {
  const treasures = new Treasures(player);
  const bench = new TreasureBench(player, treasures);
  unfitOf(player)[SLOT] = (item, hero) => treasures.refusalOf(item, hero);
  player.shared<Record<string, (cardid: number, level: number, grade?: number) => Bonus>>(
    'own treasures',
    () => ({}),
  ).bonusOf = (cardid, level, grade) => treasures.ownBonus(cardid, level, grade);
  return {
    opensWith: {
      '3.106': 49 /* 异宝 */,
      '3.199': 140 /* 异宝进阶 */,
      '3.137': 49 /* 异宝 */,
      '3.92': 49 /* 异宝 */,
      // Where souls buy something.
      '3.93': 69 /* 英雄还原 */,
      '3.108': 49 /* 异宝 */,
    },
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: (hero, level) => treasures.growWith(hero, level),
    adds: (hero) => treasures.bonusOf(hero),
    returns: (hero) => treasures.backFrom(hero),
    heroChanged: (hero, before) => before && treasures.leaveOwn(hero, before),
    '3.106': (asked) => bench.levelUp(asked),
    '3.199': (asked) => bench.gradeUp(asked),
    '3.137': (asked) => bench.reset(asked),
    '3.92': ({ index }) => bench.combine(index),
    '3.93': ({ count, itemid }) => bench.dissolve(itemid, count),
    '3.108': ({ itemonlyids }) => bench.melt(itemonlyids),
  };
});
