import { readRules } from '#server/host/readSources';
import { chance } from '#test/chance';
import { keptLives } from '../keptLives';
import { Bouts } from './Bouts';

/** What some stages lack, in a process of its own. */
export default function measure([luck, ...stages]: readonly string[]): void {
  Math.random = chance(Number(luck) + 1);
  const lived = keptLives().flatMap(({ days }) => days);
  const bouts = new Bouts(readRules(), lived);
  process.send?.(stages.map(Number).map((stage) => [stage, bouts.lackOf(stage)]));
}
