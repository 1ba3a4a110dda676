import { beforeEach, expect, it } from 'vitest';
import type { Component, Sprite } from '#engine';
import { Box, Button, create, HBox, List, loader, mainLoop, Panel, resetEngine, scenes, stage } from '#engine';
import { clock } from '../engine/time/clock';
import { ListPopComp } from '../game/orv/render/sysTools/comp/script/ListPopComp';
import { UITools } from '../game/orv/render/sysTools/utils/UITools';
import { YYTween } from '../game/orv/render/sysTools/utils/YYTween';
import { AutoLayoutBox } from './AutoLayoutBox';
import { BindWidthAlignRight } from './BindWidthAlignRight';
import { ButtonGradient } from './ButtonGradient';
import { ClickSlidingPanel } from './ClickSlidingPanel';
import { ListDocker } from './ListDocker';
import { PanelTab } from './PanelTab';

beforeEach(() => {
  resetEngine();
  loader.fetcher = () => () => {};
});

const cell = { type: 'Box', props: { width: 10, height: 10 } };
const list = (): List => create<List>(List, { cellTemplate: cell, array: [1, 2, 3] });
const panel = (): Panel => {
  const made = create(Panel, { width: 100, height: 10, scroll: 'horizontal' });
  made.addChild(scenes.build(cell));
  return made;
};
const withComponent = (node: Sprite, type: new () => Component): Sprite => {
  node.addComponent(type);
  return node;
};

it.each<[string, () => Sprite, ((node: Sprite) => void)?]>([
  ['AutoLayoutBox', () => withComponent(new HBox(), AutoLayoutBox)],
  [
    'BindWidthAlignRight',
    () => Object.assign(new Box(), { width: 5 }),
    (node) => {
      node.addComponent(BindWidthAlignRight).dependent = stage;
    },
  ],
  ['ButtonGradient', () => withComponent(new Button(), ButtonGradient)],
  ['ListDocker', () => withComponent(list(), ListDocker)],
  ['ListPopComp', () => withComponent(list(), ListPopComp)],
  ['PanelTab', () => withComponent(panel(), PanelTab)],
  [
    'ClickSlidingPanel',
    () => withComponent(panel(), ClickSlidingPanel),
    (node) => {
      UITools.setClickPanelData(node, [1, 2, 3], null, { selectIndex: 2 });
    },
  ],
  ['an endless tween', () => new Box(), (node) => YYTween.to(node, { x: 10 }, 50)],
  ['a shake', () => new Box(), (node) => UITools.shake(node)],
  ['the dots of a text', () => new Button(), (node) => UITools.startEllipsis(node as Button, '')],
  ['a guide hand', () => new Box(), (node) => UITools.addGuideHand(node, stage)],
])('%s ends with its node', (_, make, begin) => {
  const node = stage.addChild(make());
  begin?.(node);
  for (let i = 0; i < 4; i++) mainLoop.step(16);
  node.destroy();
  for (let i = 0; i < 2; i++) mainLoop.step(500);
  expect([clock.timers.size, mainLoop.hasListener('frame'), stage.children]).toEqual([0, false, []]);
});
