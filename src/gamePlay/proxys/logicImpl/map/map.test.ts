/*
 * Runs the map, the role's behaviour, its commands and its keys on a real `Data`, while interface
 * calls, sounds and the map are mocked. Each test starts with a reset engine and new models, and
 * with the role at cell (10, 10) of map 1. Nothing moves the role along a way: `walks` collects
 * where the map was asked to lead it, `stand` puts it somewhere, and `step` lets time pass.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { mainLoop, resetEngine, timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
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
import { roleKeys } from './roleKeys';

/**
 * One spy serves the whole file, so a test that compares calls has to clear it first.
 */
const sendCall = vi.spyOn(SysRef, 'sendCall').mockImplementation(() => {});
const playEffectSound = vi.fn();
Object.defineProperty(SysRef, 'soundCtrl', { value: { playEffectSound }, configurable: true });
const ME = 7;
let data: Data;
let crets: MapCrets;
let model: MapModel;
/** Cells that the map was asked to lead the role to. */
let walks: unknown[];

const at = (wCurX: number, wCurY: number, dwMapId = 1) => ({ dwMapId, wCurX, wCurY, btDir: 0 });
const enter = (dwMapId = 1) =>
  model.handleMapInit({ location: at(10, 10, dwMapId), btDir: 0, dwTmpId: ME, btMapType: 0, dwCurLine: 1 });
/**
 * The default `dwOnlyID` of 1 differs from the player's 99, so the creature isn't taken for the
 * own role.
 */
const appear = (dwTmpId: number, x: number, y: number, btCretType: number = CretType.MONSTER, dwOnlyID = 1) =>
  crets.handleAvatarCreate({
    dwTmpId,
    szShowName: '漂卒',
    btLifeState: 0,
    location: at(x, y),
    feature: new FeatureCus().customizeBody({ btCretType, dwOnlyID } as never),
  });
const order = (command: string, body: unknown) => roleCommands[command](data, body as never);
const stand = (x: number, y: number) => Object.assign(data.mainRole.location!, { wCurX: x, wCurY: y });
/**
 * 20 ms are longer than a beat of 16 ms, so a step leaves room for the logic to run.
 */
const step = () => mainLoop.step(20);

beforeEach(() => {
  resetEngine();
  walks = [];
  data = new Data();
  data.OnlyId = 99;
  OrvRender.logicData = data;
  OrvRender.logicLeader = { throwStatistics() {} } as never;
  // Notes only the command that leads the role to a cell; others pass unseen.
  const handleLogicCommand = (cmd: string, body: { pos: unknown }) => cmd === 'mapMove2TaskPos' && walks.push(body.pos);
  OrvRender.orvMap = { handleLogicCommand } as never;
  OrvRender.orvAvatar = { handleLogicCommand() {} } as never;
  crets = new MapCrets(data);
  model = new MapModel(data, crets);
  // The first entry creates the AI and `operRole`, which the orders in the tests need.
  enter();
});

test('walks where it is told, once, and is then free', () => {
  // Cells may come as text; the map is asked with numbers.
  order('changeBehave', { dwType: BehaveType.MOVE, dwGridX: '12', dwGridY: '15' });
  step();
  // The order still stands, but the map must not be asked a second time.
  step();
  expect([walks, data.operRole?.ai.autoHunting]).toEqual([[{ x: 12, y: 15 }], false]);
  stand(12, 15);
  step();
  // The order ended on arrival, so being put elsewhere starts no new walk.
  stand(1, 1);
  step();
  expect(walks.length).toBe(1);
});

test('hunts from eight cells away; what lies there comes first', () => {
  appear(20, 40, 40);
  order('changeBehave', { dwType: BehaveType.AUTO_HUNT, dwGridX: 30, dwGridY: 30 });
  step();
  expect([walks, data.mainRole.targetID]).toEqual([[{ x: 30, y: 30 }], 0]);
  // Now (30, 30) is 8 and 7 cells away, which is near enough to begin the hunt and turn to the
  // monster.
  stand(22, 23);
  step();
  expect(data.mainRole.targetID).toBe(20);
  crets.handleItemDrop({ dwItemTmpId: 5, dwBaseId: 0, dwCurx: 22, dwCury: 23 } as DroppedItem);
  const pick = vi.spyOn(data.mainRole, 'pickItemReq').mockImplementation(() => {});
  order('logicItemPick', { dwTmpId: 5 });
  step();
  step();
  // Two steps ask for the item only once, and the hunt is still on afterwards.
  expect([pick.mock.calls, data.operRole?.ai.autoHunting]).toEqual([[[5]], true]);
});

test('follows whom it visits, and stops two cells away', () => {
  const npc = appear(20, 20, 20);
  order('changeBehave', { dwType: BehaveType.VISIT_NPC, dwTargetTmpId: 20, dwDestIdType: 0 });
  step();
  step();
  // The creature moves off, so the next step has to ask for a way to its new cell.
  Object.assign(npc.location!, { wCurX: 25 });
  step();
  // Two cells from (25, 20) is close enough: the map is told once to stop, with (-1, -1), though
  // two steps follow.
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
  // The role arrives at (10, 10) of map 2. The same cell is asked for once more there, and the
  // last step doesn't repeat it.
  enter(2);
  step();
  step();
  expect(walks).toEqual([
    { x: 30, y: 30 },
    { x: 30, y: 30 },
  ]);
});

test('a hunt that was left by way of the grave goes on where it was', () => {
  stand(30, 31);
  // The hunt takes the role's cell, (30, 31), as its place.
  order('logicStartAutoHunting', { flag: true });
  crets.handleItemDrop({ dwItemTmpId: 5, dwBaseId: 0, dwCurx: 30, dwCury: 31 } as DroppedItem);
  vi.spyOn(data.mainRole, 'pickItemReq').mockImplementation(() => {});
  order('logicItemPick', { dwTmpId: 5 });
  step();
  // The new map puts the role at (10, 10) and empties the dropped items. What remains is the hunt,
  // which leads back to its place.
  enter(2);
  step();
  expect(walks).toEqual([{ x: 30, y: 31 }]);
});

// Type of the order, map, and the ways expected. Types 3 and 7 leave the role hunting, type 0 only
// leads it there, and type 5 causes no walk.
test.each([
  [0, 1, [{ x: 30, y: 31 }]],
  [3, 1, [{ x: 30, y: 31 }]],
  [7, 2, [{ x: 30, y: 31 }]],
  [5, 1, []],
])('the server sends the role where order %i says', (btTargetType, dwMapId, ways) => {
  order('cpp_0x0913', { btTargetType, dwMapId, dwX: 30, dwY: 31, dwTargetId: 0 });
  step();
  expect([walks, data.operRole?.ai.autoHunting]).toEqual([ways, btTargetType === 3 || btTargetType === 7]);
});

test('the dead wait, and on another map nothing is at hand', () => {
  // The role stands on this very cell, but of map 1. It must not count as reached, so the walk is
  // asked for once the role lives again.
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
  // Ten steps make 200 ms: more than the 100 ms of state 1, while the endless state 2 stays.
  for (let i = 0; i < 10; i++) step();
  expect(Object.keys(cret.states)).toEqual(['2']);
  sendCall.mockClear();
  enter(2);
  expect([Object.keys(data.crets), data.map?.dwBaseId]).toEqual([[`${ME}`], 2]);
  // The first call comes from releasing the target, the others follow the order of steps in
  // `handleMapInit`.
  expect(sendCall.mock.calls.map(([name]) => name)).toEqual([
    'hideTargetInfoPanel',
    'masterServerGridChange',
    'uiMapChange',
  ]);
});

test('what is out of sight is forgotten', () => {
  for (const [id, x] of [
    [5, 12],
    [6, 30],
  ])
    crets.handleItemDrop({ dwItemTmpId: id, dwBaseId: 0, dwCurx: x, dwCury: 10 } as DroppedItem);
  // Thirty steps make 600 ms, enough for a sweep every 500. From x 10 the item at 12 is in sight
  // and the one at 30 is not.
  for (let i = 0; i < 30; i++) step();
  expect(Object.keys(data.dropItems)).toEqual(['5']);
});

// Kind, its type, the target afterwards and the ids that are left. Only the player stays on the
// map and stays the target.
test.each([
  ['monster', CretType.MONSTER, 0, [ME]],
  ['pet', CretType.PET, 0, [ME]],
  ['player', CretType.PLAYER, 20, [ME, 20]],
])('a dead %s', (_, type, target, left) => {
  // Looks into `crets` during the call itself, as the creature must still be filed when the map
  // drops it.
  const cell = { handleCretRemove: vi.fn((id: number) => expect(data.crets[id]).toBeTruthy()) };
  Object.assign(OrvRender.orvMap, { mapProxy: { screen: { mapConfig: cell } } });
  appear(20, 12, 12, type);
  order('lockTarget', { targetTmpId: 20 });
  crets.handleLifeStateChange({ dwTmpId: 20, curLifeState: 1 });
  expect([data.mainRole.targetID, Object.keys(data.crets).map(Number)]).toEqual([target, left]);
  expect(cell.handleCretRemove).toHaveBeenCalledTimes(target ? 0 : 1);
});

test('the player turned to last is turned to again, unless the role was told to turn away', () => {
  const leaveAndReturn = () => {
    crets.handleAvatarRemove({ dwTmpId: 20 });
    expect(data.mainRole.targetID).toBe(0);
    appear(20, 12, 12, CretType.PLAYER);
    return data.mainRole.targetID;
  };
  appear(20, 12, 12, CretType.PLAYER);
  order('lockTarget', { targetTmpId: 20 });
  expect(leaveAndReturn()).toBe(20);
  // Target 0 also clears the memory of the last player, so the return changes nothing.
  order('lockTarget', { targetTmpId: 0 });
  expect(leaveAndReturn()).toBe(0);
});

test('a second tap on a player also leads there', () => {
  appear(20, 15, 15, CretType.PLAYER);
  // A single tap only turns to the player; the double one below also asks for the way to their
  // cell.
  order('lockTarget', { targetTmpId: 20, dClick: false });
  step();
  expect([data.mainRole.targetID, walks]).toEqual([20, []]);
  order('lockTarget', { targetTmpId: 20, dClick: true });
  step();
  expect(walks).toEqual([{ x: 15, y: 15 }]);
});

test('the hunt goes on where the own role appears', () => {
  const momentMove = vi.fn();
  Object.assign(OrvRender.orvMap, { mapProxy: { momentMove } });
  order('logicStartAutoHunting', { flag: true });
  step();
  // The player's own `OnlyId` makes this the main role, which now stands at (40, 40).
  appear(ME, 40, 40, CretType.PLAYER, Number(data.OnlyId));
  expect(data.operRole?.ai.autoHunting).toBe(true);
  expect(momentMove).toHaveBeenCalledWith({ wCurX: 40, wCurY: 40, dwTmpId: ME });
  step();
  // It hunts here, and doesn't walk back.
  expect(walks).toEqual([]);
});

test('keys: the nearest is turned to, Escape turns away and stops', () => {
  appear(20, 15, 15);
  appear(21, 12, 12);
  const press = (keyCode: number) => roleKeys[keyCode](data.operRole!);
  // From (10, 10), creature 21 is 2 cells away on each axis and creature 20 is 5.
  press(192);
  expect(data.mainRole.targetID).toBe(21);
  order('logicStartAutoHunting', { flag: true });
  press(27);
  // Escape clears the last target too, unlike a creature that merely leaves sight.
  expect([data.mainRole.targetID, data.mainRole.lastTargetID, data.operRole?.ai.autoHunting]).toEqual([0, 0, false]);
});

test('actors hear of the new map, and what is picked up sounds', () => {
  const mapChange = vi.fn();
  const handleLogicCommand = vi.fn();
  // `getDropItem` finds nothing drawn, so no item flies to the bag; removal and sound must work
  // without it.
  OrvRender.orvAvatar = { handleLogicCommand, avatarProxy: { mapChange, getDropItem: () => null } } as never;
  enter(2);
  expect(mapChange).toHaveBeenCalledWith(expect.objectContaining({ dwTmpId: ME }));
  crets.handleItemDrop({ dwItemTmpId: 5, dwBaseId: 0, dwCurx: 10, dwCury: 10 } as DroppedItem);
  // Entering the map has played a sound as well, which must not be counted.
  playEffectSound.mockClear();
  // An error code leaves the item where it lies, without a sound.
  crets.handleItemPickBack({ btErrorCode: 1, dwItemTmpId: 5, dwTmpId: ME });
  expect([Object.keys(data.dropItems), playEffectSound.mock.calls]).toEqual([['5'], []]);
  crets.handleItemPickBack({ btErrorCode: 0, dwItemTmpId: 5, dwTmpId: ME });
  expect([Object.keys(data.dropItems), playEffectSound.mock.calls]).toEqual([[], [['pickup.mp3']]]);
});
