import { beforeEach, describe, expect, it, vi } from 'vitest';
import { create, loader, mainLoop, Picture, resetEngine, Sprite, stage } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { resetSingles } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import type { Data } from '../../logicImpl/materias/Data';
import { UIUtils } from './UIUtils';

/** What the leaders were told. */
let told: unknown[];
const ai = { autoHunting: true, changeBehave: (behave: unknown) => told.push(behave) };
const hero = create(Sprite, { x: 400, y: 300 });

beforeEach(() => {
  resetEngine();
  resetSingles();
  loader.fetcher = () => () => {};
  told = [];
  const hear = (cmd: string, body: unknown) => told.push([cmd, body]);
  const layers = {
    myStage: stage,
    myMain: stage.addChild(new Sprite()),
    myTips: stage.addChild(create(Sprite, { x: 30 })),
  };
  Object.assign(OrvRender, layers, {
    logicData: { operRole: { tmpID: 9, ai }, mainRole: { ai }, map: { dwBaseId: 4 }, wealth: { level: 1 } },
    logicLeader: { handleMapCommand: hear, handleUICommand: hear, logic: { StuffPicking: false } },
    orvAvatar: { handleLogicCommand: hear, avatarProxy: null },
  } satisfies Record<string, unknown> & { logicData: Partial<Record<keyof Data, unknown>> });
});

describe('the role on the map', () => {
  it.each<[string, () => void, unknown[]]>([
    [
      'walks',
      () => UIUtils.findRoad(3, 5),
      [['changeBehave', { dwType: 0, dwMapId: 3, dwGridX: 5, dwGridY: -1, dwBaseId: null, dwDestIdType: 1 }]],
    ],
    [
      'attacks',
      () => UIUtils.attackTarget(77),
      [['changeBehave', { dwType: 2, dwMapId: 4, dwTargetTmpId: 77, dwDestIdType: 0 }]],
    ],
    [
      'picks up one of a kind',
      () => UIUtils.stuffTarget({ thex: 1, they: 2, monid: 8 }),
      [{ dwType: 6, dwGridX: 1, dwGridY: 2, dwTargetTmpId: 8, dwDestIdType: 1 }],
    ],
    [
      'lets go',
      UIUtils.stopAttack,
      [
        ['changeBehave', null],
        ['lockTarget', { targetTmpId: 0 }],
      ],
    ],
    ['stands still', UIUtils.playerStopMove, [['moveMudule', { id: 9, dir: -1, point: [], moveType: 'run' }]]],
    ['hunts on', UIUtils.autoHunting, []],
    ['stops hunting', UIUtils.toggleAutoHunting, [['logicStartAutoHunting', { flag: false }]]],
  ])('%s', (_, act, commands) => {
    act();
    expect(told).toEqual(commands);
  });
});

it('an item flies to the foot of the screen while there is no bag, and is gone', () => {
  const icon = stage.addChild(create(Sprite, { x: 100, y: 50, width: 20, height: 20 }));
  UIUtils.flyItem2Bag(icon);
  expect([icon.parent, icon.x]).toEqual([OrvRender.myTips, 70]);
  mainLoop.step(1000);
  expect([icon.parent, icon.x, icon.y]).toEqual([null, 335, 1324]);
});

it.each([undefined, vi.fn()])('a picture flies in a curve from node to node', (callBack) => {
  const [orig, target] = [10, 210].map((x) => stage.addChild(create(Sprite, { x, width: 20, height: 40 })));
  UIUtils.flyIcon2Target('a.png', orig, target, callBack);
  const [icon] = OrvRender.myMain.children;
  mainLoop.step(0);
  expect([icon.x, icon.y]).toEqual([10, 0]);
  mainLoop.step(500);
  expect([icon.x, icon.y, icon.parent === null]).toEqual([220, 20, !callBack]);
  mainLoop.step(200);
  expect(icon.parent).toBeNull();
  if (callBack) expect(callBack).toHaveBeenCalledWith(icon, target);
});

it('items lie in a block around a cell, then fly to the role', () => {
  const lying = new Map<number, Sprite>();
  const places: number[][] = [];
  const avatarProxy = {
    addDropItem({ item }: { item: { dwCurx: number; dwCury: number; dwItemTmpId: number } }) {
      places.push([item.dwCurx, item.dwCury]);
      if (places.length < 5) lying.set(item.dwItemTmpId, new Sprite());
    },
    getDropItem: (id: number) => lying.get(id) ?? null,
    removeDropItem: ({ id }: { id: number }) => lying.delete(id),
    getRole: () => hero,
  };
  Object.assign(OrvRender.orvAvatar, { avatarProxy });
  const items = Array.from({ length: 5 }, () => ({ dwBaseId: 7, dwCount: 1 })) as never[];
  const done = vi.fn();
  UIUtils.showFakeDropItems(items, { x: 10, y: 20 }, done);
  expect(places).toEqual([
    [8.5, 18.5],
    [9.5, 18.5],
    [10.5, 18.5],
    [11.5, 18.5],
    [8.5, 19.5],
  ]);
  mainLoop.step(2000);
  // The one that never showed doesn't fly.
  expect([OrvRender.myMain.children.length, lying.size]).toEqual([4, 0]);
  mainLoop.step(1000);
  expect([OrvRender.myMain.children.length, done.mock.calls]).toEqual([0, [[items]]]);
});

it('the channel may have a background of its own', () => {
  const ui = create(Picture, { skin: 'own.png' });
  UIUtils.showLoginBG(ui);
  expect(ui.skin).toBe('own.png');
  GameArgs.args = { ...GameArgs.args, loginBg: 'a.png' };
  UIUtils.showLoginBG(ui);
  expect(ui.skin).toContain('ui/common/a.png');
  expect(UIUtils.getActivityID(1)).toBe(-1);
});
