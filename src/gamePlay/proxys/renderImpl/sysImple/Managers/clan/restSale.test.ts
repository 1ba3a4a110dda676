import { MessageBox, RDBinder, RDType, SysRef } from '#game';
import { expect, test } from '#test';
import { ClanListPanel } from './ClanListPanel';

const HOUR = 3_600_000;
/** From noon until after the guilds' auctions. */
const untilRest = 9.6 * HOUR;

test('who has no guild is asked to come, and finds the door where guilds are listed', (game) => {
  const { markCrossManager: market } = SysRef;
  game.open(ClanListPanel.getMe());
  const { btnAuction } = ClanListPanel.getMe().view;
  expect(btnAuction.visible).toBe(false);
  game.wait(untilRest);
  expect(btnAuction.visible).toBe(true);
  expect(game.announced(MessageBox.getMe()).htmlMsg.plainText).toContain('全泽');
  game.confirm();
  game.shown(market);
  expect(RDBinder.isOn(RDType.MARKET_CROSS)).toBe(true);
  market.closeMe();
  game.tap(game.open(ClanListPanel.getMe()).btnAuction);
  game.shown(market);
  game.wait(HOUR);
  expect(RDBinder.isOn(RDType.MARKET_CROSS)).toBe(false);
  // Who doesn't answer isn't asked any longer than it is held.
  game.wait(23 * HOUR);
  game.announced(MessageBox.getMe());
  game.wait(HOUR);
  expect(MessageBox.getMe().isOpen).toBe(false);
});
