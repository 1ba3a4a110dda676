import { Container, Sprite, Text, Texture } from 'pixi.js';
import { Box } from '../container/Box';
import { Picture } from '../control/Picture';
import { enterHost } from '../host/Device';
import { PageHost } from '../host/page/PageHost';
import { Label } from '../text/Label';
import type { SceneNode } from './SceneNode';
import { scenes } from './Scenes';

const ROWS = 30;
const RUNS = 300;
const style = { fontSize: 22, fill: '#242424' };

const pictures = ['a', 'b', 'c', 'd', 'e'].map((name, i): SceneNode => {
  return { type: 'Picture', props: { name, x: i * 100, y: 10, width: 80, height: 80, var: name } };
});
const labels = ['f', 'g', 'h', 'i'].map((name, i): SceneNode => {
  const place = { x: i * 100, y: 90, height: 30 };
  return {
    type: 'Label',
    props: { ...place, fontSize: 22, color: '#242424', valign: 'middle', text: `等级 ${i}`, name },
  };
});
const rows = Array.from({ length: ROWS }, (_, i): SceneNode => {
  return { type: 'Box', props: { left: 0, right: 0, y: i * 130, height: 130 }, child: [...pictures, ...labels] };
});
const scene: SceneNode = { type: 'Box', props: { width: 750, height: 1334 }, child: rows };

function buildBare(): Container {
  const root = new Container();
  for (let i = 0; i < ROWS; i++) {
    const row = root.addChild(new Container());
    row.y = i * 130;
    for (const { props } of pictures) {
      const sprite = row.addChild(new Sprite(Texture.WHITE));
      sprite.position.set(props.x, 10);
      sprite.setSize(80, 80);
    }
    for (const { props } of labels) {
      const text = row.addChild(new Text({ text: `${props.text}`, style }));
      text.position.set(props.x, 90);
    }
  }
  return root;
}

/** How long a scene of 300 nodes takes to build, against as many bare nodes of the drawing library. */
export default function benchScenes(): { name: string; ratio: number; goal: number }[] {
  enterHost(new PageHost(document.body));
  for (const [name, type] of Object.entries({ Box, Label, Picture })) scenes.registerClass(name, type);
  const ours = best(() => scenes.build(scene));
  return [{ name: 'building a scene of 300 nodes against bare nodes', ratio: ours / best(buildBare), goal: 2 }];
}

/** In ms, of batches of ten: page clocks are coarse. */
function best(run: () => unknown): number {
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < RUNS / 10; i++) {
    const start = performance.now();
    for (let j = 0; j < 10; j++) run();
    least = Math.min(least, (performance.now() - start) / 10);
  }
  return least;
}
