import { beforeEach, expect, test, vi } from 'vitest';
import { mainLoop, resetEngine, timer } from '#engine';
import { OrvRender } from '../../../../game/orv/render/OrvRender';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { Constant } from '../Constant';
import { FeatureCus } from '../cmd/FeatureCus';
import { Data } from '../materias/Data';
import type { DroppedItem } from '../materias/MapUnits';
import { BehaveType } from '../types/BehaveType';
import { CretType } from '../types/CretType';
import { MapCrets } from './MapCrets';
import { MapModel } from './MapModel';
import { roleCommands } from './roleCommands';

const sendCall = vi.spyOn(SysRef, 'sendCall').mockImplementation(() => {});
const ME = 7;
let data: Data;
let crets: MapCrets;
let model: MapModel;
/** Cells that the map was asked to lead the role to. */
let walks: unknown[];

const at = (wCurX: number, wCurY: number, dwMapId = 1) => ({ dwMapId, wCurX, wCurY, btDir: 0 });
const enter = (dwMapId = 1) =>
  model.handleMapInit({ location: at(10, 10, dwMapId), btDir: 0, dwTmpId: ME, btMapType: 0, dwCurLine: 1 });
const appear = (dwTmpId: number, x: number, y: number) =>
  crets.handleAvatarCreate({
    ...{ dwTmpId, szShowName: '漂卒', btLifeState: 0, location: at(x, y) },
    feature: new FeatureCus().customizeBody({ btCretType: CretType.MONSTER, dwOnlyID: 1 } as never),
  });
const order = (command: string, body: unknown) => roleCommands[command](data, body as never);
const stand = (x: number, y: number) => Object.assign(data.mainRole.location!, { wCurX: x, wCurY: y });
const step = () => mainLoop.step(20);

beforeEach(() => {
  resetEngine();
  walks = [];
  data = new Data();
  data.OnlyId = 99;
  OrvRender.logicData = data;
  const handleLogicCommand = (cmd: string, body: { pos: unknown }) => cmd === 'mapMove2TaskPos' && walks.push(body.pos);
  OrvRender.orvMap = { handleLogicCommand } as never;
  crets = new MapCrets(data);
  model = new MapModel(data, crets);
  enter();
});

test('walks where it is told, once, and is then free', () => {
  order('changeBehave', { dwType: BehaveType.MOVE, dwGridX: '12', dwGridY: '15' });
  step();
  step();
  expect([walks, data.operRole?.ai.autoHunting]).toEqual([[{ x: 12, y: 15 }], false]);
  stand(12, 15);
  step();
  stand(1, 1);
  step();
  expect(walks.length).toBe(1);
});

test('hunts from eight cells away; what lies there comes first', () => {
  appear(20, 40, 40);
  order('changeBehave', { dwType: BehaveType.AUTO_HUNT, dwGridX: 30, dwGridY: 30 });
  step();
  expect([walks, data.mainRole.targetID]).toEqual([[{ x: 30, y: 30 }], 0]);
  stand(22, 23);
  step();
  expect(data.mainRole.targetID).toBe(20);
  crets.handleItemDrop({ dwItemTmpId: 5, dwBaseId: 0, dwCurx: 22, dwCury: 23 } as DroppedItem);
  const pick = vi.spyOn(data.mainRole, 'pickItemReq').mockImplementation(() => {});
  order('logicItemPick', { dwTmpId: 5 });
  step();
  step();
  expect([pick.mock.calls, data.operRole?.ai.autoHunting]).toEqual([[[5]], true]);
});

test('follows whom it visits, and stops two cells away', () => {
  const npc = appear(20, 20, 20);
  order('changeBehave', { dwType: BehaveType.VISIT_NPC, dwTargetTmpId: 20, dwDestIdType: 0 });
  step();
  step();
  Object.assign(npc.location!, { wCurX: 25 });
  step();
  stand(23, 20);
  step();
  step();
  expect(walks).toEqual([
    { x: 20, y: 20 },
    { x: 25, y: 20 },
    { x: -1, y: -1 },
  ]);
});

test('goes on after a gate led to another map', () => {
  order('changeBehave', { dwType: BehaveType.MOVE, dwMapId: 2, dwGridX: 30, dwGridY: 30 });
  step();
  enter(2);
  step();
  step();
  expect(walks).toEqual([
    { x: 30, y: 30 },
    { x: 30, y: 30 },
  ]);
});

test('the dead wait, and on another map nothing is at hand', () => {
  order('changeBehave', { dwType: BehaveType.MOVE, dwMapId: 2, dwGridX: 10, dwGridY: 10 });
  data.mainRole.sv('lifeState', 1);
  step();
  expect(walks).toEqual([]);
  data.mainRole.sv('lifeState', 0);
  step();
  expect(walks).toEqual([{ x: 10, y: 10 }]);
});

test('another map has other creatures; states end in their time', () => {
  const cret = appear(20, 12, 12);
  cret.attachState({ dwStatusId: 1, dwLevel: 1, dwCreateTime: timer.now, dwRestTime: 100 });
  cret.attachState({ dwStatusId: 2, dwLevel: 1, dwCreateTime: timer.now, dwRestTime: Constant.IFINIT_STATE_TIME });
  for (let i = 0; i < 10; i++) step();
  expect(Object.keys(cret.states)).toEqual(['2']);
  sendCall.mockClear();
  enter(2);
  expect([Object.keys(data.crets), data.map?.dwBaseId]).toEqual([[`${ME}`], 2]);
  expect(sendCall.mock.calls.map(([name]) => name)).toEqual(['masterServerGridChange', 'uiMapChange']);
});

test('what is out of sight is forgotten', () => {
  for (const [id, x] of [
    [5, 12],
    [6, 30],
  ])
    crets.handleItemDrop({ dwItemTmpId: id, dwBaseId: 0, dwCurx: x, dwCury: 10 } as DroppedItem);
  for (let i = 0; i < 30; i++) step();
  expect(Object.keys(data.dropItems)).toEqual(['5']);
});
