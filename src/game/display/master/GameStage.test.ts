import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { resetEngine, Sprite, stage } from '#engine';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import type { GameState } from '../../orv/render/CoreNotices';
import { GameStage } from './impl/GameStage';
import { UILayer } from './ui/components/UILayer';

let layers: GameStage;
beforeEach(() => {
  resetEngine();
  layers = new GameStage(stage);
});
afterEach(() => {
  UILayer.safeAreaTop = UILayer.safeAreaBottom = 0;
});

it.each<[string, GameState[], string]>([
  ['loading', ['preloading'], 'preloader'],
  ['login', ['login'], 'boot'],
  ['the game, with what login left open', ['login', 'normal'], 'map module main float tips boot'],
  ['a map that loads', ['preloading', 'maploading'], 'maploader'],
  ['the game while it is locked', ['preloading', 'normal', 'lock'], 'map module main float tips'],
])('shows %s', (_, states, expected) => {
  for (const state of states) layers.setState(state);
  const always = ['sky', 'mainMask', 'alert', 'debug'];
  const shown = stage.children.filter(({ name, visible }) => visible && !always.includes(name));
  expect(shown.map(({ name }) => name).join(' ')).toBe(expected);
  expect(layers.getMain().mouseEnabled).toBe(!states.includes('lock'));
});

it('has room for what stands in any layer while the game loads', () => {
  const view = layers.getPreloader().addChild(Object.assign(new Sprite(), { left: 0, right: 0, top: 0, bottom: 0 }));
  stage.fit(360, 800, 1);
  expect([view.width, view.height]).toEqual([750, 1667]);
});

describe('a layer of panels', () => {
  // Page of 375 x 667: two units of the stage in a pixel.
  it.each([
    ['fills the stage', 375, 0, 0, { x: 0, from: 0, to: 1334 }, false],
    ['leaves the top free', 375, 44, 0, { x: 0, from: 83, to: 1334 }, false],
    ['leaves the foot free', 375, 0, 34, { x: 0, from: 0, to: 1269 }, false],
    ['leaves both free', 375, 44, 34, { x: 0, from: 79, to: 1273 }, false],
    ['stands in the middle of a wide stage', 475, 0, 0, { x: 100, from: 0, to: 1334 }, true],
  ])('%s', (_, clientWidth, top, bottom, { x, from, to }, clips) => {
    stage.fit(clientWidth, 667, 1);
    UILayer.safeAreaTop = top;
    UILayer.safeAreaBottom = bottom;
    const layer = layers.getFloat();
    const [first, last] = [0, layer.height].map((y) => Math.round(layer.localToGlobal(0, y).y));
    expect([layer.x, first, last, layer.width, layer.clip !== null]).toEqual([x, from, to, 750, clips]);
  });

  it('has one bar for each band', () => {
    GameArgs.args = { ...GameArgs.args, safeAreaColor: '#000000' };
    UILayer.safeAreaTop = 44;
    layers.setState('normal');
    layers.setState('normal');
    expect(layers.getAlert().children.map(({ name }) => name)).toEqual(['safeAreaTop']);
  });

  it('keeps the bar at its foot when the screen changes', () => {
    GameArgs.args = { ...GameArgs.args, safeAreaColor: '#000000' };
    stage.fit(375, 667, 1);
    layers.setState('normal');
    UILayer.safeAreaBottom = 34;
    stage.fit(375, 812, 1);
    const bars = layers.getAlert().children.map(({ name, y }) => [name, y]);
    expect(bars).toEqual([['safeAreaBottom', layers.getAlert().height]]);
  });
});
