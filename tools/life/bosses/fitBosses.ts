import { readRules } from '#server/host/readSources';
import { chance } from '#test/chance';
import type { LivedLife } from '../LivedLife';
import { mean } from '../mean';
import { Bouts } from './Bouts';
import { MonsterTable } from './MonsterTable';

/** Before them stages are set by hand: they fall to whoever grows heroes, and teach the rest. */
const FIRST = 151;
const LAST = 300;
/** Every fifth stage has a boss. */
const APART = 5;
const ROUNDS = 3;
/** A boss doesn't fight alone: it must change by more than it lacks. */
const BOSS_SHARE = 1.6;
/** Who tries a dozen times a day wins before the odds are even: monsters are so much stronger, as a logarithm. */
const LUCK = 0.2;
/** The stages before a boss are a little easier, so that each day brings one or two. */
const EASE = 0.06;

const stages = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);

/** Sets the monsters of the campaign so that lived teams beat each stage on the day of the plan. */
export function fitBosses(lives: readonly LivedLife[]): void {
  Math.random = chance(1);
  for (let round = 0; round <= ROUNDS; round++) {
    // The tables have changed since the last one.
    const bouts = new Bouts(
      readRules(),
      lives.flatMap(({ days }) => days),
    );
    const lacks = new Map(stages.map((stage) => [stage, bouts.lackOf(stage) + LUCK - (stage % APART ? EASE : 0)]));
    const off = (some: readonly number[]): number => Math.round(100 * Math.sqrt(mean(some.map((lack) => lack ** 2))));
    const bosses = stages.filter((stage) => stage % APART === 0).map((stage) => lacks.get(stage)!);
    console.log(`Round ${round}: bosses are off by ${off(bosses)} %, all stages by ${off([...lacks.values()])} %`);
    if (round < ROUNDS) change(bouts, lacks);
  }
}

function change(bouts: Bouts, lacks: ReadonlyMap<number, number>): void {
  const table = new MonsterTable();
  const lackOn = (some: readonly number[]): number => mean(some.map((stage) => lacks.get(stage) ?? 0));
  const standing = standsOf(bouts);
  /** What the others of a boss's battle will lack less. */
  const companyLack = (stage: number): number =>
    lackOn(bouts.monstersOf(stage).flatMap((id) => (table.isBoss(id) ? [] : (standing.get(id) ?? []))));
  for (const [id, where] of standing) {
    const [stage] = where;
    const common = table.isBoss(id) ? companyLack(stage) : lackOn(where);
    const own = table.isBoss(id) ? BOSS_SHARE * (lacks.get(stage)! - common) : 0;
    table.scale(id, Math.exp(common + own));
  }
  table.save();
}

/** Where each monster stands, without those that the first stages have. */
function standsOf(bouts: Bouts): ReadonlyMap<number, readonly number[]> {
  const stands = new Map<number, number[]>();
  for (let stage = 1; stage <= LAST; stage++)
    for (const id of bouts.monstersOf(stage)) stands.set(id, [...(stands.get(id) ?? []), stage]);
  return new Map([...stands].filter(([, [first]]) => first >= FIRST));
}
