/*
 * Drives actors through logic commands on a proxy, moves the clock by game.wait, and then compares
 * position, motion and the children of the layers. The scene function builds the same two
 * creatures for each test, and walk sends a way to the first of them. AvatarScene and MapMoves are
 * reached through getMe and not through the proxy, so some tests read what is left there as well.
 */
import { Sprite, stage } from '#engine';
import { expect, test } from '#test';
import { Cret } from '../logicImpl/materias/Cret';
import { CretType } from '../logicImpl/types/CretType';
import { AvatarProxy } from './AvatarProxy';
import { AvatarScene } from './AvatarScene';
import { MapMoves } from './MapMoves';

/**
 * Ids on the map, by which the commands below name the two creatures.
 */
const RAT = 21;
const HERO = 22;

/** Creatures on an empty map, a cell of which takes 300 ms. */
function scene(): AvatarProxy {
  const proxy = new AvatarProxy();
  proxy.handleLogicCommand('layerInitialize', stage.addChild(new Sprite()));
  for (const [tmpId, btCretType] of [
    [RAT, CretType.MONSTER],
    [HERO, CretType.PLAYER],
  ]) {
    const cret = new Cret();
    const feature = { btCretType, dwMoveSpeed: 300, Feature: { arModels: [1001] } };
    Object.assign(cret.data, { tmpId, name: '漂卒', feature, curHP: 80, maxHP: 100 });
    proxy.handleLogicCommand('createMudule', { cret, point: { x: 0, y: 0 } });
  }
  return proxy;
}

/**
 * The rest parameter makes the point a list even when it is empty, and a list is a new way. Called
 * with no points, it therefore takes the old way back.
 */
const walk = (proxy: AvatarProxy, ...point: { x: number; y: number }[]) =>
  proxy.handleLogicCommand('moveMudule', { id: RAT, moveType: 'run', point });

test('an actor walks its way at its speed, then stands', (game) => {
  const proxy = scene();
  const role = proxy.getRole(RAT)!;
  walk(proxy, { x: 108, y: 0 }, { x: 108, y: 72 });
  // The way is two cells of 54 pixels and then two of 36, at 300 ms each. 560 ms falls into the
  // second cell, so x lies between 54 and 108; after 1260 ms the 1200 ms of the whole way are
  // over.
  game.wait(560);
  expect([proxy.roleIsMoving(RAT), role.dir, role.doll.motion]).toEqual([true, 2, 'run']);
  expect(role.x).toBeGreaterThan(54);
  expect(role.x).toBeLessThan(108);
  game.wait(700);
  expect([proxy.getRolePixPoint(RAT), role.doll.motion, MapMoves.getMe().count]).toEqual([
    { x: 108, y: 72 },
    'idle',
    0,
  ]);
});

test('a new way begins after the step that is being taken; none at all stops there', (game) => {
  const proxy = scene();
  walk(proxy, { x: 54, y: 0 }, { x: 540, y: 0 });
  game.wait(100);
  // After 100 ms the first cell is still being crossed. Its end is the first point of the new way
  // too, so the actor turns down there and never heads on for 540.
  walk(proxy, { x: 54, y: 0 }, { x: 54, y: 36 });
  game.wait(900);
  expect(proxy.getRolePixPoint(RAT)).toEqual({ x: 54, y: 36 });
  walk(proxy, { x: 108, y: 36 }, { x: 540, y: 36 });
  game.wait(100);
  // The empty way comes in the middle of a step, which is still finished: the actor stops at 108,
  // not between two cells.
  walk(proxy);
  game.wait(900);
  expect(proxy.getRolePixPoint(RAT)).toEqual({ x: 108, y: 36 });
});

test('it turns to eight directions, and its figure looks where it goes', () => {
  const ways = [
    [0, -1],
    [1, -1],
    [1, 0],
    [1, 1],
    [0, 1],
    [-1, 1],
    [-1, 0],
    [-1, -1],
  ];
  const seen = ways.map(([x, y]) => {
    const proxy = scene();
    const role = proxy.getRole(RAT)!;
    walk(proxy, { x: 54 * x, y: 54 * y });
    return [role.dir, role.doll.clothsUnit!.scaleX];
  });
  // Directions count clockwise from 0, which is up. Those to the left, 5 to 7, show the figure of
  // the right side mirrored.
  expect(seen).toEqual([0, 1, 2, 3, 4, 5, 6, 7].map((dir) => [dir, dir > 4 ? -1 : 1]));
});

test('it strikes on its way and goes on; the dead lie until they rise', (game) => {
  const proxy = scene();
  const role = proxy.getRole(RAT)!;
  walk(proxy, { x: 540, y: 0 });
  game.wait(300);
  proxy.handleLogicCommand('attackCret', { attackerID: RAT, skillTpl: { id: 1, castMotion: 'attack' }, stopRun: true });
  // Kept at the moment of the strike, to show that 100 ms later the actor has not moved on.
  const { x } = role;
  game.wait(100);
  expect([role.doll.motion, role.x]).toEqual(['attack', x]);
  // Long enough for the strike and for the rest of the way, which takes 3000 ms for all of its ten
  // cells.
  game.wait(5000);
  expect([role.doll.motion, role.x]).toEqual(['idle', 540]);
  proxy.handleLogicCommand('playerDead', { id: RAT });
  // A way that is given to the dead is not taken: x stays 540.
  walk(proxy, { x: 0, y: 0 });
  game.wait(2000);
  expect([role.doll.motion, role.x, proxy.roleCanMove(RAT)]).toEqual(['die', 540, false]);
  proxy.handleLogicCommand('avatarRoleRelive', { dwTmpId: RAT });
  expect([role.doll.motion, proxy.roleCanMove(RAT)]).toEqual(['idle', true]);
});

test('who leaves takes all along that belongs to it', (game) => {
  const proxy = scene();
  const { roleLayer, avatarLayer, skillEffectList } = AvatarScene.getMe();
  // Taken after the creatures were made, so the actor itself is counted. That is why the role
  // layer must end with one child less than here, not with the same number.
  const before = [roleLayer.children.length, avatarLayer.children.length];
  const role = proxy.getRole(RAT)!;
  walk(proxy, { x: 5400, y: 0 });
  role.updateBallsEffect('215', 'start', 1);
  role.skills.chant({ id: 1, chantMotion: 'attack', chantEff: '215-start' });
  role.signs.chat('别过来！');
  proxy.handleLogicCommand('avatarCretHpChange', { dwTmpId: RAT, balanceType: 2, pzHP: 5, dwCurHP: 85, dwMaxHP: 100 });
  game.wait(100);
  expect([roleLayer.children.length, avatarLayer.children.length]).toEqual([before[0] + 2, before[1] + 1]);
  proxy.handleLogicCommand('removeMudule', { id: RAT });
  game.wait(5000);
  expect([roleLayer.children.length, avatarLayer.children.length]).toEqual([before[0] - 1, before[1]]);
  expect([role.destroyed, proxy.getRole(RAT), MapMoves.getMe().count, skillEffectList.size]).toEqual([
    true,
    null,
    0,
    0,
  ]);
});

test('another one can be chosen after the chosen one has left', () => {
  const proxy = scene();
  const hero = proxy.getRole(HERO)!;
  const parts = hero.children.length;
  proxy.handleLogicCommand('avatarSelectPlayer', { tmpId: RAT });
  proxy.handleLogicCommand('removeMudule', { id: RAT });
  proxy.handleLogicCommand('avatarSelectPlayer', { tmpId: HERO });
  // One child more is what being chosen adds to the hero.
  expect([AvatarScene.getMe().chosenRole === hero, hero.children.length]).toEqual([true, parts + 1]);
});

test('who stands further down is drawn above', () => {
  const proxy = scene();
  // RAT was added before HERO, so the expected order can only come from sorting by y in the
  // update.
  proxy.getRole(RAT)!.y = 50;
  proxy.update();
  const { roleLayer } = AvatarScene.getMe();
  expect(roleLayer.children).toEqual([proxy.getRole(HERO), proxy.getRole(RAT)]);
});
