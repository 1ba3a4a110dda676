import { vi } from 'vitest';
import { CardTool, RDBinder, SysRef } from '#game';
import { guildsOf } from '#sample';
import type { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { RankDetailTip } from './RankDetailTip';

const row = (guid: number | string, rank: number, dwValue = 100) => ({ guid, rank, dwValue, szName: `守钟人${guid}` });
const rank = (game: Game, _type: number, info: ReturnType<typeof row>[]) =>
  game.receive('16.2', { retmsgValid: true, _type, info });

test('the hub leads to each board, which asks for its first ranking', (game) => {
  const { btnRank1, btnRank2, btnRank3 } = game.open(SysRef.rankentranManager);
  game.tap(btnRank1);
  game.shown(SysRef.rankManager);
  expect(game.sent('16.1')).toEqual([{ _type: 1 }]);
  SysRef.rankManager.closeMe();
  game.wait(500);
  SysRef.rankentranManager.openMe();
  game.wait(500);
  game.tap(btnRank2);
  game.wait(500);
  expect(game.sent('16.1')).toEqual([{ _type: 8 }]);
  SysRef.rankManager.closeMe();
  SysRef.rankentranManager.openMe();
  game.wait(500);
  game.tap(btnRank3);
  game.shown(SysRef.rankCrossServerManager);
  expect(game.sent('31.84')).toEqual([{ rankType: 2 }]);
});

test('the player stands in the own row, listed or not', (game) => {
  SysRef.rankManager.openByMainType(1);
  const { box0, box2, labRank, labVal, listRank } = game.shown(SysRef.rankManager);
  rank(game, 1, [row(7, 1), row(`${game.player.id}`, 2, 4321)]);
  expect([labRank.text, labVal.text, listRank.array.length]).toEqual(['2', '4321', 0]);
  expect([box0, box2].map((box) => box.dataSource?.szName)).toEqual(['s7.守钟人7', undefined]);
  game.tap(box0);
  expect(game.sent('2.16')).toMatchObject([{ onlyid: 7 }]);
  // That of somebody else's event changes nothing here.
  rank(game, 14, [row(9, 1)]);
  expect(labRank.text).toBe('2');
  rank(game, 1, [row(7, 1)]);
  expect(labRank.text).toBe('未上榜');
});

test('the own guild has its place among those of all servers, also when its members have grown since', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  guilds.found(player, '灯下客', '');
  game.wait(100);
  for (const { cardonlyid, lev } of player.heroes.values()) player.updateHero({ cardonlyid, lev: lev + 20 });
  player.allStrengthChanged();
  game.wait(2000);
  SysRef.rankCrossServerManager.openWithIndex(0);
  const { labRank } = game.shown(SysRef.rankCrossServerManager);
  game.wait(100);
  expect(labRank.text).toBe(`${guilds.ranking.length}`);
});

test('answers that come late open nothing that the player has closed or left', (game) => {
  SysRef.rankManager.openByMainType(1);
  const { box0 } = game.shown(SysRef.rankManager);
  rank(game, 1, [row(7, 1)]);
  const isShown = (): boolean => {
    game.receive('2.17', { displayInfo: { simpleinfo: { myname: '青衣' } } });
    game.wait(500);
    return SysRef.partnerPanel.isOpen;
  };
  game.tap(box0);
  expect(isShown()).toBe(true);
  SysRef.partnerPanel.closeMe();
  expect(isShown()).toBe(false);
  game.tap(box0);
  expect(isShown()).toBe(true);
  SysRef.partnerPanel.closeMe();
  game.wait(500);
  game.tap(box0);
  game.wait(200);
  SysRef.rankManager.closeMe();
  expect(isShown()).toBe(false);
});

test('each hero of a camp shows itself, and those who are not listed what theirs are worth', (game) => {
  SysRef.rankManager.openByMainType(2);
  const { labRank, labVal } = game.shown(SysRef.rankManager);
  const [best, next] = CardTool.getCards()
    .filter(({ Camp }) => Camp === 1)
    .sort((a, b) => b.Cp - a.Cp);
  expect(next).toBeDefined();
  for (const { CardID: cardid, OnlyID: cardonlyid, Tpl } of [next, best]) {
    SysRef.sendRpcNotice('16.13', { nType: 8, userOnlyId: game.player.id, info: { cardid, cardonlyid } });
    game.wait(100);
    expect(game.shown(SysRef.cardInfo).labName.text).toBe(Tpl.name);
  }
  rank(game, 8, []);
  expect([labRank.text, Number(labVal.text) > best.Cp]).toEqual(['未上榜', true]);
});

test('whoever taps a hero that its owner no longer has sees who stands there now', (game) => {
  const mate = join(game, '夜行人');
  const { CardID: cardid, OnlyID: cardonlyid } = CardTool.getCards().find(({ Tpl }) => Tpl.camp === 1)!;
  const ask = () => {
    mate.ask('16.13', { nType: 8, userOnlyId: game.player.id, info: { cardid, cardonlyid } as never });
    return [mate.heard('16.13').map(({ info }) => info?.cardonlyid), mate.heard('16.2').length];
  };
  expect(ask()).toEqual([[cardonlyid], 0]);
  game.player.removeHeroes([cardonlyid]);
  expect(ask()).toEqual([[], 1]);
});

test('the tower and the arena have rankings of their own', (game) => {
  SysRef.rankManager.openByMainType(1);
  const { box0, labVal, listRank, tabRank1 } = game.shown(SysRef.rankManager);
  game.sent('16.1');
  for (const index of [3, 5]) tabRank1.selectedIndex = index;
  expect(game.sent('16.1')).toEqual([]);
  game.wait(100);
  expect(listRank.array.length).toBeGreaterThan(0);
  // Its robots have faces, too, and a tap tells who they are.
  expect(box0.dataSource).toMatchObject({ onlyId: 0, bodyId: expect.any(Number) });
  expect([box0.dataSource?.bodyId, listRank.array[0].headId]).not.toContain(0);
  game.tap(box0);
  expect(game.shown(SysRef.partnerPanel).labName.text).toBe(box0.dataSource?.szName);
  game.receive('16.10', { infos: [], myscore: 1200 });
  expect(labVal.text).toContain('1200');
});

test('rankings with something to claim light the way to them', (game) => {
  const isOn = () => [330, 331, 332].map((dot) => RDBinder.isOn(dot));
  const states = [[10], [6], [4], []].map((chartachtypes) => {
    game.receive('28.8', { chartachtypes });
    return isOn();
  });
  expect(states).toEqual([
    [true, false, true],
    [true, true, false],
    [true, true, false],
    [false, false, false],
  ]);
  game.receive('2.2', { type: 62, finalValue: 0 });
  game.receive('2.2', { type: 62, finalValue: 1 });
  expect(isOn()).toEqual([true, false, false]);
});

test('floors that the tower has seen somebody reach count as reached', (game) => {
  SysRef.rankRewardManager.openWithType(2);
  const { listRank } = game.shown(SysRef.rankRewardManager);
  game.wait(100);
  const best = SysRef.practiceTower.TowerInfo[0].record ?? 0;
  for (const { srvData, tpl } of listRank.array) expect([tpl.cond, !!srvData]).toEqual([tpl.cond, tpl.cond <= best]);
});

test('what the first have reached can be claimed by all, once', (game) => {
  SysRef.rankRewardManager.openWithType(1);
  const { btnGet, listRank } = game.shown(SysRef.rankRewardManager);
  game.wait(100);
  const reached = SysRef.rankRewardManager.getAllPrizeArr();
  expect(reached.length).toBeGreaterThan(0);
  const jade = game.player.count(701002);
  game.tap(btnGet);
  expect(game.sent('28.1').at(-1)).toMatchObject({ opttype: 3, arrayindex: reached });
  game.wait(100);
  const gained = game.player.count(701002) - jade;
  expect([gained > 0, SysRef.rankRewardManager.getAllPrizeArr()]).toEqual([true, []]);
  // Claimed ones stand last.
  expect(listRank.array.at(-1)!.bit).toBe(true);
  SysRef.sendRpcNotice('28.1', { opttype: 3, arrayindex: reached });
  game.wait(100);
  expect(game.player.count(701002) - jade).toBe(gained);

  // Once there is nothing left, the dot waits for who gets further.
  SysRef.sendRpcNotice('28.1', { opttype: 3, arrayindex: Array.from({ length: 2000 }, (_, id) => id) });
  game.wait(100);
  expect(RDBinder.isOn(330)).toBe(false);
  vi.spyOn(game.player, 'power', 'get').mockReturnValue(3_000_000);
  game.wait(61_000);
  expect(RDBinder.isOn(330)).toBe(true);
  RankDetailTip.getMe().open({ index: 116 });
  game.wait(100);
  const [first] = game.shown(RankDetailTip.getMe()).listRank.array;
  expect(game.player.now - first.timetick).toBeLessThan(120);
});

test('what can be claimed from now on marks its ranking at once', (game) => {
  game.open(SysRef.rankentranManager);
  const isMarked = () => RDBinder.isOn(331);
  const before = isMarked();
  for (const finalValue of [0, 1]) game.receive('2.2', { type: 62, finalValue });
  game.wait(300);
  expect([before, isMarked()]).toEqual([true, true]);
});

test('an open ranking shows the new name of whoever has changed it', (game) => {
  const mate = join(game, '旧名客');
  SysRef.rankManager.openByMainType(1);
  const { box0, box1, box2, listRank, tabRank1 } = game.shown(SysRef.rankManager);
  const names = (): string =>
    [...[box0, box1, box2].map(({ dataSource }) => dataSource), ...listRank.array].map((row) => row?.szName).join(' ');
  expect(names()).toContain('旧名客');
  mate.player.rename('新名客');
  // Whoever stands on a plinth doesn't start at it.
  const play = vi.spyOn(box0.nodes.model.children[0] as DollUnit, 'play');
  game.wait(11_000);
  expect([names().includes('新名客'), names().includes('旧名客')]).toEqual([true, false]);
  expect(play).not.toHaveBeenCalled();
  // A closed one asks nothing.
  game.tap(tabRank1.items[1]);
  SysRef.rankManager.closeMe();
  SysRef.rankManager.turnToFirst();
  game.sent('16.1');
  game.wait(11_000);
  expect(game.sent('16.1')).toEqual([]);
});
