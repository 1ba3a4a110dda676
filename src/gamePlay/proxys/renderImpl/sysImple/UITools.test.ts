import { beforeEach, expect, it } from 'vitest';
import type { Label } from '#engine';
import { Box, create, loader, mainLoop, Point, resetEngine, Sprite, stage } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { loadTables } from '#src/game/orv/render/sysTools/utils/tables.fixture';
import { resetSingles } from '#src/kelto/framework/single';
import { ViewSwitcher } from '#src/script/ViewSwitcher';
import { UITools } from './UITools';

let slot: Sprite;

beforeEach(() => {
  resetEngine();
  resetSingles();
  loader.fetcher = () => () => {};
  loadTables({ mydb_item_base_tbl_utf8: [{ 'id|d': 7, 'icon|s': 'pear' }] });
  slot = stage.addChild(create(Sprite, { width: 80, height: 90 }));
  OrvRender.myStage = stage;
  OrvRender.myAlert = stage.addChild(create(Sprite, { x: 10 }));
});

it('a slot keeps its icon while it shows the same item', () => {
  const icon = UITools.refreshIcon(slot, null, { dwBaseId: 7, dwCount: 3 });
  expect([icon.info?.baseInfo.icon, icon.gridWidth, icon.gridHeight]).toEqual(['pear', 80, 90]);
  expect(UITools.fillIcon2CtnCheck(slot, 7, 12)).toBe(icon);
  expect(icon.itemBox.find<Label>('count')?.text).toBe('12');
  const other = UITools.refreshIcon(slot, icon, { dwBaseId: 8, dwCount: 1 });
  expect([slot.children, other === icon]).toEqual([[other], false]);
  expect([UITools.addDelIcon(slot, other, false, null), slot.children]).toEqual([null, []]);
});

it('icons fly between the middles of two nodes, or between points', () => {
  const goal = stage.addChild(create(Sprite, { x: 500, y: 300, width: 106, height: 106 }));
  const seen = (): number[][] => OrvRender.myAlert.children.map(({ x, y }) => [x, y]);
  UITools.flyIconApe2Ape(7, slot, goal);
  expect(seen()).toEqual([[-23, -8]]);
  mainLoop.step(499.999);
  expect(seen()[0].map(Math.round)).toEqual([490, 300]);
  mainLoop.step(1);
  UITools.flyIconPos2Pos(7, null, new Point(0, 0));
  expect(seen()).toEqual([[305, 607]]);
  mainLoop.step(1000);
  expect(seen()).toEqual([]);
});

it.each([
  [0, '3'],
  [1, '3_1'],
  [2, 'sp'],
  [9, '3'],
])('the camp of hero %i shows as "%s"', (sign, name) => {
  const row = { '标识id|d': 1, '是否为至尊卡|d': 1, 'sp本体英雄ID|d': 0 };
  loadTables({ mydb_HeroMap_tbl: [row, { ...row, '标识id|d': 2, 'sp本体英雄ID|d': 1 }] });
  const box = new Box();
  for (const each of ['3', '3_1', 'sp']) box.addChild(create(Box, { name: each }));
  box.addComponent(ViewSwitcher);
  stage.addChild(box);
  UITools.showCamp(box, 3, sign);
  expect(box.children.map((child) => child.name)).toEqual([name]);
});
