import { ItemTips, SysRef } from '#game';
import { expect, test } from '#test';
import { tapButton } from '#test/buttons';
import { Client } from '#test/Client';
import { QueryItemPanel } from './QueryItemPanel';

test('developers find items by name or number', (game) => {
  const { inputWords, listItem } = game.open(QueryItemPanel.getMe());
  game.type(inputWords, '聚灵丹');
  expect(listItem.array).toMatchObject([{ labName: '小聚灵丹' }, { labName: '大聚灵丹' }]);
  game.type(inputWords, '207004');
  expect(listItem.array).toMatchObject([{ labName: '大聚灵丹' }]);
  game.tap(listItem.cells[0]);
  expect(game.shown(ItemTips.getMe())).toBeTruthy();
});

test('the back button closes what is open, and asks before it leaves the city', (game) => {
  const { keyboardManager } = SysRef;
  game.open(QueryItemPanel.getMe());
  expect([keyboardManager.back(), QueryItemPanel.getMe().isOpen, game.messages()]).toEqual([true, false, []]);
  expect([keyboardManager.back(), game.messages()]).toEqual([false, ['再按一次返回键离开游戏']]);
});

test('the back button calls off a window that still loads', async () => {
  const client = await Client.start({ slow: { 'uiCfg/': 1500 } });
  const { bagManager, funEntranceManager, keyboardManager } = SysRef;
  tapButton(client, funEntranceManager.uiLoader!.view!.btnBag);
  client.wait(300);
  expect(keyboardManager.back()).toBe(true);
  client.wait(5000);
  expect(bagManager.isOpen).toBe(false);
});

test('the back button takes no controls from a battle that still loads', async () => {
  const client = await Client.start({ slow: { 'uiCfg/': 1500 } });
  const { combatInfoManager, dailyInsManager, keyboardManager } = SysRef;
  dailyInsManager.openMe();
  client.wait(5000);
  tapButton(client, dailyInsManager.uiLoader!.view!.btnChlg);
  client.wait(300);
  expect(keyboardManager.back()).toBe(true);
  client.wait(5000);
  expect(combatInfoManager.isOpen).toBe(true);
});
