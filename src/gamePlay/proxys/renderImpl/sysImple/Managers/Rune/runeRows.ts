/*
 * Translates table rows and messages into the attribute pairs and skills that the growth code
 * works with. `kindOf` reads what a kind of rune can roll, `rollRefinement` draws from the
 * refinement pools, and the last two functions turn message values into plain numbers.
 */
import type { AttrPair } from '#game';
import type { pbAmuletRoll } from '#netData';
import type { Row } from '#sample';
import { draw, numbers } from '#sample';
import type { SkillRoll } from './Rune';
import type { Kind } from './runeGrowth';

export type RuneRow = Row<'mydb_fuwenshuxing_tbl'>;

/**
 * Pairs whose type isn't above zero are dropped.
 */
const pairs = (text: string): AttrPair[] =>
  numbers(text)
    .filter(([type]) => type > 0)
    .map(([type, value]) => ({ type, value }));
const linesIn = (...texts: readonly string[]): AttrPair[][] => texts.map(pairs).filter(({ length }) => length);

export const kindOf = (row: RuneRow): Kind => ({
  attrLines: linesIn(row['属性1|s'], row['属性2|s'], row['属性3|s']),
  skillLines: linesIn(row['技能1|s'], row['技能2|s']),
  addAttr: Object.fromEntries(pairs(row['增加固定属性|s']).map((pair) => [pair.type, pair])),
  upSkill1: row['技能1是否增加|d'],
  upSkill2: row['技能2是否增加|d'],
});

/** One of each pool, or the best of the types that are wished for. Null is a wrong wish. */
export function rollRefinement(row: RuneRow, wished: readonly number[] | null): AttrPair[] | null {
  const pools = [row['仙术属性|s'], row['元素属性|s']].map(numbers).filter(({ length }) => length);
  // A wish needs one type for each pool that isn't empty, in the order of the pools.
  if (!pools.length || (wished && wished.length !== pools.length)) return null;
  const found = pools.flatMap((pool, i) => {
    // If a wish names type 5 and the pool has it with 10 and with 30, the 30 is taken without a
    // draw. Without a wish the weights decide.
    const own = wished ? pool.filter(([type]) => type === wished[i]) : pool;
    if (!own.length) return [];
    const chances = own.map(([item, count, weight]) => ({ item, count, weight }));
    const entry = wished ? chances.sort((a, b) => b.count - a.count)[0] : draw(chances, Math.random());
    return [{ type: entry.item, value: entry.count }];
  });
  // A pool that lacks the wished type adds nothing above, so the shorter result reveals it and the
  // whole roll is refused.
  return found.length === pools.length ? found : null;
}

// --- What messages say
export const attrsIn = (values: pbAmuletRoll['attrs']): AttrPair[] =>
  values.map(({ attrtype, attrvalue }) => ({ type: attrtype, value: Number(attrvalue) }));
export const skillsIn = (skills: pbAmuletRoll['skills']): SkillRoll[] =>
  skills.map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwLevel: Number(itemcount) }));
