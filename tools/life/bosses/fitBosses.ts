import { readRules } from '#server/host/readSources';
import { chance } from '#test/chance';
import type { LivedLife } from '../LivedLife';
import { mean } from '../mean';
import { Bouts } from './Bouts';
import { MonsterTable } from './MonsterTable';

/** Before them bosses are set by hand: they teach. */
const FIRST = 105;
const LAST = 300;
/** Every fifth stage has one. */
const APART = 5;
const ROUNDS = 2;
/** Bosses on both sides that count for what stands with them. */
const AROUND = 3;
/** A boss doesn't fight alone: it must change by more than it lacks. */
const BOSS_SHARE = 1.6;

const bosses = Array.from({ length: (LAST - FIRST) / APART + 1 }, (_, i) => FIRST + APART * i);

/** Sets the monsters of the campaign so that lived teams come even with each boss on the day of the plan. */
export function fitBosses(lives: readonly LivedLife[]): void {
  Math.random = chance(1);
  for (let round = 0; round <= ROUNDS; round++) {
    // The tables have changed since the last one.
    const bouts = new Bouts(
      readRules(),
      lives.flatMap(({ days }) => days),
    );
    const lacks = bosses.map((stage) => bouts.lackOf(stage));
    const off = Math.sqrt(mean(lacks.map((lack) => lack ** 2)));
    console.log(`Round ${round}: bosses are off by ${Math.round(100 * off)} %`);
    if (round < ROUNDS) change(bouts, lacks);
  }
}

function change(bouts: Bouts, lacks: readonly number[]): void {
  const table = new MonsterTable();
  const around = lacks.map((_, i) => mean(lacks.slice(Math.max(0, i - AROUND), i + AROUND + 1)));
  for (const [id, stages] of standsOf(bouts)) {
    const placeOf = (stage: number): number => Math.max(0, Math.ceil((stage - FIRST) / APART));
    const common = around[placeOf(Math.round(mean(stages)))];
    const own = placeOf(stages[0]);
    const lack = table.isBoss(id) ? around[own] + BOSS_SHARE * (lacks[own] - around[own]) : common;
    table.scale(id, Math.exp(lack));
  }
  table.save();
}

/** Where each monster stands, without those that the first stages have. */
function standsOf(bouts: Bouts): ReadonlyMap<number, readonly number[]> {
  const stands = new Map<number, number[]>();
  for (let stage = 1; stage <= LAST; stage++)
    for (const id of bouts.monstersOf(stage)) stands.set(id, [...(stands.get(id) ?? []), stage]);
  return new Map([...stands].filter(([, [first]]) => first > FIRST - APART));
}
