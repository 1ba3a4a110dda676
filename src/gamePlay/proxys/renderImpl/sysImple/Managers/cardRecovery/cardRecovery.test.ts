/*
 * Plays the recovery events through the client: a full take-back with its refusals, a hero whose
 * level is lent by the crystal, and the start of the new server's event. Cards are set straight to
 * the wanted hero, and requests are sent by hand where the test needs no tap. The last test starts
 * its own client because it has to restart it.
 */
import { test as vitest } from 'vitest';
import { ActivityMainTpl, ActivityType, CardTool, IntroPanel, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';
import { Client } from '#test/Client';
import { Story } from '#test/Story';

const WATER = 206021;
const CARD = 530105;

test('a hero goes back to ten stars, and what was shown comes back', (game) => {
  const { OnlyID: id, Tpl } = CardTool.getCards().find((card) => !card.disOper())!;
  // Of the first camp, whose stand-ins come back.
  game.player.updateHero({ cardonlyid: id, cardid: 100312, lev: 150, insqua: 6 });
  // All the water goes first, so that exactly 15 of the 20 needed are there, whatever the player
  // began with. The 5 gained later make the price exact, and none is left at the end.
  game.player.pay(`${WATER}_${game.player.count(WATER)}`);
  game.player.gain(`${WATER}_15`);
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 29);
  const panel = game.shown(SysRef.limitLoopCardRecovery);
  game.tap(panel.btnTip);
  game.shown(IntroPanel.getMe());
  IntroPanel.getMe().closeMe();
  game.tap(panel.btnRecovery);
  expect(game.messages()).toEqual(['请先选择一位英雄']);
  SysRef.limitLoopCardRecovery.refreshShowRecoveryCard(CardTool.getCard(id)!);
  SysRef.sendRpcNotice('3.233', { cardonlyid: id, mode: 1 });
  game.wait(200);
  expect(panel.labCnt.text).toBe('15/20');
  game.tap(panel.btnRecovery);
  expect(game.messages()).toEqual(['回收道具不足']);
  game.player.gain(`${WATER}_5`);
  game.wait(100);
  const shown = panel.listItems.array.length;
  // Counted after the preview and before the take-back, so the difference of 2 comes from "3.130"
  // alone.
  const before = game.player.count(CARD);
  SysRef.sendRpcNotice('3.130', { cardonlyid: id, mode: 1 });
  game.wait(300);
  const { Level, Star } = CardTool.getCard(id)!;
  expect([Star, Level, game.player.count(WATER), game.player.count(CARD) - before]).toEqual([10, 100, 0, 2]);
  expect(shown).toBeGreaterThan(2);
  game.closeRewards();
  expect([panel.boxTar.visible, Tpl.id > 0]).toEqual([false, true]);
});

test('a hero whom the crystal lends its level goes back from their own', (game) => {
  // The hero with the lowest level is taken, since the crystal must be able to lend it a higher
  // one.
  const { OnlyID: id } = CardTool.getCards()
    .filter((card) => !card.disOper())
    .sort((a, b) => a.Level - b.Level)[0];
  game.player.updateHero({ cardonlyid: id, cardid: 100312 });
  game.player.gain(`${WATER}_20`);
  SysRef.sendRpcNotice('58.1', { type: 2, place: 0, hero: id });
  game.wait(100);
  // Without this check the test could pass with nothing lent, and would prove nothing about the
  // hero's own level.
  expect(CardTool.getCard(id)!.Level).toBeGreaterThan(CardTool.getCard(id)!.own.Level);
  SysRef.sendRpcNotice('3.130', { cardonlyid: id, mode: 1 });
  game.wait(100);
  // No message means no refusal: the lent level did not keep the hero from going back.
  expect([CardTool.getCard(id)!.Star, game.messages()]).toEqual([10, []]);
});

vitest('nobody is asked for a hero of eleven stars weeks before there is one', async () => {
  const client = await Client.start({ start: { level: 80 } });
  const game = new Story(client);
  const rows = ActivityMainTpl.allOf(ActivityType.NEWSER, 29);
  const isThere = (): boolean => rows.some((row) => SysRef.bottomViewManager.activities.isRunning(row));
  // The event has one row, yet it does not run for a fresh player of level 80. Only the hero set
  // next makes the difference.
  expect([rows.length, isThere()]).toEqual([1, false]);
  game.player.updateHero({ cardonlyid: CardTool.getCards()[0].OnlyID, cardid: 100312 });
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(3000);
  expect(isThere()).toBe(true);
  game.leave();
});
