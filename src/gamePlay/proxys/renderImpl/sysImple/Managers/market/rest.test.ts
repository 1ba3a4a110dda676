import { vi } from 'vitest';
import { JADE, SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, join, test } from '#test';
import { nextPrice } from './marketRules';

const HOUR = 3_600_000;
/** From noon until after the guilds' auctions. */
const untilRest = 9.6 * HOUR;

test('what guilds haven’t sold is for everybody in the hour after', (game) => {
  const { clanLeaderMan, markCrossManager, markManager } = SysRef;
  // Nobody else bids.
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  const guilds = guildsOf(game.player);
  const { id: own } = guilds.found(game.player, '灯下客', '');
  const other = join(game, '听雨人');
  guilds.found(other.player, '听雨楼', '');
  game.wait(untilRest);
  game.open(markManager);
  const tabs = () => clanLeaderMan.ui.tabLeaderMarket.items.filter(({ visible }) => visible);
  game.tap(tabs()[2]);
  const { listMarket } = game.shown(markCrossManager);
  game.player.gain(`${JADE}_10000`);
  const lot = listMarket.array.find(({ clanID }) => Number(clanID) !== own)!;
  const [{ dwBaseId, dwCount }] = lot.tpl.rwd;
  const held = game.player.count(dwBaseId);
  markManager.bid(lot, nextPrice(lot));
  game.confirm();
  game.wait(100);
  const now = listMarket.array.find((each) => each.itemOnlyID === lot.itemOnlyID && each.clanID === lot.clanID)!;
  expect(Number(now.item.price)).toBe(lot.tpl.startPrice[1]);
  game.wait(HOUR);
  expect([game.player.count(dwBaseId) - held, markCrossManager.isHeld, tabs().length]).toEqual([dwCount, false, 2]);
  vi.restoreAllMocks();
});

test('whoever has no guild bids for that as well', (game) => {
  // Nobody else bids.
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  guildsOf(game.player).found(join(game, '听雨人').player, '听雨楼', '');
  game.wait(untilRest);
  game.player.gain(`${JADE}_10000`);
  const { listMarket } = game.open(SysRef.markCrossManager);
  game.tap(listMarket.cells[0].nodes.btnBid);
  game.confirm();
  game.wait(100);
  expect(game.messages()).toEqual(['出价成功']);
  vi.restoreAllMocks();
});

test('who answers whether to bid only after the guild’s auction buys nothing else', (game) => {
  const { markManager } = SysRef;
  // Nobody else bids.
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  guildsOf(game.player).found(game.player, '灯下客', '');
  game.wait(untilRest - HOUR);
  game.player.gain(`${JADE}_10000`);
  const jade = game.player.count(JADE);
  const [lot] = game.open(markManager).listMarketClan.array;
  markManager.bid(lot, lot.tpl.fixedPiece[1]);
  game.wait(HOUR);
  game.messages();
  game.confirm();
  game.wait(100);
  expect([game.messages(), game.player.count(JADE)]).toEqual([['本场拍卖已结束'], jade]);
  vi.restoreAllMocks();
});
