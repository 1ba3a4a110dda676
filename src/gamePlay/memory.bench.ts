import { device, loader } from '#engine';
import type { ManagerBase } from '#game';
import { Client } from '#test/Client';
import { Home } from '#test/walk/Home';
import { panels } from '../../.cache/panels';

const OPENED = 150;
/** Ms for which the player looks at a panel, and at the city after it. */
const LOOKING = 4000;
const LEAVING = 400;

/** Graphics memory of a phone whose player opens one panel after the other, against that of the city alone. */
export default async function benchMemory(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const client = await Client.start();
  device.hasLittleMemory = true;
  client.wait(10_000);
  const city = loader.graphicsMemory;
  const all = panels as unknown as Record<string, { getMe(): ManagerBase }>;
  const home = new Home();
  let opened = 0;
  let sum = 0;
  // No other panel has as many large pictures as the bell: whatever stays of them would weigh on all that follow.
  for (const panel of [all.SummonManager, ...Object.values(all)]) {
    if (opened === OPENED) break;
    panel.getMe().openMe();
    client.wait(LOOKING);
    if (!home.others.length) continue;
    opened++;
    home.tidyUp();
    home.closeOthers();
    client.wait(LEAVING);
    sum += loader.graphicsMemory;
  }
  return [
    { name: `graphics memory after each of ${OPENED} panels against the city`, ratio: sum / opened / city, goal: 1.4 },
  ];
}
