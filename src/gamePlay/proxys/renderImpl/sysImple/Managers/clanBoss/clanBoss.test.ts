import { ChlgRwdPanel, ItemGetPanel, MessageBoxCostA, SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { tierOf } from './bossRules';
import { ClanBossDmgTip } from './ClanBossDmgTip';

test('a boss keeps what it has lost, pays for each battle and can be swept after the first', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  const tower = game.open(SysRef.clanBossManager);
  expect([tower.labHP.text, tower.btnAuto.visible, tower.listBoss.array.map(({ lock }) => lock).indexOf(true)]).toEqual(
    [...['100%', false, 1]],
  );
  const iron = player.count(206001);
  game.tap(tower.btnChlg);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  expect(player.count(206001) - iron).toBe(8);
  ChlgRwdPanel.getMe().closeMe();
  const again = game.shown(SysRef.clanBossManager);
  expect([again.labHP.text !== '100%', again.btnAuto.visible, again.labChlgTime.text]).toEqual([
    true,
    true,
    '还能挑战 1 次',
  ]);
  game.tap(again.btnDetail);
  expect(game.shown(ClanBossDmgTip.getMe()).listRank.array).toHaveLength(1);
  ClanBossDmgTip.getMe().closeMe();

  game.tap(again.btnAuto);
  game.confirm();
  game.shown(ItemGetPanel.getMe());
  ItemGetPanel.getMe().closeMe();
  game.tap(again.btnChlg);
  const jade = player.count(2);
  game.tap(game.shown(MessageBoxCostA.getMe()).btnConfirm);
  game.wait(200);
  expect([game.sent('6.85').length, jade - player.count(2)]).toEqual([1, 50]);
});

test('robots fight the bosses of their guild, and the next one comes', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const [guild] = guilds.ranking;
  guilds.admit(guild, player);
  game.wait(3 * 86_400_000);
  const tower = game.open(SysRef.clanBossManager);
  expect(tower.listBoss.array.filter(({ kill }) => kill).length).toBeGreaterThan(0);
});

test('the last place of a tier belongs to it', () => {
  expect([0, 1, 3, 4, 10, 11].map((rank) => tierOf(rank, [1, 2, 3, 10]))).toEqual([-1, 0, 2, 3, 3, -1]);
});
