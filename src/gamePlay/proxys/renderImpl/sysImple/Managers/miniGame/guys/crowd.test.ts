/*
 * Checks the rules of crowd.ts, first with small numbers, then by playing the roads of the tables
 * without any display. The run helper carries a set of crowds through a road's events, and choose
 * decides which gates a crowd tries; an empty result means that nobody came through.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Crowd } from './crowd';
import { fightRound, pace, passGate } from './crowd';
import type { Option } from './GuysTpl';

test('a round ends when one side has fallen, and who falls together with the foe has lost', () => {
  const player = { hp: 5, atk: 2 };
  const enemy = { hp: 4, atk: 1 };
  fightRound(player, enemy, 3);
  // Two blows settle it: the foe goes 4, 2, 0 and the player 5, 4, 3, so the third is not dealt.
  expect([player.hp, enemy.hp]).toEqual([3, 0]);
  // The foe falls after 30 blows, the player after 40; 30 / 4 rounds is 7.5, rounded up to 8.
  expect(pace({ hp: 40, atk: 1 }, { hp: 30, atk: 1 }, 4)).toBe(8);
});

const rowsOf = (table: string): string[][] =>
  readFileSync(new URL(`../tables/${table}`, import.meta.url), 'utf8')
    .trim()
    .split('\n')
    .slice(1)
    .map((row) => row.split('\t'));

test('each road can be won by who counts, and not by who always takes the first gate', () => {
  const attacks = new Map(
    rowsOf('mydb_hanxindianbingbianshen_tbl.tsv').map(([id, , more]) => [Number(id), Number(more)]),
  );
  const attackOf = (change: number): number => attacks.get(change) ?? 0;
  const run = (row: string[], choose: (crowd: Crowd, options: Option[]) => Option[]): Crowd[] => {
    let crowds: Crowd[] = [{ hp: Number(row[4]), atk: Number(row[3]) }];
    for (const event of row[9].split('|')) {
      const [kind, ...parts] = event.split(';');
      const numbers = parts.map((part) => part.split('_').map(Number));
      if (kind === 'mon') {
        const [[, hp, atk]] = numbers;
        for (const crowd of crowds) fightRound(crowd, { hp, atk }, Number.POSITIVE_INFINITY);
        // Zero is out too, as in the game, where a draw is a defeat.
        crowds = crowds.filter((crowd) => crowd.hp > 0);
        continue;
      }
      // Counted from the end, since an arrow's parts have a weight before type and value.
      const options = numbers.map((values) => ({ type: values.at(-2)!, value: values.at(-1)! }));
      // The arrow may stop where it gives least.
      crowds = crowds.flatMap((crowd) =>
        (kind === 'rot' ? options.slice(0, 1) : choose(crowd, options)).map((option) => {
          // passGate changes the crowd in place, so options tried by the same crowd each need a
          // copy.
          const next = { ...crowd };
          passGate(next, option, attackOf);
          return next;
        }),
      );
      // Choices multiply the crowds, so just the 500 with the highest product of life and attack
      // go on.
      crowds = crowds.sort((a, b) => b.hp * b.atk - a.hp * a.atk).slice(0, 500);
    }
    return crowds;
  };
  const roads = rowsOf('mydb_dianbing_tbl.tsv');
  expect(roads.filter((row) => !run(row, (_, options) => options).length).map(([id]) => id)).toEqual([]);
  const careless = roads.filter((row) => run(row, (_, [first]) => [first]).length);
  // At least one road has to be lost by taking the first gate throughout.
  expect(careless.length).toBeLessThan(roads.length);
});
