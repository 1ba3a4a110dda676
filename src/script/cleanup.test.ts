import { beforeEach, expect, it } from 'vitest';
import type { Component, Sprite } from '#engine';
import {
  Box,
  Button,
  create,
  HBox,
  List,
  loader,
  mainLoop,
  Panel,
  RichText,
  resetEngine,
  scenes,
  stage,
} from '#engine';
import { EffectComp } from '../customUI/EffectComp';
import { ScaleButton } from '../customUI/ScaleButton';
import { clock } from '../engine/time/clock';
import { Flipper } from '../game/orv/render/sysTools/comp/Flipper';
import { ListPopComp } from '../game/orv/render/sysTools/comp/script/ListPopComp';
import { UITools } from '../game/orv/render/sysTools/utils/UITools';
import { YYTween } from '../game/orv/render/sysTools/utils/YYTween';
import { AutoLayoutBox } from './AutoLayoutBox';
import { BindWidthAlignRight } from './BindWidthAlignRight';
import { ButtonGradient } from './ButtonGradient';
import { ClickSlidingPanel } from './ClickSlidingPanel';
import { EffBox } from './EffBox';
import { Joystick } from './Joystick';
import { ListDocker } from './ListDocker';
import { ModelBox } from './ModelBox';
import { PanelTab } from './PanelTab';
import { TickHtml } from './TickHtml';
import { YYTweenBeat } from './YYTweenBeat';
import { YYTweenComp } from './YYTweenComp';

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
  [
    'ScaleButton',
    () => create(ScaleButton, { width: 9, height: 9 }),
    (node) => {
      (node as ScaleButton).state = 2;
    },
  ],
  [
    'Flipper',
    () => {
      const flipper = create(Flipper, {});
      for (const name of ['btnPre', 'btnNext']) flipper.addChild(new Button()).name = name;
      return flipper;
    },
    (node) => (node as Flipper).setSelections(['a']),
  ],
  ['Joystick', () => new Joystick()],
  ['YYTweenComp', () => withComponent(new Box(), YYTweenComp)],
  ['YYTweenBeat', () => new Box(), (node) => node.addComponent(YYTweenBeat).exe(true)],
  ['TickHtml', () => new RichText(), (node) => node.addComponent(TickHtml).tickHtml('a long text')],
  ['EffBox', () => new Box(), (node) => Object.assign(node.addComponent(EffBox), { effId: 7 })],
  ['EffectComp', () => create(EffectComp, { effID: '7' })],
  ['ModelBox', () => new Box(), (node) => node.addComponent(ModelBox).show(7)],
  ['an endless tween', () => new Box(), (node) => YYTween.to(node, { x: 10 }, 50)],
  ['a shake', () => new Box(), (node) => UITools.shake(node)],
  ['the dots of a text', () => new Button(), (node) => UITools.startEllipsis(node as Button, '')],
  ['a guide hand', () => new Box(), (node) => UITools.addGuideHand(node, stage)],
])('%s ends with its node', (_, make, begin) => {
  const node = stage.addChild(make());
  begin?.(node);
  for (let i = 0; i < 4; i++) mainLoop.step(16);
  node.destroy();
  // Files are let go of after a while.
  for (const ms of [500, 200_000, 1000]) mainLoop.step(ms);
  expect([clock.timers.size, mainLoop.hasListener('frame'), stage.children]).toEqual([0, false, []]);
});
