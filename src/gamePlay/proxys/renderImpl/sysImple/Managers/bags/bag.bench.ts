/*
 * Measures how much slower the bag opens with 2,000 items than with 50. Each round fills the bag
 * through a received message, opens it, times it up to the first frame and closes it again. The
 * shortest time of each size counts, and their quotient is returned beside its goal.
 */
import { MyLogicData, SysRef } from '#game';
import { Client } from '#test/Client';
import { Story } from '#test/Story';

const FEW = 50;
const MANY = 2000;
const PILE = 207007;

/** The bag opens as fast when it is full. */
export default async function benchBag(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const game = new Story(await Client.start());
  const fill = (count: number): void => {
    const items = Array.from({ length: count }, (_, i) => ({ i64ItemID: i + 1, dwBaseID: PILE, dwCount: 1 }));
    game.receive('3.3', { btPosition: 3, items });
    // All items share one base id but differ in `i64ItemID`, so each must take a grid of its own.
    // A bag that merged them, or kept those of the last fill, would spoil the measurement and
    // stops it here.
    if (MyLogicData.data.bag.usedGrid !== count) throw new Error(`${MyLogicData.data.bag.usedGrid} items`);
  };
  const open = (): number => {
    const start = performance.now();
    const { listItems } = game.open(SysRef.bagManager);
    // The frame in which the player first sees it.
    game.wait(16);
    if (!listItems.cells.length) throw new Error('The bag shows nothing');
    const time = performance.now() - start;
    SysRef.bagManager.closeMe();
    game.wait(500);
    return time;
  };
  const least = { [FEW]: Number.POSITIVE_INFINITY, [MANY]: Number.POSITIVE_INFINITY };
  for (let i = 0; i < 40; i++)
    for (const count of [FEW, MANY] as const) {
      fill(count);
      game.wait(100);
      // The least of 40 runs leaves out those that were slowed by warm-up or garbage collection.
      least[count] = Math.min(least[count], open());
    }
  game.end();
  return [{ name: 'opening the bag with 2,000 items against 50', ratio: least[MANY] / least[FEW], goal: 1.5 }];
}
