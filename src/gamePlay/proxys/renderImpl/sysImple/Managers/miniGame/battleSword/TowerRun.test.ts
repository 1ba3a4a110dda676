/*
 * Checks the stage table against the rules of TowerRun, so that no row hides an item or can't be
 * won. A last case pins down the rules for ties and for items that appear late.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { TowerRun } from './TowerRun';

/**
 * "4_5_1" becomes [[4, 5, 1]]. Empty text must give no entries, as splitting it would yield [[0]].
 */
const pairs = (text: string): number[][] => (text ? text.split('|').map((part) => part.split('_').map(Number)) : []);

/** Always the weakest, and whatever lies there. */
function climb(run: TowerRun): boolean {
  const order = run.plan.monsters.map(([, power], index) => ({ index, power })).sort((a, b) => a.power - b.power);
  const gather = (): void => {
    // Slots that haven't appeared yet just return false, so all can be tried.
    for (const item of run.items.keys()) run.pick(item);
  };
  for (const { index } of order) {
    gather();
    if (!run.attack(index)) return false;
  }
  gather();
  return run.attackBoss();
}

const [, ...rows] = readFileSync(new URL('../tables/mydb_zhangjian_tbl.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .map((row) => row.split('\t'));

test('what appears on a floor lies there alone, and not behind the hero', () => {
  const hidden = rows.filter(([, , , , floors, , hero, items]) => {
    const free = pairs(items).map(([, , floor]) => floor);
    // With items on floors 1 and 2, a hero on 3 makes three distinct floors, which passes; a hero
    // on 2 makes two, which fails.
    return new Set([...free, Number(hero)]).size <= free.length || Math.max(...free) > Number(floors);
  });
  expect(hidden.map(([id]) => id)).toEqual([]);
});

test('each stage can be won', () => {
  const hopeless = rows.filter(([, , , , , fight, , items, times, boss, monsters]) => {
    const plan = { fight: Number(fight), items: pairs(items), times: times.split('|').map(Number) };
    return !climb(new TowerRun({ ...plan, boss: pairs(boss)[0], monsters: pairs(monsters) }));
  });
  // The row count keeps an empty table from passing.
  expect([rows.length > 40, hopeless.map(([id]) => id)]).toEqual([true, []]);
});

test('who is as strong as the hero wins, and what lies there waits for its victories', () => {
  const run = new TowerRun({
    fight: 10,
    monsters: [
      [1, 10],
      [2, 9],
    ],
    boss: [3, 30],
    items: [[4, 5, 1]],
    times: [1],
  });
  // A guard of 10 beats a hero of 10. Then 10 + 9 + 5 = 24.
  expect([run.pick(0), run.attack(0), run.attack(1), run.attack(1), run.pick(0), run.pick(0), run.power]).toEqual([
    ...[false, false, true, null, true, false],
    24,
  ]);
});
