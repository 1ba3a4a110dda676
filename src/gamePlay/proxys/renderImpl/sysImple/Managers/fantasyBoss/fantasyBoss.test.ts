import { ActivityType, NewSerType, SysRef } from '#game';
import { expect, test } from '#test';
import { FantasyBossFightPanel } from './FantasyBossFightPanel';

const TYPE = ActivityType.FANTASY_BOSS;
const BOSS = NewSerType.FANTASY_BOSS;

test('a floor is beaten before the next one, and what it hides is on sale after that', (game) => {
  const { fantasyBossManager: window } = SysRef;
  const { player } = game;
  window.jumpToBottomView(TYPE, BOSS);
  const panel = game.shown(window.boss);
  const [first, second] = panel.listFloor.array;
  expect(player.sells(first.rechargeId)).toBe(false);
  game.tap(panel.listFloor.getCell(1)!, 'btnGet');
  const fight = game.shown(FantasyBossFightPanel.getMe());
  game.tap(fight.btnFight);
  expect([second.floor, game.messages()]).toEqual([2, ['先破了下面的一层']]);
  FantasyBossFightPanel.getMe().closeMe();

  game.tap(panel.listFloor.getCell(0)!, 'btnGet');
  game.tap(game.shown(FantasyBossFightPanel.getMe()).btnFight);
  game.endBattle();
  const again = game.shown(window.boss);
  const cell = again.listFloor.getCell(0)!;
  expect([window.flagsOf(1), cell.nodes.imgKill.visible, player.sells(first.rechargeId)]).toEqual([...[2, true, true]]);
  player.paid(first.rechargeId);
  game.wait(300);
  game.closeRewards();
  game.wait(300);
  expect([window.flagsOf(1), cell.nodes.imgKill.visible]).toEqual([3, true]);

  game.tap(again.btnShop);
  const shop = game.shown(window.shop);
  expect([shop.listItem.array.length > 0, window.isShowRwd]).toEqual([true, false]);
});
