/*
 * Times the same way of about 9,000 px through a list of 100,000 entries and through one of 100,
 * and hands back the ratio, so that a cost that grows with the number of entries shows.
 */
import { create } from '../display/create';
import { stage } from '../display/Stage';
import '../scene/controls';
import type { SceneNode } from '../scene/SceneNode';
import { mainLoop } from '../time/MainLoop';
import { List } from './List';

const FRAMES = 300;
const ROUNDS = 60;

const child = ['title', 'note'].map((name, i): SceneNode => {
  return { type: 'Label', props: { name, x: 20, y: i * 40, width: 400, height: 30 } };
});
const cellTemplate: SceneNode = { type: 'Box', props: { width: 700, height: 90 }, child };

/** Scrolling a long list against a short one, over the same way. */
export default function benchList(): { name: string; ratio: number; goal: number }[] {
  const lists = [100_000, 100].map(show);
  // From infinity the first round sets the time, and the minimum then keeps the quickest of 60
  // rounds, the one least disturbed.
  const times = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  // By turns, so that a slower moment of the machine hits both.
  for (let round = 0; round < ROUNDS; round++)
    for (const [i, list] of lists.entries()) times[i] = Math.min(times[i], scroll(list));
  return [{ name: 'scrolling 100,000 entries against 100', ratio: times[0] / times[1], goal: 1.1 }];
}

function show(count: number): List {
  const list = create<List>(List, { width: 700, height: 900, spaceY: 10, scroll: 'vertical', cellTemplate });
  list.array = Array.from({ length: count }, (_, i) => ({ title: `Entry ${i % 100}`, note: `${i % 24} hours ago` }));
  return stage.addChild(list);
}

function scroll({ scrollBar }: List): number {
  const start = performance.now();
  for (let i = 0; i < FRAMES; i++) {
    // The last of 300 frames stands at 299 * 30 = 8,970, within the 100 * 100 - 10 - 900 = 9,090
    // px that the short list can scroll.
    scrollBar.value = (i * 30) % 9000;
    mainLoop.step(16);
  }
  return performance.now() - start;
}
