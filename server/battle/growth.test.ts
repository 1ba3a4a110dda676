import { expect, test } from 'vitest';
import { rankAt } from '../heroes/rankAt';
import { readRules } from '../host/readSources';
import { ATTACK, LIFE } from './attributeIds';
import { BattleRules } from './BattleRules';
import { Powers } from './Powers';

const { book, goods } = readRules();
const rules = new BattleRules(book);
const powers = new Powers(book, goods, rules);

/** All that counts in favour of a skill, by what it is. */
function worthsOf(id: number, level: number): ReadonlyMap<string, number> {
  const { also, cooldown, power, statuses } = rules.quietSkill(id, level)!;
  const worths = new Map([
    ['shown power', rules.bonusOf(id, level)],
    ['harm or healing', power],
    ['the same of its other half', also?.power ?? 0],
    ['haste', -cooldown],
  ]);
  for (const { chance = 1, id: status, level: grade, whom } of statuses) {
    const { rate, rounds } = rules.status(status, grade);
    worths.set(`rate of ${status} for ${whom}`, rate);
    worths.set(`rounds of ${status} for ${whom}`, rounds);
    worths.set(`chance of ${status} for ${whom}`, chance);
  }
  for (const [type, value] of goods.parse(rules.giftsOf(id, level).attrs)) worths.set(`attribute ${type}`, value);
  for (const { chance = 1, harms, heals, status, when, whom } of rules.passivesOf(id, level)) {
    if (!when) continue;
    worths.set(`harm to ${whom} ${when}`, harms);
    worths.set(`healing for ${whom} ${when}`, heals);
    if (status) worths.set(`chance of ${status.id} ${when}`, chance);
    if (status) worths.set(`rounds of ${status.id} ${when}`, status.rounds);
  }
  return worths;
}

test('no skill does less at a higher level', () => {
  const worse = book.table('mydb_skillinfo_tbl').flatMap((row) => {
    const { 'id|d': id, 'level|d': level } = row;
    if (!rules.quietSkill(id, level - 1)) return [];
    const now = worthsOf(id, level);
    const lost = [...worthsOf(id, level - 1)].filter(([what, value]) => (now.get(what) ?? 0) < value);
    return lost.map(([what]) => `${row['name|s']} ${level}: ${what}`);
  });
  expect(worse).toEqual([]);
});

/** Heroes have come so far before they get their tenth star. */
const LEVEL = 160;
/** From there on heroes keep what their tasks have given. */
const ASCENDED = 13;

test('a new star brings more than the tasks for it, which end with the old one', () => {
  const worse = book.table('mydb_yingxiongshengxing_tbl').flatMap((row) => {
    const form = book.row('mydb_cardobj_tbl', row['英雄ID|d']);
    if (!form || !row['挂接升星任务|s'] || form['星级|d'] >= ASCENDED) return [];
    const hero = { cardid: row['英雄ID|d'], insqua: rankAt(LEVEL), lev: LEVEL };
    const strengthOf = (each: typeof hero & { readonly task: number }): number => {
      const { [ATTACK]: attack, [LIFE]: life } = powers.attributesOf(each, {});
      return Math.sqrt(attack * life);
    };
    const done = 2 ** row['挂接升星任务|s'].split('|').length - 1;
    const gain = strengthOf({ ...hero, cardid: row['升星英雄|d'], task: 0 }) / strengthOf({ ...hero, task: done });
    return gain < 1.03 ? `${form['英雄名称|s']} ${form['星级|d']}: ${gain.toFixed(2)}` : [];
  });
  expect(worse).toEqual([]);
});
