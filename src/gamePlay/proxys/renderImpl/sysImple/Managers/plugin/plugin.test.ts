/*
 * Drives the assistant's panel in a running game and checks what the player sees along with what
 * has changed behind it. The cases cover chores, battle speed and the privilege that both depend
 * on. Some send messages by hand or move the clock to reach the state they check.
 */
import { vi } from 'vitest';
import { localStore } from '#engine';
import { RDBinder, SysRef } from '#game';
import { EventBridge } from '#src/game/orv/render/sysTools/utils/EventBridge';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';
import { PluginManager } from './PluginManager';

test('does a chore once, or all of it, and says when there is none left', (game) => {
  const { player } = game;
  game.tap(game.shown(SysRef.funEntranceManager).btnplugin);
  const [, hunts] = game.shown(SysRef.pluginManager).listAttr.cells;
  const quickHunt = hunts.nodes.rows.cells[1];
  expect(quickHunt.dataSource.id).toBe(12);
  const before = player.count(701001);
  game.tap(quickHunt, 'over');
  expect([player.count(701001) > before, player.done('quickHunt') > 0]).toEqual([true, true]);
  const hunted = player.done('quickHunt');
  // The tap has used up all the hunts there were, so one more request finds nothing and the count
  // must stay.
  SysRef.pluginManager.sendRequest(12, false);
  game.wait(100);
  expect(player.done('quickHunt')).toBe(hunted);
  expect(game.messages()).toEqual(['助手已经办妥', '现在没有可以代劳的事']);
});

test('battles run faster from the moment the panel closes, and the device keeps the speed', (game) => {
  const { combatInfoManager, pluginManager } = SysRef;
  const { btnAdd, btnclose, btnReduce, sliderNum, speed } = game.open(pluginManager);
  game.tap(btnReduce);
  expect([sliderNum.value, speed.text]).toEqual([1, 'x1']);
  // Six steps up from 1 would make 7; the slider stops at 6.
  for (let i = 0; i < 6; i++) game.tap(btnAdd);
  // Battles still run at 1 here, as the panel passes its speed on when it closes.
  expect([speed.text, PluginManager.speed, combatInfoManager.speedRate]).toEqual(['x6', 6, 1]);
  game.tap(btnclose);
  expect([combatInfoManager.speedRate, localStore.get('neigua._speed')]).toEqual([6, '6']);
  // Set back by hand, so that only the message can bring the stored speed again.
  combatInfoManager.speedRate = 1;
  game.receive('2.47');
  expect(combatInfoManager.speedRate).toBe(6);
  // An entry that isn't a number must read as speed 1.
  localStore.set('neigua._speed', 'broken');
  expect(game.open(pluginManager).speed.text).toBe('x1');
});

test('stays closed without its privilege, and leads to where that is sold', (game) => {
  // Times are in seconds: the privilege ended one second ago.
  game.receive('28.56', { infos: [{ tequanmallid: 5, endtime: game.player.now - 1 }] });
  expect([SysRef.pluginManager.openMe(), SysRef.spMallManager.tips]).toEqual([false, 5]);
  expect(game.messages()).toContain('激活助手特权后可以使用助手');
});

test('is out of sight where its privilege is neither there nor for sale', (game) => {
  const { btnplugin } = game.shown(SysRef.funEntranceManager);
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  EventBridge.getMe().emit('canPayChange');
  // Nothing can be bought now, but the privilege is still there, so the button stays. It goes once
  // the privilege has ended as well.
  const shows = [btnplugin.visible];
  game.receive('28.56', { infos: [{ tequanmallid: 5, endtime: game.player.now - 1 }] });
  shows.push(btnplugin.visible);
  canPay.mockRestore();
  EventBridge.getMe().emit('canPayChange');
  expect([...shows, btnplugin.visible]).toEqual([true, false, true]);
});

test('what a privilege brings ends with it, also while the player is in the game', (game) => {
  const { combatInfoManager, quickHuntManager } = SysRef;
  const { btnAdd, btnclose } = game.open(SysRef.pluginManager);
  game.tap(btnAdd);
  game.tap(btnclose);
  // Both privileges end at the same moment, so one wait shows all three benefits go.
  const endtime = game.player.now + 60;
  game.receive('28.56', { infos: [1, 5].map((tequanmallid) => ({ tequanmallid, endtime })) });
  game.receive('7.16', { curroundindex: 2, quickdaytimes: 1 });
  const brought = () => [combatInfoManager.speedRate, quickHuntManager.restFreeChance, RDBinder.isOn(12000003)];
  game.wait(1000);
  expect(brought()).toEqual([2, 2, true]);
  // Together with the second above that makes 63 seconds, past the 60 that the privileges last.
  game.wait(62_000);
  expect(brought()).toEqual([1, 0, false]);
});

test('a chore with one action shows only that', (game) => {
  const { listAttr } = game.open(SysRef.pluginManager);
  const shown = (group: number, row: number) => {
    // Scrolled to first, so that the cell of the group is there to be read.
    listAttr.scrollTo(group);
    game.wait(100);
    const chore = listAttr.getCell(group)!.nodes.rows.cells[row];
    return ['script1', 'ok', 'script2', 'over'].filter((name) => chore.getChildByName(name)!.visible);
  };
  // The first chore has only the action for one, the second only the one for all.
  expect([shown(1, 0), shown(3, 0)]).toEqual([
    ['script1', 'ok'],
    ['script2', 'over'],
  ]);
});

test('panels cover the button of the assistant', (game) => {
  const { btnplugin } = game.shown(SysRef.funEntranceManager);
  // The button is still there beneath the open panel, but a tap must not reach it.
  game.open(SysRef.investManager);
  expect(() => game.tap(btnplugin)).toThrow("can't be tapped");
});
