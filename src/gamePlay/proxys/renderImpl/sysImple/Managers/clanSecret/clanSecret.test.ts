import { ChlgRwdPanel, SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { nextLevel } from './secretRules';

test('officers wake a boss with what the guild has done, and all hunt it for a day', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '灯下客', '');
  game.wait(1100);
  const realm = game.open(SysRef.clanSecret);
  game.tap(realm.btnChlg);
  expect(game.messages().at(-1)).toBe('宗门活跃不足，需要550点');
  guilds.addActivity(guild, 600);
  guilds.refresh(guild);
  game.wait(100);
  game.tap(realm.btnChlg);
  game.confirm();
  game.wait(100);
  expect([realm.btnChlg.label, realm.labHP.text, guild.activity, realm.labChlgTime.text]).toEqual([
    ...['挑战', '100%', 50, '还能挑战 3 次'],
  ]);
  game.tap(realm.btnChlg);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  expect(SysRef.clanSecret.getDmg()).toBeGreaterThan(0);
  ChlgRwdPanel.getMe().closeMe();
  expect(game.shown(SysRef.clanSecret).labChlgTime.text).toBe('还能挑战 2 次');
  // The hunt is over after a day, and another one can begin a day later.
  game.wait(86_400_000);
  expect(realm.btnChlg.disabled).toBe(true);
  game.wait(86_500_000);
  expect([realm.btnChlg.disabled, realm.btnChlg.label]).toEqual([false, '开启']);
});

test('who wins meets a stronger one, who loses a weaker one', () => {
  const exists = (level: number) => level >= 1 && level <= 15;
  expect([
    nextLevel(3, true, exists),
    nextLevel(3, false, exists),
    nextLevel(15, true, exists),
    nextLevel(1, false, exists),
  ]).toEqual([...[4, 2, 15, 1]]);
});
