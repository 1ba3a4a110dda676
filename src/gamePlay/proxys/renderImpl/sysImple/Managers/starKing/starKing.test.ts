import type { Card } from '#game';
import { CardPanel, CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { StarKingEffPanel } from './StarKingEffPanel';
import { StarKingNotTips } from './StarKingNotTips';

const LORD = 100;
const BADGES = 637620;
const mage = (): Card => CardTool.getCards().find(({ Star, job }) => job === 2 && Star >= 6)!;
const call = (game: Game) => {
  SysRef.starKingManager.openLord(10);
  const panel = game.shown(SysRef.starKingManager);
  game.tap(panel.btnAct);
  game.shown(StarKingEffPanel.getMe());
  StarKingEffPanel.getMe().closeMe();
  game.wait(300);
  return panel;
};
const wear = (game: Game) => {
  CardPanel.getMe().openCard(mage());
  SysRef.starKingPage.openMe();
  const page = game.shown(SysRef.starKingPage);
  game.tap(page.btnWearBest);
  game.wait(300);
  return page;
};

test('badges call a lord, who grows level by level and star by star', (game) => {
  const badges = game.player.count(BADGES);
  const panel = call(game);
  expect([game.player.count(BADGES), panel.labLevel.text]).toEqual([badges - 10, '0级 · 0星']);
  game.tap(panel.btnAct);
  expect([panel.labLevel.text, game.messages()]).toEqual(['1级 · 0星', expect.arrayContaining(['强化成功'])]);
  panel.tabStep.selectedIndex = 1;
  game.tap(panel.btnAct);
  expect(panel.labLevel.text).toBe('1级 · 1星');
  panel.tabStep.selectedIndex = 2;
  expect([panel.labNeeds.text, panel.btnAct.disabled]).toEqual(['先强化到10级', true]);
});

test('who lacks something to call a lord hears what it is', (game) => {
  SysRef.starKingManager.openLord(10);
  const panel = game.shown(SysRef.starKingManager);
  const badges = game.player.count(BADGES);
  game.player.pay(`${BADGES}_${badges}`);
  game.wait(100);
  game.tap(panel.btnAct);
  game.shown(StarKingNotTips.getMe());
  StarKingNotTips.getMe().closeMe();
  game.player.gain(`${BADGES}_${badges}`);
  game.player.pay(`1_${game.player.count(1)}`);
  game.wait(100);
  game.tap(panel.btnAct);
  expect([StarKingNotTips.getMe().isOpen, game.messages()]).toEqual([false, expect.arrayContaining(['灵贝不足'])]);
});

test('a hero of its job goes with it, is stronger, and calls its art as a battle begins', (game) => {
  const panel = call(game);
  game.tap(panel.btnAct);
  SysRef.starKingManager.closeMe();
  const before = mage().Cp;
  wear(game);
  expect(mage().Cp).toBeGreaterThan(before);
  expect(served(game, mage().OnlyID)).toBe(Math.round(mage().Cp));
  expect(mage().Data.xingling).toBe(LORD * 10_000 + 1);
  const { newrounds } = game.player.battle({ insid: 1001, team: 1 }).record;
  const record = newrounds ?? game.player.battle({ insid: 1001, team: 1 }).record.newrounds;
  const [first] = record!.rounds![0].allaction!.actions!;
  expect(first.castskills?.skillid).toBe(63762001);
});

test('a lord that its hero leaves behind is free again', (game) => {
  call(game);
  const page = wear(game);
  const { worn } = page.boxSeats.children[0].dataSource as { worn: unknown };
  expect([!!worn, SysRef.starKingManager.wornBy(mage().OnlyID)?.tpl.xid]).toEqual([true, LORD]);
  game.tap(page.btnOff);
  game.wait(300);
  expect([SysRef.starKingManager.wornBy(mage().OnlyID), mage().Data.xingling]).toEqual([null, 0]);
});

test('a hero that becomes one of another job lets its lord go', (game) => {
  call(game);
  const { OnlyID } = mage();
  wear(game);
  const other = CardTool.getCards().find(({ Star, job }) => job !== 2 && Star >= 6)!;
  game.player.updateHero({ cardonlyid: OnlyID, cardid: other.CardID });
  game.wait(300);
  expect([CardTool.getCard(OnlyID)!.Data.xingling, SysRef.starKingManager.wornBy(OnlyID)]).toEqual([0, null]);
});
