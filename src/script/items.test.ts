/*
 * Drives item cells, tap explanations, tabs tied to functions and the joystick on a staged node,
 * and compares what can be seen or was called. Each test starts from a reset engine and reset
 * singletons, a table of two items and a fresh node, made after the reset so that it stands on the
 * new stage. Panels and the function manager are replaced where a test needs just their answers or
 * calls.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { create, Label, loader, pointer, resetEngine, Sprite, stage } from '#engine';
import { TabNav } from '../game/orv/render/sysTools/comp/TabNav';
import { loadTables } from '../game/orv/render/sysTools/utils/tables.fixture';
import { IntroPanel } from '../gamePlay/proxys/renderImpl/sysImple/Managers/Others/IntroPanel';
import { ItemTips } from '../gamePlay/proxys/renderImpl/sysImple/Managers/tips/ItemTips';
import { SysRef } from '../gamePlay/proxys/renderImpl/sysImple/SysRef';
import { resetSingles } from '../kelto/framework/single';
import { ButtonFunOpen } from './ButtonFunOpen';
import { IconComp } from './IconComp';
import { IntroComp } from './IntroComp';
import { ItemIcon } from './ItemIcon';
import { Joystick } from './Joystick';

let node: Sprite;

beforeEach(() => {
  resetEngine();
  resetSingles();
  loader.fetcher = () => () => {};
  loadTables({
    mydb_item_base_tbl_utf8: [
      { 'id|d': 7, 'nameRaw|s': 'pear', 'icon|s': 'pear' },
      { 'id|d': 8, 'nameRaw|s': 'plum', 'icon|s': 'plum' },
    ],
  });
  node = stage.addChild(create(Sprite, { width: 80, height: 90 }));
});

it('a cell shows the item of its data', () => {
  const ctn = node.addChild(create(Sprite, { name: 'ctn', width: 60, height: 60 }));
  const name = node.addChild(create(Label, { name: 'labName' }));
  const comp = Object.assign(node.addComponent(IconComp), { _itemKey: 'item', _scaleIndex: -1, _blockTips: true });
  // The optional chaining is needed because no icon exists until a first item has come, which the
  // first expectation below relies on.
  const look = (dataSource: unknown): unknown[] => {
    node.dataSource = dataSource;
    const { icon } = comp;
    return [icon?.visible, icon?.info?.dwBaseId, icon?.itemBox.find<Label>('count')?.text, name.text];
  };
  expect(look({})).toEqual([undefined, undefined, undefined, '']);
  // The name is that of table row 7; `labName` in the data doesn't override it.
  expect(look({ item: { dwBaseId: 7, dwCount: 5 }, labName: 'no' })).toEqual([true, 7, '5', 'pear']);
  const { icon } = comp;
  // The icon goes into `ctn` and takes its width of 60, not the 80 of the node.
  expect([icon!.parent, icon!.width, icon!.mouseEnabled]).toEqual([ctn, 60, false]);
  expect(look({ visible: false })[0]).toBe(true);
  comp.showNum = false;
  expect(look({ item: { dwBaseId: 8, dwCount: 5 } })).toEqual([true, 8, '', 'plum']);
  // Null hides the icon but keeps the same object for the next item, so destroying the component
  // has to destroy it too.
  expect([look(null)[0], comp.icon]).toEqual([false, icon]);
  comp.destroy();
  expect(icon!.destroyed).toBe(true);
});

it('an item explains itself when tapped, and so does a rule', () => {
  const openId = vi.spyOn(ItemTips.prototype, 'openId').mockImplementation(() => {});
  const showIntro = vi.spyOn(IntroPanel.prototype, 'showIntro').mockImplementation(() => {});
  const icon = node.addComponent(ItemIcon);
  // Both ways to set an item share one child, and the tap opens 7: `itemID` wins over the 8 in
  // `item`.
  icon.itemID = 7;
  icon.item = { dwBaseId: 8, dwCount: 2 };
  node.addComponent(IntroComp).introID = 30;
  node.click();
  expect([node.children.length, openId.mock.calls, showIntro.mock.calls]).toEqual([1, [[7]], [[30, null, 600]]]);
});

it.each([
  [1, false, true],
  [2, false, false],
  [1, true, false],
])('a tab of function %i, hidden by force: %s', (funOpenId, _forcibleHide, visible) => {
  // Has to be configurable: the property is deleted at the end of a row, and otherwise the next
  // row could not define it again.
  Object.defineProperty(SysRef, 'funcopenManager', {
    value: { sysAvailable: (id: number) => id === 1 },
    configurable: true,
  });
  const bar = new TabNav();
  const refresh = vi.spyOn(bar, 'refreshLabel');
  const tab = bar.addChild(create(Sprite, { name: 'tab' }));
  Object.assign(tab.addComponent(ButtonFunOpen), { funOpenId, _forcibleHide });
  stage.addChild(bar);
  expect([tab.visible, refresh.mock.calls.length]).toEqual([visible, 1]);
  Reflect.deleteProperty(SysRef, 'funcopenManager');
});

it('a joystick stands under the finger and tells where it pushes', () => {
  const area = stage.addChild(create(Sprite, { x: 100, width: 500, height: 800, mouseEnabled: true }));
  const middle = { anchorX: 0.5, anchorY: 0.5 };
  const joystick = area.addChild(create(Joystick, { width: 200, height: 200, visible: false, ...middle }));
  joystick.addChild(create(Sprite, { name: 'bg', width: 200, height: 200 }));
  const stick = joystick.addChild(create(Sprite, { name: 'stick', width: 80, height: 80 }));
  const told: string[] = [];
  for (const event of ['joyChange', 'joyChangeEnd'] as const)
    joystick.on(event, told, ({ x, y }) => told.push(`${event} ${x} ${y} at ${stick.x} ${stick.y}`));
  pointer.move(300, 300);
  pointer.down(300, 300);
  // The area starts at x 100, so 300 on the stage is 200 inside it; with its anchors at 0.5 the
  // joystick is centred there.
  expect([joystick.x, joystick.y, joystick.visible]).toEqual([200, 300, true]);
  pointer.move(420, 300);
  // Another finger steers nothing.
  pointer.down(500, 600, 1);
  pointer.up(500, 600, 1);
  pointer.leave(1);
  pointer.move(300, 270);
  expect(joystick.getDirection()).toEqual({ x: 0, y: -0.5 });
  pointer.up(300, 270);
  // The stick rests at (200 - 80) / 2 = 60 and can travel 60. A pull of 120 is cut to that, giving
  // 1; a pull of 30 upwards gives -0.5. On release it is centred before the end is told.
  expect([told, joystick.visible]).toEqual([
    ['joyChange 0 0 at 60 60', 'joyChange 1 0 at 120 60', 'joyChange 0 -0.5 at 60 30', 'joyChangeEnd 0 0 at 60 60'],
    false,
  ]);
  // Presses are heard by the area, which outlives the joystick, so the listener must go with it.
  joystick.destroy();
  expect(area.hasListener('mousedown')).toBe(false);
});
