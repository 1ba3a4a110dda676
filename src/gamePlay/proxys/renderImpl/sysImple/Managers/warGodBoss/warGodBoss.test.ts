/*
 * Plays the altar through one evening against the sample server. The first test makes the player
 * the war god and goes from practice to challenge, chase and closing time, with a fight and its
 * record in between. The second leaves the title empty and expects the chase at the hour of the
 * challenge.
 */
import { ChlgRwdPanel, RDBinder, SysRef } from '#game';
import { warGodOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { BossChlgRcdPanel } from './BossChlgRcdPanel';
import { BossFailPanel } from './BossFailPanel';

const HOUR = 3_600_000;

/** Long times pass in few steps: the altar tells of another state with the next one. */
const passHours = (game: Game, hours: number): void => {
  game.wait(hours * HOUR);
  game.wait(1000);
};

test('the demon is practised on, challenged by the war god and chased by the hour', (game) => {
  // Set before the hours pass: without a supreme player the challenge would be skipped.
  warGodOf(game.player).supreme = game.player;
  const ladder = game.open(SysRef.krManager);
  ladder.tabWuShen.selectByTag(3);
  expect(ladder.labTitle.text).toBe('首领');
  const page = game.shown(SysRef.bossPanel);
  const shown = () => [page.btnChlg.label, page.labCount.text, page.btnChlg.disabled];
  expect(shown()).toEqual(['演练', '5', false]);
  // Without a line-up of its own it asks for one, and begins at once.
  game.tap(page.btnChlg);
  const editor = game.shown(SysRef.cardFormatManager);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.wait(500);
  SysRef.bossField.checkFinishChlg(true);
  game.wait(500);
  // The outcome of the fight is left open, so either result panel may appear, and both must say
  // that practice brings no loot.
  const hasLost = BossFailPanel.getMe().isOpen;
  const words = hasLost
    ? game.shown(BossFailPanel.getMe()).labRwd.text
    : game.shown(ChlgRwdPanel.getMe()).labRelic.innerHTML;
  expect(words).toContain('没有战利品');
  (hasLost ? BossFailPanel.getMe() : ChlgRwdPanel.getMe()).closeMe();
  game.open(SysRef.bossPanel);
  // The fight has used one of the five tries.
  expect(shown()).toEqual(['演练', '4', false]);
  game.tap(page.btnReport);
  const { listVideo, tabType } = game.shown(BossChlgRcdPanel.getMe());
  tabType.selectedIndex = 1;
  expect(listVideo.array).toHaveLength(1);
  // The name comes from the creature's template and not from the player's record.
  expect(listVideo.getCell(0)!.nodes.boxRight.nodes.name.text).toBe('坛下泥影');
  BossChlgRcdPanel.getMe().closeMe();
  // From noon on.
  passHours(game, 8.1);
  // 12 + 8.1 is 20.1, within the challenge from 20 to 20.5.
  expect(shown()).toEqual(['挑战', '3', false]);
  // Whoever walks through the city sees it, too.
  expect([366, 368].map((dot) => RDBinder.hasSender(SysRef.bossPanel, dot))).toEqual([true, true]);
  passHours(game, 1);
  // Now 21.1, and the chase lasts until 22.
  expect(shown()).toEqual(['追击', '3', false]);
  passHours(game, 1.5);
  // At 22.6 nobody fights: the label falls back to the challenge, but the button is disabled.
  expect(shown()).toEqual(['挑战', '3', true]);
});

test('without a war god nobody has the demon alone: all give chase', (game) => {
  game.open(SysRef.krManager).tabWuShen.selectByTag(3);
  const page = game.shown(SysRef.bossPanel);
  passHours(game, 8.1);
  expect([page.btnChlg.label, page.btnChlg.disabled]).toEqual(['追击', false]);
});
