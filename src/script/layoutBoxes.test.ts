/*
 * Checks how boxes and size-binding components place and size nodes, with expected numbers worked
 * out from widths, gaps and limits. Most tests go through `fill`, which stages a box and lets a
 * frame pass, and then read positions or sizes. Later changes are either followed by another
 * frame, laid out by calling `renderShow`, or expected to take effect at once.
 */
import { beforeEach, expect, it } from 'vitest';
import { create, HBox, Label, mainLoop, resetEngine, Sprite, stage } from '#engine';
import { HWrapBox } from '../customUI/HWrapBox';
import { DisplayHBox } from '../game/orv/render/sysTools/comp/script/DisplayHBox';
import { DisplayVBox } from '../game/orv/render/sysTools/comp/script/DisplayVBox';
import { AutoLayoutBox } from './AutoLayoutBox';
import { BindWidthAlignRight } from './BindWidthAlignRight';
import { GrowWithParent } from './GrowWithParent';

beforeEach(resetEngine);

/**
 * Children are added before the box is staged, and the 16 ms step lets layouts that wait for a
 * frame settle before anything is read.
 */
function fill<T extends Sprite>(box: T, ...children: Partial<Sprite>[]): T {
  for (const props of children) box.addChild(create(Sprite, props));
  stage.addChild(box);
  mainLoop.step(16);
  return box;
}
const places = (box: Sprite): number[][] => box.children.map(({ x, y }) => [x, y]);

it.each([
  ['by its width', { width: 300 }],
  ['by count', { width: 5, repeatX: 2 }],
])('a wrap box starts lines %s, a line as high as its last item', (_, props) => {
  const item = { width: 100, height: 20 };
  const box = fill(create(HWrapBox, props), { ...item, height: 50 }, item, { ...item, visible: false }, item);
  // The gap is 1, so the second item is at 101. The hidden one takes no room. The last would end
  // at 302, past 300, and starts a line at 20 + 1: the height of the second item counts, not the
  // 50 of the first. With `repeatX` the width of 5 plays no part.
  expect(places(box)).toEqual([
    [0, 0],
    [101, 0],
    [0, 0],
    [0, 21],
  ]);
  box.children[1].visible = false;
  box.children[2].visible = true;
  mainLoop.step(16);
  expect(box.children[2].x).toBe(101);
});

it('an item wider than its wrap box stays in the first line', () => {
  // Breaking before the first item would only leave an empty line above it.
  expect(places(fill(create(HWrapBox, { width: 50 }), { width: 90 }))).toEqual([[0, 0]]);
});

it('a row closes gaps and keeps the order that the scene gave', () => {
  const row = create(DisplayHBox, { space: 4, _align: 'middle' });
  row.backGround = row.addChild(create(Sprite, { name: 'backGround1' }));
  fill(row, { x: 120, width: 30, height: 10 }, { x: 0, width: 20, height: 40 }, { x: 50, width: 9, visible: false });
  // The ground is no member but gets the row's width, 20 + 4 + 30 = 54. The member built at x 0
  // comes first, the one built at 120 follows at 24, centred at (40 - 10) / 2 = 15.
  expect([row.width, row.backGround.width, places(row).slice(1, 3)]).toEqual([
    54,
    54,
    [
      [24, 15],
      [0, 0],
    ],
  ]);
  row.children[3].visible = true;
  row.children[2].visible = false;
  row.renderShow();
  // The member built at 50 still goes before the one built at 120, although that one had moved to
  // 24 meanwhile: the order is that of the first positions, not the current ones. So it lands at 9
  // + 4 = 13.
  expect(row.children.map(({ x }) => x)).toEqual([0, 13, 0, 0]);
});

it('a column does the same, and members take room for their padding', () => {
  const column = create(DisplayVBox, { space: 2 });
  fill(column, { y: 0, height: 10 }, { y: 9, height: 10 });
  column.children[0].addChild(create(Sprite, { name: 'padding', height: 5 }));
  column.renderShow();
  // The padding of 5 belongs to the first member: 10 + 5 + 2 = 17 for the second, and 17 + 10 = 27
  // in all.
  expect([column.height, column.children[1].y]).toEqual([27, 17]);
});

it('hidden children leave a layout box, return to their place, and go with it', () => {
  const box = create(HBox, {});
  fill(box, { width: 10 }, { width: 20, visible: false }, { width: 30 });
  // Kept here because a hidden child is soon no longer among `box.children`.
  const [first, second, third] = box.children;
  box.addComponent(AutoLayoutBox);
  mainLoop.step(16);
  expect([box.width, [...box.children]]).toEqual([40, [first, third]]);
  second.visible = true;
  third.visible = false;
  expect([box.width, [...box.children]]).toEqual([30, [first, second]]);
  // The third child is outside the box at this moment, yet must not be left behind.
  box.destroy();
  expect([first, second, third].every(({ destroyed }) => destroyed)).toBe(true);
});

it('an AutoLayoutBox on the wrong node says so', () => {
  const node = fill(new Sprite());
  expect(() => node.addComponent(AutoLayoutBox)).toThrow('AutoLayoutBox: 应该是挂错脚本了');
});

it('a ground follows the end of its text, but is never narrower than its minimum', () => {
  const scene = new Sprite();
  const text = scene.addChild(create(Label, { x: 40, text: 'ab' }));
  const ground = scene.addChild(create(Sprite, { x: 30 }));
  const bind = ground.addComponent(BindWidthAlignRight);
  bind.dependent = text;
  fill(scene);
  // The text starts 10 right of the ground, which leaves the other 10 beyond its end.
  expect(ground.width).toBe(text.textWidth + 20);
  bind.min = 200;
  text.text = 'abc';
  mainLoop.step(16);
  expect(ground.width).toBe(200);
});

it('what grows with its parent follows a taller phone, up to a limit', () => {
  const parent = create(Sprite, { width: 100, height: 100 });
  const hero = parent.addChild(new Sprite());
  Object.assign(hero.addComponent(GrowWithParent), { design: 100, most: 1.5 });
  stage.addChild(parent);
  mainLoop.step(16);
  const scales = [90, 120, 300].map((height) => {
    parent.height = height;
    mainLoop.step(16);
    return hero.scaleY;
  });
  // The scale is height / `design`, held between 1 and `most`: 0.9 becomes 1, 1.2 stays, and 3
  // becomes 1.5.
  expect(scales).toEqual([1, 1.2, 1.5]);
});

it('a centred wrap box shares its items among its lines', () => {
  const item = { width: 100, height: 20 };
  const box = fill(create(HWrapBox, { width: 340, spaceX: 10, centred: true }), item, item, item, item);
  // Three items (320) would fit into 340, but four are split two and two. Each line is 210 wide
  // and starts at (340 - 210) / 2 = 65.
  expect(places(box)).toEqual([
    [65, 0],
    [175, 0],
    [65, 21],
    [175, 21],
  ]);
});
