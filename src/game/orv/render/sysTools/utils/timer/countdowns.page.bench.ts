import { create, enterHost, Label, mainLoop, PageHost, stage, startEngine } from '#engine';
import { TimerCountMode } from './TimerCountMode';
import { TimerServer } from './TimerServer';

const COUNT = 500;

/** How many countdowns are drawn again while they show the same second, of those drawn when it changes. */
export default async function benchCountdowns(): Promise<{ name: string; ratio: number; goal: number }[]> {
  enterHost(new PageHost(document.body));
  await startEngine();
  let drawn = 0;
  const { paint } = Label.prototype;
  Label.prototype.paint = function (brush) {
    drawn++;
    paint.call(this, brush);
  };
  for (let i = 0; i < COUNT; i++) {
    const label = stage.addChild(create(Label, { x: (i % 7) * 100, y: Math.floor(i / 7) * 18, fontSize: 16 }));
    const server = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');
    server.timerListener = (_, text) => {
      label.text = text;
    };
    server.startCount(3_600_990);
  }
  /** In frames of 10 ms. */
  const draw = (ms: number): number => {
    drawn = 0;
    for (let time = 0; time < ms; time += 10) mainLoop.step(10);
    return drawn;
  };
  draw(10);
  // Each has ticked twice by then.
  const same = draw(970);
  const next = draw(1000);
  return [{ name: '500 countdowns drawn within one second against the next', ratio: same / next, goal: 0 }];
}
