import { OrvRender } from '#src/game/orv/render/OrvRender';
import { RenderProxy } from '#src/game/orv/render/RenderProxy';
import { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { ManagerBase } from './ManagerBase';

const TIMES = 100_000;
let heard = 0;

class Listener extends ManagerBase {
  protected override initManager(): void {
    this.follow({ '2.12': () => heard++ });
  }
}
class Other extends ManagerBase {
  protected override initManager(): void {
    this.follow({ '2.6': () => heard++, updateBagWealth: () => heard++ });
  }
}

/** A notice costs those who follow it, however many managers there are. */
export default function benchNotices(): { name: string; ratio: number; goal: number }[] {
  const [few, many] = [0, 147].map((others) => {
    const proxy = new RenderProxy();
    OrvRender.proxy = proxy;
    for (let i = 0; i < 3; i++) new Listener();
    for (let i = 0; i < others; i++) new Other();
    return proxy;
  });
  const notice = new TotemNotice('2.12', null);
  const run = (proxy: RenderProxy): number => {
    const start = performance.now();
    for (let i = 0; i < TIMES; i++) proxy.execute(notice);
    return performance.now() - start;
  };
  let least = Number.POSITIVE_INFINITY;
  let most = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 20; i++) {
    least = Math.min(least, run(few));
    most = Math.min(most, run(many));
  }
  if (heard !== 2 * 20 * 3 * TIMES) throw new Error(`${heard} calls`);
  return [
    {
      name: 'a notice among 150 managers, of which 3 follow it, against these 3 alone',
      ratio: most / least,
      goal: 1.5,
    },
  ];
}
