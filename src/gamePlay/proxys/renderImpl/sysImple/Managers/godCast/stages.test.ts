/*
 * Plays the stages of both pillars through the panels and through raw messages, with time moved on
 * by hand. The tests cover locked stages and the line-up, a reload between battles, the turn of
 * the week, the ranking and the claiming of stars.
 */
import { ChlgRwdPanel, ItemGetPanel, SysRef } from '#game';
import type { Player } from '#sample';
import { asList, postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { lineUp } from '#test/lineUp';
import { LEFT_TEAM, RIGHT_TEAM } from './castRules';
import { GodCastRankPanel } from './GodCastRankPanel';
import { GodCastRwdPanel } from './GodCastRwdPanel';
import { StageInfoPanel } from './StageInfoPanel';

/** The player has two teams who win. */
function holdBoth(player: Player): void {
  growHeroes(player, 600);
  // Twelve different heroes, six for each side: a hero in both teams would make the server refuse
  // the battle.
  const heroes = [...player.heroes.keys()].slice(0, 12);
  lineUp(player, heroes.slice(0, 6), LEFT_TEAM);
  lineUp(player, heroes.slice(6), RIGHT_TEAM);
}

test('both pillars are held in one go, which opens the next stage and its stars', (game) => {
  const { player } = game;
  game.open(SysRef.sg_godCastManager);
  game.tap(game.shown(SysRef.sg_godCastManager).btnStage);
  const panel = game.shown(SysRef.godCastStage);
  // Nothing is won yet, so the second stage is still locked.
  game.tap(panel.listStage.cells[1]);
  expect(game.messages()).toEqual(['请先通关前面的关卡']);
  game.tap(panel.listStage.cells[0]);
  const stage = game.shown(StageInfoPanel.getMe());
  // The same six can't hold both.
  game.tap(stage.btnCha);
  expect(game.messages()).toEqual(['先给左右两柱各布一队，同一位英雄只能守一边']);
  game.shown(SysRef.cardFormatManager);
  SysRef.cardFormatManager.closeMe();
  // Sent past the panel, so that the server itself has to refuse: no field opens, and one message
  // comes.
  SysRef.sendRpcNotice('7.30', { stage: 1 });
  game.wait(200);
  expect([SysRef.godCastLeftField.isOpen, game.messages().length]).toEqual([false, 1]);
  holdBoth(player);
  game.wait(200);
  game.tap(stage.btnCha);
  // The right field opens only after the left battle has been finished, hence this order.
  for (const field of [SysRef.godCastLeftField, SysRef.godCastRightField]) {
    game.wait(3000);
    expect([field.isOpen, field.combating]).toEqual([true, true]);
    SysRef.combatChlgManager.checkFinishChlg();
  }
  game.wait(600);
  game.shown(ChlgRwdPanel.getMe());
  ChlgRwdPanel.getMe().closeMe();
  game.wait(600);
  // Nobody stays on the field.
  expect(SysRef.combatChlgManager.curField).toBe(null);
  game.shown(SysRef.godCastStage);
  // With one stage won the server sends `stage` as 1 + 2 = 3, the first that stays locked.
  expect(panel.listStage.array.map(({ isLocked }) => isLocked).slice(0, 3)).toEqual([false, false, true]);
  expect(panel.listStage.array[0].stars).toBeGreaterThan(0);
});

test('who closes the page between the pillars hears on the next one what both have brought', async (game) => {
  holdBoth(game.player);
  SysRef.sendRpcNotice('7.30', { stage: 1 });
  game.wait(3000);
  expect(SysRef.godCastLeftField.combating).toBe(true);
  // Both battles were decided when "7.30" was answered, so the reload interrupts only their
  // showing.
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(3000);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(0);
});

test('stars that nobody claimed come by letter after the week', (game) => {
  const { player } = game;
  holdBoth(player);
  // In rising order, as a stage above `won.size + 1` is refused.
  for (const stage of [1, 2, 3, 4, 5, 6]) {
    SysRef.sendRpcNotice('7.30', { stage });
    game.wait(1000);
    SysRef.sendRpcNotice('7.12', {});
    game.wait(1000);
  }
  // Seven days lead into the next week from any day of this one.
  game.sleep(7 * 24 * 3_600_000);
  game.wait(1000);
  expect(
    postOf(player)
      .of(player)
      .map(({ title }) => title),
  ).toContain('双柱星礼');
});

test('a battle that was won as the week ended is paid all the same', (game) => {
  const { player } = game;
  holdBoth(player);
  const [first] = player.table('mydb_shenzhuguanqia_tbl');
  const item = asList(first['关卡奖励|s']).at(-1)!.itemid;
  SysRef.sendRpcNotice('7.30', { stage: 1 });
  game.wait(100);
  // Counted after the battle was fought but before its end is reported, so the prize isn't in it
  // yet.
  const before = player.count(item);
  // The fight still holds the old week's map, where this stage isn't won, so its win counts as the
  // first.
  game.sleep(7 * 24 * 3_600_000);
  SysRef.sendRpcNotice('7.12', {});
  game.wait(1000);
  expect(player.count(item)).toBeGreaterThan(before);
});

test('the ranking tells who has held them best', (game) => {
  game.tap(game.open(SysRef.godCastStage).btnRank);
  // The player has no stars and is left out of the ranking; robots fill it.
  expect(game.shown(GodCastRankPanel.getMe()).listRank.array.length).toBeGreaterThan(10);
});

test('stars pay once, and what was claimed goes to the end', (game) => {
  const panel = game.open(SysRef.godCastStage);
  // The last 5 is 101 in binary: the fourth stage has met its first and third condition but not
  // the second, which the final check reads from its stars.
  const state = { level: 1, stage: 6, amount_stars: 12, stage_info: [3, 3, 3, 3], stage_state: [7, 7, 7, 5] };
  game.receive('28.168', { ...state, reward_state_key: [6], reward_state_value: [1], reset_count_down: 100 });
  game.tap(panel.btnRwd);
  const { listInfo } = game.shown(GodCastRwdPanel.getMe());
  // With 12 stars the gift for 12 is open and those for 18 and 24 are not. The one for 6 was
  // claimed, so it stands last although its `canGet` is still true.
  expect(listInfo.array.map(({ canGet, star }) => [star, canGet])).toEqual([
    [12, true],
    [18, false],
    [24, false],
    [6, true],
  ]);
  game.tap(listInfo.cells[0], 'get');
  expect(game.sent('28.169')).toEqual([{ stars: 12 }]);
  GodCastRwdPanel.getMe().closeMe();
  game.tap(panel.listStage.cells[3]);
  const { listDesc } = game.shown(StageInfoPanel.getMe());
  expect(listDesc.cells.map((row) => row.nodes.star.visible)).toEqual([true, false, true]);
});
