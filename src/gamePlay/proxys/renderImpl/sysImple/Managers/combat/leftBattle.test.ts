/*
 * Follows battles that the player does not watch to the end, and checks that their outcome is told
 * later, and told once. A reload of the page, going home, a payment and a lost connection each
 * interrupt a battle. The tests move game time by hand and use ItemGetPanel as the sign that there
 * is news. Those in the arena first turn skipping off, so that there is a running battle to
 * interrupt.
 */
import { vi } from 'vitest';
import { ContestResult, GOLD, ItemGetPanel, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { expect, test } from '#test';

test('who closes the page in the middle of a battle hears on the next one what it brought, once', async (game) => {
  const begin = (): void => {
    SysRef.adventureManager.fightBoss();
    game.wait(3000);
    // Makes sure that the battle is still running; a finished one would leave nothing to be told
    // and the test would prove little.
    expect(SysRef.combatChlgManager.curField?.combating).toBe(true);
  };
  const comeBack = async (): Promise<void> => {
    PfApi.getMe().reloadGame();
    await game.restart();
    game.wait(3000);
  };
  begin();
  await comeBack();
  const { labDesc, listItem } = game.shown(ItemGetPanel.getMe());
  expect(labDesc.text).toBe('离开前那一仗带回来的');
  expect(listItem.array.map(({ dwBaseId }) => dwBaseId)).toContain(GOLD);
  // A second restart with no battle in between must stay silent, which shows that the news was
  // used up by the first.
  await comeBack();
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
  // One that was seen to its end is no news.
  begin();
  SysRef.combatChlgManager.endBattles();
  game.wait(3000);
  await comeBack();
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
});

test('a defeat that nobody has seen is told on the next page', async (game) => {
  SysRef.adventureManager.fightBoss();
  game.wait(3000);
  // Read before the reload, while the field of this battle is still the current one.
  const { name } = SysRef.combatChlgManager.curField!.insTpl!;
  const send = game.player.send.bind(game.player) as (cmd: string, body: unknown) => void;
  // Turns the outcome in message 7.13 into a defeat and passes all other messages on unchanged.
  vi.spyOn(game.player, 'send').mockImplementation((cmd: string, body?: unknown) =>
    send(cmd, cmd === '7.13' ? { ...(body as object), win: false } : body),
  );
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(3000);
  expect(game.messages()).toContain(`${name}：惜败`);
});

test('so does who left a battle that the server had told the end of', async (game) => {
  const { arenaManager } = SysRef;
  arenaManager.skip = false;
  const panel = game.open(arenaManager);
  game.wait(500);
  game.tap(panel.btnFight);
  game.wait(3000);
  expect(SysRef.combatChlgManager.curField?.combating).toBe(true);
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(3000);
  // Just the presence of items is checked here, not which ones they are.
  expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(0);
});

test('who goes home in the middle of a fight with another player hears what it has brought once it is over', (game) => {
  const { arenaManager, combatChlgManager, funEntranceManager } = SysRef;
  arenaManager.skip = false;
  game.tap(game.open(arenaManager).btnFight);
  game.wait(3000);
  funEntranceManager.changeUI2HomeMode(true);
  game.wait(1000);
  // The battle goes on behind the home screen, so its gains must not be announced yet.
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
  combatChlgManager.endBattles();
  expect(game.shown(ItemGetPanel.getMe()).labDesc.text).toBe('离开前那一仗带回来的');
});

test('a paused battle waits for whoever goes home meanwhile', (game) => {
  const { arenaManager, combatChlgManager, combatInfoManager, funEntranceManager } = SysRef;
  arenaManager.skip = false;
  game.tap(game.open(arenaManager).btnFight);
  game.wait(3000);
  // Kept because the same field has to be shown again after the trip home.
  const field = combatChlgManager.curField!;
  const { btnGoOn, btnPause } = game.shown(combatInfoManager);
  game.tap(btnPause);
  funEntranceManager.changeUI2HomeMode(true);
  game.wait(1000);
  combatChlgManager.show(field);
  game.wait(1000);
  // Neither leaving nor coming back may restart the clock: the scale is still 0 and the button to
  // go on is still there.
  expect([SimAPI.combatTimer.scale, btnGoOn.visible]).toEqual([0, true]);
});

test('what was paid for comes up after the battle, not over it', (game) => {
  const { arenaManager, combatChlgManager } = SysRef;
  arenaManager.skip = false;
  game.tap(game.open(arenaManager).btnFight);
  game.wait(3000);
  game.player.paid(1);
  game.wait(1000);
  // The payment has arrived by now but has to wait, as its panel would cover the running battle.
  expect([combatChlgManager.curField?.combating, ItemGetPanel.getMe().isOpen]).toEqual([true, false]);
  combatChlgManager.endBattles();
  game.shown(ContestResult.getMe());
  // The battle's own result comes first, and the paid items appear once it is closed.
  ContestResult.getMe().closeMe();
  game.shown(ItemGetPanel.getMe());
});

test('a battle goes on that the server tells again after a lost line, and its result shows once', (game) => {
  const { arenaManager, combatChlgManager } = SysRef;
  const { player } = game;
  arenaManager.skip = false;
  const panel = game.open(arenaManager);
  const send = player.send.bind(player) as (cmd: string, body: unknown) => void;
  const told = vi.spyOn(player, 'send').mockImplementation((cmd: string, body?: unknown) => {
    // The next that the client sends says that it has come.
    if (cmd === '16.7') game.loseLine(false, 'up');
    send(cmd, body);
  });
  game.tap(panel.btnFight);
  game.wait(5000);
  // One message went out as the line was lost, and the second is the server telling the battle
  // again.
  expect(told.mock.calls.filter(([cmd]) => `${cmd}` === '16.7')).toHaveLength(2);
  expect(combatChlgManager.curField?.combating).toBe(true);
  combatChlgManager.endBattles();
  game.shown(ContestResult.getMe());
  game.wait(3000);
  // The result panel has already told the outcome, so it must not come up again as news of a
  // battle left behind.
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
});
