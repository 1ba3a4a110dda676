/*
 * Plays the tower through its real windows against the sample server: battles, sweeps, purchases,
 * rankings and the letters that follow a fall. Most tests found or join a guild and wait a little
 * over a second, so that the tower exists and the client has heard of it. Some then change the
 * tower's stored state directly, for instance a boss's life to 1, to reach a late stage without
 * long play. A change made that way reaches the windows only after another wait.
 */
import { ChlgRwdPanel, ItemGetPanel, MessageBoxCostA, MyLogicData, SysRef } from '#game';
import { guildsOf, postOf } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { tierOf } from './bossRules';
import { ClanBossDmgTip } from './ClanBossDmgTip';

test('a boss keeps what it has lost, pays for each battle and can be swept after the first', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  game.open(SysRef.clanBossManager);
  SysRef.clanBossManager.closeMe();
  SysRef.clanBossManager.letGo();
  // Opened a second time on purpose: what follows has to work after the window was let go.
  const tower = game.open(SysRef.clanBossManager);
  expect(tower.labName.text).toBe('压船老鼋');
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
  // One of two free tries is used, and the first damage makes the sweep button appear.
  expect([again.labHP.text !== '100%', again.btnAuto.visible, again.labChlgTime.text]).toEqual([
    true,
    true,
    '还可挑战1次',
  ]);
  game.tap(again.btnDetail);
  const harm = game.shown(ClanBossDmgTip.getMe());
  // The only fighter stands in the first box, so the list, which starts at the fourth place, is
  // empty.
  expect([harm.box0.nodes.name.text, harm.listRank.array.length]).toEqual([MyLogicData.name, 0]);
  ClanBossDmgTip.getMe().closeMe();

  // The sweep takes the second free try, so the next tap on the challenge button has to offer a
  // purchase.
  game.tap(again.btnAuto);
  game.confirm();
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.tap(again.btnChlg);
  const jade = player.count(2);
  game.tap(game.shown(MessageBoxCostA.getMe()).btnConfirm);
  // Shorter than the 300 ms that the manager waits before the challenge: the purchase is out, the
  // battle hasn't begun.
  game.wait(200);
  expect([game.sent('6.85').length, jade - player.count(2)]).toEqual([1, 50]);
});

interface Tower {
  chapter: number;
  buff: number;
  until: number;
  /**
   * Life left, by chapter and not by bossID.
   */
  readonly lives: Map<number, number>;
}
/**
 * Stands where a fresh tower would be made: a test that comes too early fails here instead of
 * working on an invented state.
 */
const noTower = (): Tower => {
  throw new Error('no tower');
};

/** One battle, up to the tower again. */
const fight = (game: Game): void => {
  game.tap(game.shown(SysRef.clanBossManager).btnChlg);
  game.endBattle();
  game.shown(SysRef.clanBossManager);
};

test('the last of all bosses is back on the next day', (game) => {
  const guild = guildsOf(game.player).found(game.player, '灯下客', '');
  game.wait(1100);
  const state = guild.state('tower', noTower);
  state.chapter = 20;
  // With a life of 1 the first battle fells it. As the last chapter it has no successor, so the
  // tower stays on it.
  state.lives.set(20, 1);
  game.wait(1100);
  const tower = game.open(SysRef.clanBossManager);
  fight(game);
  expect([tower.labName.text, tower.labHP.text, tower.btnChlg.disabled]).toEqual(['忘声龙王', '0%', true]);
  // Nobody pays for a challenge that there is nobody for.
  game.tap(tower.btnAdd);
  // A free try is still left here, yet the fallen boss is the reason given.
  expect(game.messages().at(-1)).toBe('首领已被击败');
  // Tasks that ask for another challenge today can't be done any more.
  game.wait(1100);
  expect(game.player.done('guildBoss')).toBe(2);
  game.wait(86_400_000);
  // The used try has come back, too.
  expect([tower.btnChlg.disabled, tower.labChlgTime.text]).toEqual([false, '还可挑战2次']);
  // Members may have been there before.
  expect(Number.parseInt(tower.labHP.text, 10)).toBeGreaterThan(90);
});

test('nobody pays for a level of strength that they did not see', (game) => {
  const { player } = game;
  const guild = guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  const { btnBuff } = game.open(SysRef.clanBossManager);
  // The box opens at strength 0 and offers level 1.
  game.tap(btnBuff);
  const box = game.shown(MessageBoxCostA.getMe());
  const rise = () => {
    const state = guild.state('tower', noTower);
    Object.assign(state, { buff: state.buff + 1, until: player.now + 7200 });
  };
  rise();
  // Now the client knows of level 1, so confirming is stopped there, before a notice goes out.
  game.wait(1100);
  const jade = player.count(2);
  game.tap(box.btnConfirm);
  // The server hasn't told of it yet.
  rise();
  // Sent past the box, while the client still believes in level 1 and the tower is at 2. This time
  // the server refuses, with the same words.
  SysRef.clanBossManager.sendRpcNotice('6.58');
  game.wait(100);
  expect([jade - player.count(2), game.messages()]).toEqual([
    0,
    ['增益等级已变化，请重新购买', '增益等级已变化，请重新购买'],
  ]);
});

test('robots fight the bosses of their guild, and the next one comes', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const [guild] = guilds.ranking;
  guilds.admit(guild, player);
  // The player does nothing in these three days; what has fallen is the robots' work.
  game.wait(3 * 86_400_000);
  const tower = game.open(SysRef.clanBossManager);
  expect(tower.listBoss.array.filter(({ kill }) => kill).length).toBeGreaterThan(0);
});

test('a tap tells more of who has hurt a boss most, as long as the player is a member', (game) => {
  const guilds = guildsOf(game.player);
  const [guild] = guilds.ranking;
  guilds.admit(guild, game.player);
  game.wait(3 * 86_400_000);
  game.tap(game.open(SysRef.clanBossManager).btnDetail);
  const { box0 } = game.shown(ClanBossDmgTip.getMe());
  game.tap(box0);
  expect(game.sent('2.16')).toMatchObject([{ onlyid: box0.dataSource?.onlyId }]);
  // Losing membership has to close the tip although the player didn't touch it.
  guilds.expel(guilds.person(guild.master!.id)!, game.player.id);
  game.wait(500);
  expect(ClanBossDmgTip.getMe().isOpen).toBe(false);
});

test('the last place of a tier belongs to it', () => {
  // Rank 4 is past 1, 2 and 3 and stops at 10, index 3. Rank 0 has no place, and 11 lies behind
  // the last tier.
  expect([0, 1, 3, 4, 10, 11].map((rank) => tierOf(rank, [1, 2, 3, 10]))).toEqual([-1, 0, 2, 3, 3, -1]);
});

test('damage counts although somebody else fells the boss before the battle has been played', (game) => {
  const { player } = game;
  const mate = join(game, '灯下客');
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '听雨楼', '');
  guilds.admit(guild, mate.player);
  game.wait(1100);
  game.tap(game.open(SysRef.clanBossManager).btnChlg);
  game.wait(100);
  // Set while the player's battle is still running, so that the mate's blow is the one that fells
  // the boss.
  guild.state('tower', noTower).lives.set(1, 1);
  mate.ask('6.46', { battle: true });
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  const letters = [player, mate.player].map((each) => postOf(each).of(each).at(-1)?.text);
  // The late damage is still ranked, and above the mate's.
  expect(letters).toEqual([expect.stringContaining('你排第1'), expect.stringContaining('你排第2')]);
});

test('who has helped against a boss has a share in its fall, even after leaving', (game) => {
  const { player } = game;
  const mate = join(game, '灯下客');
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '听雨楼', '');
  guilds.admit(guild, mate.player);
  game.wait(1100);
  mate.ask('6.46', { battle: true });
  // The mate leaves after the battle but before the fall, so the share has to come from the damage
  // and not from membership.
  mate.ask('6.19');
  expect(guilds.of(mate.player)).toBeUndefined();
  guild.state('tower', noTower).lives.set(1, 1);
  game.tap(game.open(SysRef.clanBossManager).btnChlg);
  game.wait(1000);
  expect(postOf(mate.player).of(mate.player).at(-1)?.text).toContain('首领倒下了');
});

test('who has taken another name can still sweep, and sees what others did meanwhile', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '灯下客', '');
  game.wait(1100);
  game.open(SysRef.clanBossManager);
  fight(game);
  SysRef.clanBossManager.closeMe();
  SysRef.sendRpcNotice('2.55', { newname: '新名字' });
  game.wait(100);
  const { btnAuto, labHP } = game.open(SysRef.clanBossManager);
  expect([MyLogicData.name, btnAuto.visible]).toEqual(['新名字', true]);
  const before = labHP.text;
  const [robot] = player.robots;
  // A strong robot visits while the window is open; its damage must reach the label without a new
  // opening.
  guilds.visits.get('tower')?.(guild, guild.member(player.id)!, { ...robot, power: 100_000 }, player.now);
  game.wait(100);
  expect(labHP.text).not.toBe(before);
});

test('who looks at an earlier boss stays there when others of the guild buy something', (game) => {
  guildsOf(game.player).found(game.player, '灯下客', '');
  game.wait(1100);
  const told = { index: 4, buy: 0, buffLev: 0, buffSec: 0, daily: 0 };
  const { listBoss } = game.open(SysRef.clanBossManager);
  game.receive('6.45', told);
  // Chapter 4 is row 3.
  expect(listBoss.selectedIndex).toBe(3);
  listBoss.selectedIndex = 1;
  // The chapter is the same and only the strength differs, so the chosen row has to stay.
  game.receive('6.45', { ...told, buffLev: 1 });
  expect(listBoss.selectedIndex).toBe(1);
});
