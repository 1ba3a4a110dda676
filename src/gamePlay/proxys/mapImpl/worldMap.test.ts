import { ByteBuffer, pointer, reportTo, stage } from '#engine';
import { MapActType, SysRef } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ResourceStored } from '#src/game/resource/loader/ResourceStored';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { expect, test } from '#test';
import type { Game } from '#test/driver';
import { AvatarProxy } from '../avatarImpl/AvatarProxy';
import { MapInfoTpl } from '../logicImpl/types/tpl/MapInfoTpl';
import { MapUtil } from './MapUtil';
import type { Screen } from './Screen';

const ME = 7;
const map = () => OrvRender.orvMap.mapProxy!.screen!;
const role = () => OrvRender.orvAvatar.avatarProxy!;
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
  const steps = game.sent('2.15').map(({ ncurx, ncury, wStandX }) => [ncurx, ncury, wStandX]);
  expect(steps).toEqual([
    [23, 37, 22],
    [24, 37, 23],
    [25, 37, 24],
  ]);
  const { x, y } = role().getMasterPixPoint()!;
  const shown = map().getLayer().localToGlobal(x, y);
  expect([shown.x, shown.y].map(Math.round)).toEqual([stage.width / 2, stage.height / 2]);
});

/** Ground without anything in the way, as large as the farthest gates need. */
function openGround(): ByteBuffer {
  const cols = 160;
  const rows = 110;
  const cell = 10;
  const sizes = [cols * cell, rows * cell, 64, 64].flatMap((size) => [size & 255, size >> 8]);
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
  OrvRender.orvMap.mapProxy!.move2TaskPos({ tmpID: ME, dwMapId: 3, pos: { x: 8, y: 60 } });
  const walk = () => {
    for (let i = 0; i < 4; i++) game.wait(20_000);
    return cellOf();
  };
  const ends = [walk()];
  for (const [x, y, mapid] of [
    [3, 40, 2],
    [4, 60, 3],
  ]) {
    enter(game, x, y, mapid);
    ends.push(walk());
  }
  expect(ends).toEqual([
    [92, 30],
    [156, 22],
    [8, 60],
  ]);
});

test('the view goes to show a place, stays there, and comes back to the role', (game) => {
  enter(game);
  const screen = map() as Screen;
  const view = () => [screen.viewX, screen.viewY].map(Math.round);
  const home = view();
  screen.handleTweenCmd({ pos: { x: 400, y: 200 }, delay: 500, flag: 1 });
  game.wait(3000);
  expect(view()).toEqual([400, 200]);
  screen.handleTweenCmd({ pos: { x: 600, y: 300 }, delay: 500, flag: 0 });
  game.wait(450);
  expect(view()).not.toEqual(home);
  game.wait(1000);
  expect(view()).toEqual(home);
});
