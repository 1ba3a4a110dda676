import { readRules } from '#server/host/readSources';
import { chance } from '#test/chance';
import { Surplus } from './keeper/Surplus';
import { kinds } from './kinds';
import { Life } from './Life';

/** One life, in a process of its own: it tells of each day, and at the end of what piles up. */
export default function live([kind, days, luck]: readonly string[]): void {
  // All that happens by chance happens the same way each time.
  Math.random = chance(Number(luck));
  const life = new Life(readRules(), kinds[kind as keyof typeof kinds]);
  for (let day = 1; day <= Number(days); day++) process.send?.({ day: life.live() });
  const { keeper } = life;
  const surplus = new Surplus(keeper);
  process.send?.({ piles: keeper.stock.pilesOn(Number(days), (item) => surplus.of(item)) });
}
