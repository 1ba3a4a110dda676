/*
 * Plays scenes through the notice `cpp_0x` and checks them by their traces: the cells where actors
 * stand, the plot mode and the state of the player's own view. Time passes only through
 * `game.wait`, so each expected cell belongs to the sum of the waits before it. A scene needs a
 * map or the world map window first; hence `enterMap` or `game.open` comes before a scene that
 * should begin.
 */
import { pointer, stage } from '#engine';
import { MapActType, SysRef } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { AvatarProxy } from '#src/gamePlay/proxys/avatarImpl/AvatarProxy';
import type { Game } from '#test';
import { expect, test } from '#test';
import { knockedTo } from './knockedTo';

const ME = 7;
const actors = () => OrvRender.orvAvatar.avatarProxy!;
/**
 * An actor that isn't there reads as '-1,-1', so a test can expect its absence just as it expects
 * a cell.
 */
const stands = (id: number) => {
  const { x, y } = actors().getRoleGridPoint(id) ?? { x: -1, y: -1 };
  return `${x},${y}`;
};
const play = (btCGID: number) => SysRef.sendNotice('cpp_0x', { btCGID });

function enterMap(game: Game): void {
  // Its code comes later otherwise.
  OrvRender.orvAvatar.avatarProxy ??= new AvatarProxy();
  SysRef.actEntranceManager.hideByCmder(SysRef.funEntranceManager, true);
  game.receive('2.1', { mapid: 1, ncurx: 22, ncury: 37, dwTmpId: ME, dir: 2, mapInsType: MapActType.AUTO_HUNT });
  game.wait(500);
}

/**
 * What a scene must give back: the mode is off, the player's own figure is seen, the stage is
 * opaque, and the player stands at 22,37, where `enterMap` put it.
 */
const isFree = () => [SysRef.plotManager.plotMode, OrvRender.myMain.visible, OrvRender.myStage.alpha, stands(ME)];
const FREE = [false, true, 1, '22,37'];

test('a scene plays its steps in time, and leaves the map as it was', (game) => {
  enterMap(game);
  play(1);
  game.wait(1000);
  expect([0, 1, 2].map(stands)).toEqual(['20,36', '26,34', '40,36']);
  expect([SysRef.plotManager.plotMode, OrvRender.myMain.visible]).toEqual([true, false]);
  game.wait(7000);
  // Eight seconds in, actor 2 has gone ten cells across, from 40,36 to 30,36.
  expect(stands(2)).toBe('30,36');
  game.wait(5000);
  const struck = actors().getRole(2) as unknown as { record: { cret: { curHP: number } } };
  expect(struck.record.cret.curHP).toBe(300);
  game.wait(8000);
  expect(isFree()).toEqual(FREE);
  expect([0, 1, 2].map(stands)).toEqual(['-1,-1', '-1,-1', '-1,-1']);
});

test('who comes to the ferry for the first time sees what happens there, once', (game) => {
  OrvRender.orvAvatar.avatarProxy ??= new AvatarProxy();
  const { plotManager, worldMap } = SysRef;
  // Tells whether opening the world map starts a scene. It ends that scene and closes the window,
  // so that the next call begins from the same state. The second call gives false although the
  // first scene was cut short: having begun counts as seen.
  const begins = (): boolean => {
    game.open(worldMap);
    game.wait(3000);
    const plays = plotManager.plotMode;
    plotManager.terminatePlot();
    worldMap.closeMe();
    game.wait(500);
    return plays;
  };
  expect([begins(), begins()]).toEqual([true, false]);
});

test('no scene begins behind a window', (game) => {
  OrvRender.orvAvatar.avatarProxy ??= new AvatarProxy();
  const { bagManager, plotManager, worldMap } = SysRef;
  game.open(worldMap);
  game.open(bagManager);
  // The same three seconds were enough for a scene above; here the bag lies on top, and the scene
  // waits until it is closed.
  game.wait(3000);
  expect(plotManager.plotMode).toBe(false);
  bagManager.closeMe();
  game.wait(1500);
  expect([worldMap.isOpen, plotManager.plotMode]).toEqual([true, true]);
});

test('a scene can be skipped, and one that comes meanwhile takes its place', (game) => {
  enterMap(game);
  play(1);
  game.wait(3000);
  play(2);
  game.wait(1000);
  expect(stands(1)).toBe('78,32');
  // A full press and release where the scene has its skip button, measured from the lower right
  // corner so that it holds for other stage sizes.
  pointer.down(stage.width - 150, stage.height - 70);
  pointer.up(stage.width - 150, stage.height - 70);
  game.wait(100);
  expect(isFree()).toEqual(FREE);
});

test('another map ends the scene; without a map, or steps, none begins', (game) => {
  // Must come before `enterMap`, as this is the case without a map.
  play(1);
  expect(SysRef.plotManager.plotMode).toBe(false);
  enterMap(game);
  play(99);
  expect(SysRef.plotManager.plotMode).toBe(false);
  play(1);
  game.wait(1000);
  SysRef.plotManager.terminatePlot();
  expect(isFree()).toEqual(FREE);
});

test('a blow sends its target two cells away', () => {
  // Directions go clockwise from 0, straight up: 1 gives 2,-2 and 7 gives -2,-2. The join relies
  // on `knockedTo` naming x before y.
  const places = [0, 1, 2, 3, 4, 5, 6, 7].map((dir) => Object.values(knockedTo({ x: 0, y: 0 }, dir)).join());
  expect(places).toEqual(['0,-2', '2,-2', '2,0', '2,2', '0,2', '-2,2', '-2,0', '-2,-2']);
});
