/*
 * Drives the world map through a `Game`, from a tapped cell to walking, gates, fights and the way
 * home. Some tests call `enter`, which feeds a 2.1 straight to the client, so that the test itself
 * plays the server. Others call `setOut`, which opens the map's window and leaves gates, monsters
 * and skills to the sample's `OwnWalk`. Both end in `game.wait`, since walking, chants and blows
 * take game time. Map and role hang on globals such as `OrvRender`, so the helpers look them up
 * anew at each call instead of keeping them across a change of map.
 */
import { onTestFinished, vi } from 'vitest';
import { ByteBuffer, localStore, pointer, reportTo, stage } from '#engine';
import { MapActType, MyLogicData, SexType, SysRef } from '#game';
import { guildsOf } from '#sample';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ResourceStored } from '#src/game/resource/loader/ResourceStored';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { expect, join, test } from '#test';
import type { Game } from '#test/driver';
import { AvatarProxy } from '../avatarImpl/AvatarProxy';
import { MapInfoTpl } from '../logicImpl/types/tpl/MapInfoTpl';
import { SkillTpl } from '../logicImpl/types/tpl/SkillTpl';
import { MapUtil } from './MapUtil';
import type { Screen } from './Screen';
import { WorldMapManager } from './WorldMapManager';

/**
 * Has to equal the id that `OwnSkills` uses for the role: messages such as 121.4 and a healing
 * skill's target name the role by it.
 */
const ME = 7;
const map = () => OrvRender.orvMap.mapProxy!.screen!;
const role = () => OrvRender.orvAvatar.avatarProxy!;
/**
 * A creature that isn't there gives [-1, -1], which equals no real cell, so a comparison fails
 * plainly instead of throwing.
 */
const cellOf = (id = ME) => {
  const { x, y } = role().getRoleGridPoint(id) ?? { x: -1, y: -1 };
  return [x, y];
};

/** The ferry's square, or another place. */
function enter(game: Game, ncurx = 22, ncury = 37, mapid = 1): void {
  // Its code comes later otherwise.
  OrvRender.orvAvatar.avatarProxy ??= new AvatarProxy();
  SysRef.actEntranceManager.hideByCmder(SysRef.funEntranceManager, true);
  game.receive('2.1', { mapid, ncurx, ncury, dwTmpId: ME, dir: 2, mapInsType: MapActType.AUTO_HUNT });
  game.wait(500);
}

/**
 * The layer scrolls with the view, so the same cell lies elsewhere on the stage after each walk.
 * That is why the point is worked out anew for each tap.
 */
function tapCell(x: number, y: number): void {
  const pixel = MapUtil.grid2Pix({ x, y }, true);
  const { x: left, y: top } = map().getLayer().localToGlobal(pixel.x, pixel.y);
  pointer.down(left, top);
  pointer.up(left, top);
}

test('a tap leads the role there, round what is in the way; the server hears of each cell', (game) => {
  enter(game);
  expect(cellOf()).toEqual([22, 37]);
  tapCell(25, 37);
  game.wait(3000);
  expect(cellOf()).toEqual([25, 37]);
  // `wStandX` is the column that the role leaves: the step to 23 is sent from 22, the next one
  // from 23.
  const steps = game.sent('2.15').map(({ ncurx, ncury, wStandX }) => [ncurx, ncury, wStandX]);
  expect(steps).toEqual([
    [23, 37, 22],
    [24, 37, 23],
    [25, 37, 24],
  ]);
  // The role's point, taken through the scrolled layer, must fall on the middle of the stage: the
  // view has followed the walk.
  const { x, y } = role().getMasterPixPoint()!;
  const shown = map().getLayer().localToGlobal(x, y);
  expect([shown.x, shown.y].map(Math.round)).toEqual([stage.width / 2, stage.height / 2]);
});

test('the server can follow a role that turns round in the middle of a step', (game) => {
  enter(game);
  // 350 ms is short enough that a new goal on the other side comes while the role is still on its
  // way.
  for (const x of [30, 14, 30, 14]) {
    tapCell(x, 37);
    game.wait(350);
  }
  const cells = game.sent('2.15').map(({ ncurx = 0 }) => ncurx);
  expect(cells.length).toBeGreaterThan(3);
  // The first cell is measured from column 22, where the role entered. `OwnWalk.step` refuses a
  // cell more than 2 away, so a leap on turning, say from 25 to 22, would be answered with a 2.16
  // instead of a move.
  expect(Math.max(...cells.map((x, i) => Math.abs(x - (cells[i - 1] ?? 22))))).toBe(1);
});

/** Ground without anything in the way, as large as the farthest gates need. */
function openGround(): ByteBuffer {
  const cols = 160;
  const rows = 110;
  const cell = 10;
  // Two bytes for each size, the low one first, to suit `littleEndian` below: 1600 becomes 64, 6
  // and 1100 becomes 76, 4.
  const sizes = [cols * cell, rows * cell, 64, 64].flatMap((size) => [size & 255, size >> 8]);
  // A cell's size goes in as single bytes, so it must stay below 256. Four zero bytes for each
  // cell follow.
  const ground = new ByteBuffer(Uint8Array.of(7, 0, ...sizes, cell, cell, ...Array(4 * cols * rows).fill(0)));
  ground.littleEndian = true;
  return ground;
}

test('the way to another map leads through one gate after another', (game) => {
  const maps = TplTable.getTbl(MapInfoTpl).getFlattenList();
  ResourceStored.mapCfg = new Map(maps.map(({ resID }) => [`${resID}`, openGround()]));
  // There are no pictures of it.
  reportTo(() => {});
  enter(game);
  // Ordered only once: the goal on map 3 has to outlive both changes of map, as nothing repeats it
  // after the later calls of `enter`.
  OrvRender.orvMap.mapProxy!.move2TaskPos({ tmpID: ME, dwMapId: 3, pos: { x: 8, y: 60 } });
  const walk = () => {
    for (let i = 0; i < 4; i++) game.wait(20_000);
    return cellOf();
  };
  const ends = [walk()];
  for (const [x, y, mapid] of [
    [4, 18, 2],
    [4, 21, 3],
  ]) {
    enter(game, x, y, mapid);
    ends.push(walk());
  }
  // The first two are the gate cells at which the role waits for the server's next 2.1; the last
  // is the goal itself.
  expect(ends).toEqual([
    [92, 30],
    [59, 18],
    [8, 60],
  ]);
});

test('the view goes to show a place, stays there, and comes back to the role', (game) => {
  enter(game);
  const screen = map() as Screen;
  const view = () => [screen.viewX, screen.viewY].map(Math.round);
  const home = view();
  // With flag 1 the view is still at the place long after the 500 ms; with flag 0, below, it
  // returns by itself.
  screen.handleTweenCmd({ pos: { x: 400, y: 200 }, delay: 500, flag: 1 });
  game.wait(3000);
  expect(view()).toEqual([400, 200]);
  screen.handleTweenCmd({ pos: { x: 600, y: 300 }, delay: 500, flag: 0 });
  game.wait(450);
  expect(view()).not.toEqual(home);
  game.wait(1000);
  expect(view()).toEqual(home);
});

/** Until the role stands there, or long enough. */
function waitFor(game: Game, isSo: () => boolean, seconds = 300): void {
  // Asks before it waits, so what is already so costs no time. Running out of time doesn't fail
  // here; the expectation after the call has to notice it.
  for (let waited = 0; waited < seconds && !isSo(); waited++) game.wait(1000);
}

/** Steps out of the city, after all that happens there to newcomers. */
function setOut(game: Game) {
  localStore.set(`${game.player.id}.plots`, '1_2');
  OrvRender.orvAvatar.avatarProxy ??= new AvatarProxy();
  const view = game.open(SysRef.worldMap);
  game.wait(500);
  return view;
}

test('a gate leads to the next map and back, and from there the way leads home', (game) => {
  const view = setOut(game);
  const mapId = () => OrvRender.logicData?.map?.dwBaseId;
  expect([view.labMap.text, cellOf()]).toEqual(['无人渡口', [22, 37]]);
  tapCell(24, 37);
  game.wait(3000);
  expect(cellOf()).toEqual([24, 37]);
  const go = (x: number, y: number, dwMapId: number) => {
    OrvRender.logicLeader.handleMapCommand('changeBehave', { dwType: 0, dwMapId, dwGridX: x, dwGridY: y });
    // Both the map and the cell must fit, since the same cell numbers exist on several maps. Cells
    // are compared as text, such as "20,18", because two arrays are never equal by `===`.
    waitFor(game, () => mapId() === dwMapId && `${cellOf()}` === `${[x, y]}`);
    return [mapId(), ...cellOf()];
  };
  // Here the sample moves the role on: stepping on a gate's cell makes `OwnWalk` send the 2.1 of
  // the next map.
  expect(go(20, 18, 2)).toEqual([2, 20, 18]);
  expect(go(12, 22, 3)).toEqual([3, 12, 22]);
  expect(go(85, 31, 1)).toEqual([1, 85, 31]);
  game.tap(view.btnHome);
  const { actEntranceManager, funEntranceManager, topBannerManager, worldMap } = SysRef;
  const home = [actEntranceManager, funEntranceManager, topBannerManager];
  expect([worldMap.isOpen, ...home.map(({ uiLoader }) => uiLoader?.view?.visible)]).toEqual([false, true, true, true]);
});

test('nothing covers the map of who comes through its door', (game) => {
  localStore.set(`${game.player.id}.plots`, '1_2');
  const { autoHuntingManager, combatInfoManager, funEntranceManager, trainingManager, worldMap } = SysRef;
  // Tasks lead to the hall from there, too.
  funEntranceManager.changeUI2CombatMode();
  game.shown(autoHuntingManager);
  const { listRifts } = game.open(trainingManager);
  listRifts.selectedIndex = listRifts.array.findIndex(({ funID }) => funID === WorldMapManager.FUN_ID);
  game.wait(500);
  // The window through which the player came counts as a cover too, so it must have closed itself.
  const covers = [autoHuntingManager, combatInfoManager, trainingManager].filter(({ isOpen }) => isOpen);
  expect([worldMap.isOpen, covers.length]).toEqual([true, 0]);
});

test('who goes from there into a battle has left the map', (game) => {
  setOut(game);
  SysRef.stageField.open2Combat = true;
  SysRef.adventureManager.fightBoss();
  game.shown(SysRef.stageField);
  expect(SysRef.worldMap.isOpen).toBe(false);
});

test('out in the world the player is still who they were', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  guilds.found(player, '听雨楼', '');
  player.vip.level = 3;
  game.receive('2.3', { dwVipLevel: 3 });
  game.wait(500);
  const known = () => [MyLogicData.guildName, MyLogicData.VipLev, MyLogicData.role.feature.model, SexType.getMyIcon()];
  const before = known();
  // Real values are checked first; otherwise the comparison at the end would also hold if all had
  // been empty from the start.
  expect(before.slice(0, 3)).toEqual(['听雨楼', 3, 1]);
  setOut(game);
  expect(known()).toEqual(before);
});

test('players on the same map see each other come, walk and go', (game) => {
  setOut(game);
  const mate = join(game, '夜行人');
  // Without `home` in the message the sample takes this as entering the map, not leaving it.
  mate.ask('121.1');
  const seen = () => Object.values(OrvRender.logicData!.crets).find(({ name }) => name === '夜行人');
  expect(mate.heard('121.2').map(({ name }) => name)).toContain(game.player.name);
  game.wait(500);
  const { tmpID } = seen()!;
  expect(cellOf(tmpID)).toEqual([22, 37]);
  mate.ask('2.15', { ncurx: 23, ncury: 37 });
  game.wait(1000);
  expect(cellOf(tmpID)).toEqual([23, 37]);
  // The first monster that they hurt fells them.
  vi.spyOn(mate.player, 'power', 'get').mockReturnValue(1);
  // Each cell is at most one step from the last: down the slant from 24, 37 to 28, 33, then along
  // row 33 to 43, 33. That is beside monster 100 at 44, 33, and within the 2 cells from which it
  // strikes back.
  for (let x = 24; x < 44; x++) mate.ask('2.15', { ncurx: x, ncury: Math.max(33, 61 - x) });
  mate.ask('121.6', { skillid: 69100101, target: 100 });
  game.wait(3000);
  // With a power of 1 a blow reaches its cap of 0.2, or 200 of 1000. Three passes of time leave
  // 400.
  expect([seen()!.curHP, seen()!.lifeState]).toEqual([400, 0]);
  game.wait(3000);
  // The fifth blow brings life to 0, and blows end there. From then on 5 seconds run until the
  // role rises.
  expect([seen()!.curHP, seen()!.lifeState]).toEqual([0, 1]);
  game.wait(5000);
  // Rising gives full life at the square, far from the hurt monster, so nothing is taken from it
  // again.
  expect([seen()!.curHP, seen()!.lifeState, ...cellOf(seen()!.tmpID)]).toEqual([1000, 0, 22, 37]);
  mate.leave();
  game.wait(2000);
  expect(seen()).toBeUndefined();
});

test('monsters beside the way are fought with skills, and who is hurt heals', (game) => {
  const view = setOut(game);
  const { crets, mainRole } = OrvRender.logicData!;
  const monsters = () => Object.values(crets).filter((cret) => cret !== mainRole).length;
  expect(monsters()).toBe(3);
  OrvRender.logicLeader.handleMapCommand('lockTarget', { targetTmpId: 100, dClick: false });
  expect([view.boxTarget.visible, view.barTarget.value]).toEqual([true, 1]);
  // Whoever walks elsewhere hunts no longer, and the button says so.
  game.tap(view.btnHunt);
  expect(view.btnHunt.label).toBe('停手');
  tapCell(20, 36);
  expect(view.btnHunt.label).toBe('自动');
  // Who has tapped the own role fights the nearest.
  OrvRender.logicLeader.handleMapCommand('lockTarget', { targetTmpId: 1, dClick: false });
  game.tap(view.btnSkill);
  waitFor(game, () => monsters() < 3);
  expect(view.boxTarget.visible).toBe(false);
  const used = game.sent('121.6').map(({ skillid }) => skillid);
  expect([monsters(), used.includes(69100101), used.includes(69100102)]).toEqual([2, true, true]);
  // The beaten monster is back 20 seconds after its fall, so 30 are enough.
  waitFor(game, () => monsters() === 3, 30);
  expect(monsters()).toBe(3);
  game.receive('121.4', { dwtmpid: ME, nNowHP: 200, nMaxHp: 1000, nNowMp: 0, nMaxMp: 0, balancetype: 1 });
  game.wait(1000);
  // The whole list must match, so the heal has to be the one skill sent since the list was last
  // read. Its target must be the role: the sample drops a positive skill aimed at anyone else.
  expect(game.sent('121.6')).toMatchObject([{ skillid: 69100103, target: ME }]);
});

test('who chants for a skill on the ground strikes in the end, unless they move before', (game) => {
  const id = 69100102;
  // Rows are shared with later tests, so the old values are put back even when this test fails.
  const lend = (row: object, change: object): void => {
    const before = { ...row };
    Object.assign(row, change);
    onTestFinished(() => void Object.assign(row, before));
  };
  const row = game.player.table('mydb_skillinfo_tbl').find((each) => each['id|d'] === id)!;
  lend(row, { 'targetType|d': 5, 'chantTime|d': 2000 });
  // The client's row is changed along with the sample's: if only one side knew of the chant, they
  // would disagree on when the skill works.
  lend(SkillTpl.queryByIDNLevel(id)!, { targetType: 5, chantTime: 2000 });
  setOut(game);
  const { crets, mainRole } = OrvRender.logicData!;
  const order = (body: object) => OrvRender.logicLeader.handleMapCommand('changeBehave', body);
  const go = (x: number): void => {
    order({ dwType: 0, dwGridX: x, dwGridY: 33 });
    waitFor(game, () => `${cellOf()}` === `${[x, 33]}`);
  };
  const cast = (): unknown[] => {
    order({ dwType: 3, skill: mainRole.skills[id], dwGridX: 44, dwGridY: 33 });
    game.wait(1000);
    // Read one second into a chant of two: still chanting, and the monster unhurt.
    return [mainRole.v('chantting'), crets[100].curHP === crets[100].maxHP];
  };
  go(40);
  expect(cast()).toEqual([true, true]);
  // A step disturbs the chant. The wait then passes the moment at which it would have struck, to
  // show that nothing comes of it.
  go(41);
  game.wait(3000);
  expect([mainRole.v('chantting'), crets[100].curHP]).toEqual([false, 1000]);
  // Works again at once, because the cooldown is set when a skill strikes, not when its chant
  // begins.
  expect(cast()).toEqual([true, true]);
  game.wait(2000);
  expect([mainRole.v('chantting'), crets[100].curHP < 1000]).toEqual([false, true]);
});
