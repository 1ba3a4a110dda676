import { beforeEach, expect, it } from 'vitest';
import type { ButtonState } from '#engine';
import { Button, create, Label, mainLoop, pointer, resetEngine, Sprite, stage } from '#engine';
import { BmpFontBtn } from '../game/orv/render/sysTools/comp/BmpFontBtn';
import { Flipper } from '../game/orv/render/sysTools/comp/Flipper';
import { localTextCache } from '../game/orv/render/sysTools/utils/localText';
import { BottomViewScaleButton } from './BottomViewScaleButton';
import { ScaleButton } from './ScaleButton';

beforeEach(() => {
  resetEngine();
  localTextCache.set(399, 'choose');
});

it('shrinks and darkens while it is pressed', () => {
  const button = stage.addChild(create(ScaleButton, { scaleX: 1.2, scaleY: 1.2, width: 100, height: 50 }));
  const look = (): unknown[] => [Math.round(button.scaleX * 100), button.filters.length];
  pointer.down(50, 25);
  mainLoop.step(50);
  expect(look()).toEqual([114, 1]);
  mainLoop.step(50);
  expect(look()).toEqual([108, 1]);
  button.gray = true;
  expect(look()).toEqual([108, 0]);
  pointer.up(50, 25);
  mainLoop.step(100);
  expect(look()).toEqual([120, 0]);
});

it('a press at the very edge is a click, though the button shrinks away from it', () => {
  const props = { x: 100, y: 50, width: 100, height: 50, anchorX: 0.5, anchorY: 0.5 };
  const button = stage.addChild(create(ScaleButton, props));
  let clicks = 0;
  button.on('click', button, () => clicks++);
  for (const x of [51, 149]) {
    pointer.down(x, 50);
    mainLoop.step(100);
    pointer.up(x, 50);
    mainLoop.step(100);
  }
  expect([clicks, button.hitArea]).toEqual([2, null]);
});

it('labels on coloured buttons have their outline', () => {
  const button = new ScaleButton();
  for (const skin of ['ui/code/sbtn_red.png', 'ui/code/other.png']) button.skin = skin;
  expect([button.labelStroke, button.labelStrokeColor]).toEqual([2, '#A12A2A']);
  button.skin = 'ui/code/btn_hong1_base.png';
  expect(button.labelStroke).toBe(0);
});

it('an entry of the main screen is found by the names of its row', () => {
  const entry = new BottomViewScaleButton('', 7);
  entry.redType = -1;
  entry.tpl = { name: 'btnShop', order: 3 };
  entry.freshData();
  expect([entry.name, entry.redImg.name, entry.tag, entry.redType]).toEqual(['btnShop', 'btnShopRed', '3', 7]);
});

it('a title of pictures is dark under the pointer', () => {
  const button = new BmpFontBtn();
  const title = button.addChild(create(Sprite, { name: 'labTitle' }));
  const dark = ([1, 2, 0] as ButtonState[]).map((state) => {
    button.state = state;
    return title.filters.length;
  });
  expect(dark).toEqual([1, 1, 0]);
});

/** What a flipper shows, with a bracket where it can go on. */
function flip(flipper: Flipper, ...names: string[]): string {
  mainLoop.step(16);
  for (const name of names) {
    flipper.getChildByName(name)!.click();
    mainLoop.step(16);
  }
  const [before, text, after] = flipper.children;
  return `${before.disabled ? '' : '<'}${(text as Label).text}${after.disabled ? '' : '>'}`;
}

it.each([
  [true, ['a', 'b', 'c'], 0, ['btnPre'], '<c>'],
  [true, ['a', 'b', 'c'], 2, ['btnNext'], '<a>'],
  [true, ['a', 'b', 'c'], -1, [], '<c>'],
  [true, [], 0, ['btnPre', 'btnNext'], '<choose>'],
  [false, ['a', 'b', 'c'], 2, ['btnNext'], '<c'],
  [false, ['a', 'b', 'c'], 0, ['btnPre', 'btnPre'], 'a>'],
  [false, ['a', 'b', 'c'], -1, [], 'choose>'],
])('a flipper (loop %s) through %j from %i by %j', (isloop, texts, index, taps, expected) => {
  const flipper = stage.addChild(create(Flipper, { isloop }));
  flipper.addChild(create(Button, { name: 'btnPre' }));
  flipper.addChild(create(Label, { name: 'labTxt' }));
  flipper.addChild(create(Button, { name: 'btnNext' }));
  flipper.setSelections(texts);
  flipper.selectedIndex = index;
  expect(flip(flipper, ...taps)).toBe(expected);
});
