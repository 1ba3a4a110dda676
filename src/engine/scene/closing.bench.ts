import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { List } from '../container/List';
import { stage } from '../display/Stage';
import { pointer } from '../input/Pointer';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import { Tween } from '../time/Tween';
import './controls';
import type { SceneNode } from './SceneNode';
import { scenes } from './Scenes';
import { View } from './View';

const TIMES = 500;

const node = (type: string, y: number, props: object, more?: Partial<SceneNode>): SceneNode => {
  return { type, props: { x: 20, y, width: 600, height: 60, ...props }, ...more };
};
const cell = node('Box', 0, {}, { child: [node('Label', 0, { name: 'title' }), node('Button', 0, { label: 'Go' })] });

class panelUI extends View {
  static override readonly scene = 'panel';
  ticks = 0;
}

function use(): WeakRef<View> {
  const view = stage.addChild(new panelUI());
  const list = view.getChildByName('list', List)!;
  list.array = Array.from({ length: 40 }, (_, i) => ({ title: `Entry ${i}` }));
  list.on('select', view, () => {});
  mainLoop.on('frame', view, () => view.ticks++);
  timer.loop(50, view, () => view.ticks++);
  Tween.to(view, { alpha: 0.5 }, 1000);
  mainLoop.step(16);
  // A tap, a flick, a pulled slider and some typing.
  for (const [from, to] of [
    [30, 30],
    [600, 500],
    [130, 130],
    [230, 230],
  ]) {
    pointer.down(100, from);
    pointer.move(100, to);
    pointer.up(100, to);
    mainLoop.step(16);
  }
  view.destroy();
  return new WeakRef(view);
}

/** Opens and closes a panel many times. Whatever still knew one, such as a listener, timer or tween, would keep it in memory. */
export default async function benchClosing(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const child = [
    node('Button', 0, { label: 'Tap' }),
    node('Slider', 100, {}),
    node('TextInput', 200, { prompt: 'Name' }),
    node('List', 300, { name: 'list', height: 600, scroll: 'vertical', selectEnabled: true }, { cell }),
  ];
  scenes.add({ panel: { type: 'Box', props: { width: 750, height: 1334 }, child } });
  const closed = Array.from({ length: TIMES }, use);
  stage.focus = null;
  pointer.leave();
  for (let i = 0; i < 10; i++) mainLoop.step(100);
  setFlagsFromString('--expose-gc');
  const collect = runInNewContext('gc') as () => void;
  // References are let go of between tasks.
  for (let i = 0; i < 5; i++) {
    await new Promise((done) => setTimeout(done, 10));
    collect();
  }
  const left = closed.filter((view) => view.deref()).length;
  return [{ name: `panels in memory after closing ${TIMES}`, ratio: left, goal: 0 }];
}
