import { pointer, stage } from '#engine';
import { MapActType, SysRef } from '#game';
import { expect, test } from '#test';
import type { Game } from '../../../../test/driver';
import { OrvRender } from '../../../game/orv/render/OrvRender';
import { AvatarProxy } from '../avatarImpl/AvatarProxy';
import { MapUtil } from './MapUtil';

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
