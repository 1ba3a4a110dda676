/*
 * Follows one floor for two teams from the missing line-up to its recording. The test starts a
 * client of its own at a high level, and tells the battles apart by the instance that
 * practiceTowerField shows.
 */
import { test } from 'vitest';
import { ChlgRwdPanel, SysRef } from '#game';
import { expect } from '#test';
import { Client } from '#test/Client';
import { lineUp, strongest } from '#test/lineUp';
import { Story } from '#test/Story';
import { PracticeTowerChaPanel } from './PracticeTowerChaPanel';

const TEAM = 24;
/** The last floor that one team fights for. */
const LAST = 150;

test('a floor for two teams asks for the second one, and is won once both have fought', async () => {
  const game = new Story(await Client.start({ start: { like: 300, level: 200, deeds: {} } }));
  const { practiceTower, practiceTowerCha2Teams, practiceTowerField } = SysRef;
  // Climbing in advance counts only floors without a second team, so the next one is the first to
  // need two.
  expect(practiceTower.topfloor).toBe(LAST);
  // Twelve heroes make two teams of six.
  const heroes = strongest(game.player, 12);
  for (const cardonlyid of heroes) game.player.updateHero({ cardonlyid, lev: 9999 });
  // The second team is left out on purpose, so that the challenge leads to the line-up screen.
  lineUp(game.player, heroes.slice(0, 6), TEAM);
  PracticeTowerChaPanel.getMe().showPanel(practiceTower.floorAt(LAST + 1)!);
  const { btnCha } = game.shown(PracticeTowerChaPanel.getMe());
  game.messages();
  game.tap(btnCha);
  const { btnAuto, btnSave, tabTeams } = game.shown(practiceTowerCha2Teams);
  expect([game.messages(), tabTeams.items.filter(({ visible }) => visible).length]).toEqual([['请先布好阵容'], 2]);

  game.tap(tabTeams.items[1]);
  game.tap(btnAuto);
  game.tap(btnSave);
  // A set, since the same instance is read second after second: two battles leave two entries,
  // however long they last.
  const seen = new Set<number>();
  for (let second = 0; second < 60 && !ChlgRwdPanel.getMe().isOpen; second++) {
    game.wait(1000);
    seen.add(practiceTowerField.insID);
  }
  game.shown(ChlgRwdPanel.getMe());
  expect([seen.size, practiceTower.topfloor]).toEqual([2, LAST + 1]);
  ChlgRwdPanel.getMe().closeMe();
  game.wait(1000);

  // Its recording shows both, too.
  const watch = (): readonly number[] => {
    const { combatInfoManager, sendRpcNotice } = SysRef;
    sendRpcNotice('16.22', { index: practiceTower.getSelfVideo(LAST + 1)!.fightid });
    game.wait(3000);
    const watched = [practiceTowerField.insID];
    // Ends the first recorded battle early; the second has to start by itself, or only one
    // instance is returned.
    practiceTowerField.checkFinishChlg();
    game.wait(3000);
    if (practiceTowerField.isReplay && practiceTowerField.combating) watched.push(practiceTowerField.insID);
    game.tap(game.shown(combatInfoManager).btnClose);
    return watched;
  };
  // A set keeps the order of insertion, so this also checks that the recording shows the battles
  // in the order they were fought.
  expect([watch(), practiceTowerField.combating]).toEqual([[...seen], false]);
  game.leave();
  game.end();
});
