/*
 * Opens and closes panels on a real WebGL renderer and counts what stays behind. A panel is drawn
 * once while it is on the stage and once more after it was destroyed, so that the count comes
 * after a frame without it. Ten panels set the base, and 500 more should add nothing to it.
 */
import * as pixi from 'pixi.js';
import { Panel } from '../container/Panel';
import { Picture } from '../control/Picture';
import { create } from '../display/create';
import type { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { enterHost } from '../host/Device';
import { PageHost } from '../host/page/PageHost';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { Label } from '../text/Label';
import { mainLoop } from '../time/MainLoop';
import { Painter } from './Painter';
import { pictureUploader } from './PictureSource';

const TIMES = 500;

/** What a panel leaves in graphics memory when it was shown and closed many times. */
export default async function benchClosing(): Promise<{ name: string; ratio: number; goal: number }[]> {
  enterHost(new PageHost(document.body));
  pixi.extensions.add(pictureUploader);
  const renderer = new pixi.WebGLRenderer();
  await renderer.init({ width: 750, height: 1334, eventMode: 'none' });
  const painter = new Painter(stage, renderer);
  mainLoop.draw = () => painter.draw();
  const use = (count: number): number => {
    for (let i = 0; i < count; i++) {
      const panel = stage.addChild(makePanel(i));
      mainLoop.step(16);
      panel.destroy();
      mainLoop.step(16);
    }
    // Empty places in the list are not counted.
    return renderer.texture.managedTextures.filter(Boolean).length;
  };
  // The first ones make what all share, such as room for filters.
  const before = use(10);
  // Here `ratio` carries plain amounts: textures beyond the base, and bytes in total.
  return [
    { name: `textures left by ${TIMES} closed panels`, ratio: use(TIMES) - before, goal: 0 },
    { name: 'bytes of their pictures still held', ratio: Page.bytesHeld, goal: 0 },
  ];
}

/**
 * Every panel gets a canvas and a page of its own, so nothing left behind can hide as a shared
 * picture. It mixes a gray picture taller than its scrolling panel, one with a size grid, and a
 * label whose text changes before it is first drawn.
 */
function makePanel(i: number): Sprite {
  const panel = create(Panel, { width: 300, height: 300, scroll: 'vertical' });
  const source = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
  const texture = new Texture(new Page(source, 8, 8));
  panel.addChild(create(Picture, { texture, width: 100, height: 400, gray: true }));
  panel.addChild(create(Picture, { texture, sizeGrid: '2,2,2,2', width: 50, height: 50 }));
  panel.addChild(create(Label, { text: `Panel ${i}`, fontSize: 24 })).text += '!';
  return panel;
}
