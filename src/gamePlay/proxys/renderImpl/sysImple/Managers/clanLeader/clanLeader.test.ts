/*
 * Plays evenings with the chieftain from a player's side and checks what the pages, the feasts and
 * the post make of them. Most stories put the player into a guild, wait until the evening and
 * fight through the page; the last one strikes on a Feasts of its own to control the damage. Time
 * passes only by wait and sleep, so the order of joining, waiting and fighting is what each story
 * is about.
 */
import { vi } from 'vitest';
import { ItemGetPanel, RDBinder, RDType, SysRef } from '#game';
import { guildsOf, hostsOf, postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { ClanLeaderRank } from './ClanLeaderRank';
import { ClanLeaderRwdTpl } from './ClanLeaderRwdTpl';
import { ClanLeaderTpl } from './ClanLeaderTpl';
import { Feasts } from './feast/Feasts';
import { BATTLES, THANKS } from './leaderRules';

/** From the noon at which stories begin until the chieftain comes. */
const UNTIL_EVENING = 7 * 3_600_000 + 60_000;

/**
 * Needs the page open with its button enabled, and ends with the page shown again, so that calls
 * can follow each other.
 */
const fight = (game: Game) => {
  game.tap(game.shown(SysRef.clanLeaderPage).btnFight);
  game.endBattle();
  game.shown(SysRef.clanLeaderPage);
};

/** Among the first fifty, who have a prize of their own. */
const makeStrong = ({ player }: Game) => growHeroes(player);

test('a chieftain comes in the evening, and who has fought all battles is thanked', (game) => {
  const { player } = game;
  // Founded at noon, before the chieftain comes; a guild founded later would be passed over
  // tonight.
  guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  game.open(SysRef.clanLeaderMan);
  const page = game.shown(SysRef.clanLeaderPage);
  // The battles are all there at noon, but the button waits for the evening.
  expect([page.btnFight.disabled, page.labCnt.text, page.labName.text]).toEqual([true, '3/3', '借光灯娘']);
  game.wait(UNTIL_EVENING);
  game.wait(1100);
  expect([page.btnFight.disabled, RDBinder.isOn(RDType.CLAN_SECRET)]).toEqual([false, true]);
  fight(game);
  // One battle of three is not enough for the thanks.
  expect([page.labCnt.text, page.btnGet.disabled]).toEqual(['2/3', true]);
  fight(game);
  fight(game);
  expect([page.btnFight.disabled, page.btnGet.disabled]).toEqual([true, false]);
  // The dot is out although the thanks are still waiting: it goes by the battles left.
  expect(RDBinder.isOn(RDType.CLAN_SECRET)).toBe(false);
  // Counted before the tap, so that the 50 of THANKS can be told from what the player had.
  const jade = player.count(2);
  game.tap(page.btnGet);
  expect([player.count(2) - jade, page.btnGet.label]).toEqual([50, '已领取']);

  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.tap(page.btnRank);
  const ranking = game.shown(ClanLeaderRank.getMe());
  game.wait(300);
  const names = ranking.listClan.array.map(({ clanName }) => clanName);
  // The other names come from robots, who strike for their guilds from the first minute of the
  // evening.
  expect([names.includes('灯下客'), names.length > 1]).toEqual([true, true]);
});

test('the guild’s door to the chieftain leads there, also after a look at the auction', (game) => {
  guildsOf(game.player).found(game.player, '灯下客', '');
  game.wait(1100);
  // The auction is visited first, so that a window which came back to its last page would fail
  // here.
  game.open(SysRef.markManager);
  SysRef.clanLeaderMan.closeMe();
  game.wait(500);
  game.tap(game.open(SysRef.clanManager).btnSecret);
  game.shown(SysRef.clanLeaderPage);
});

test('others of the guild receive the chieftain all evening, and the player sees it', (game) => {
  const guilds = guildsOf(game.player);
  guilds.admit(guilds.ranking[0], game.player);
  game.wait(UNTIL_EVENING);
  const received = (): number => Number(SysRef.clanLeaderMan.dailyClanBossSync!.totalClanJoin);
  const counts = [0, 1, 2].map(() => {
    // At one robot per guild every 300 seconds, 25 minutes bring up to five more, so the count
    // must grow at each look.
    game.wait(25 * 60_000);
    return received();
  });
  expect([counts[0] > 0, counts[1] > counts[0], counts[2] > counts[1]]).toEqual([true, true, true]);
});

test('a chieftain who has come already visits new guilds the next day, and those of robots at once', (game) => {
  const { player } = game;
  game.wait(UNTIL_EVENING);
  const guilds = guildsOf(player);
  // The wait comes first, as the change of guild is only told when goOn next runs.
  const canFight = (): boolean => {
    game.wait(1100);
    return SysRef.clanLeaderMan.canFight;
  };
  guilds.found(player, '灯下客', '');
  // Holds whether the player can fight from the guild founded this evening, which must be false.
  const isNew = canFight();
  guilds.leave(player);
  guilds.admit(guilds.ranking[0], player);
  expect([isNew, canFight()]).toEqual([false, true]);
});

test('each weekday has its chieftain, and what they leave grows with the days', ({ player }) => {
  expect([ClanLeaderTpl.queryByWeek(3)?.id, ClanLeaderTpl.queryByWeek(7)]).toEqual([4, null]);
  const shown = (day: number) => ClanLeaderRwdTpl.getRwdByDay(day).map(({ dwBaseId }) => dwBaseId);
  // Gathers what the auction has had up to that day. parseInt stops at the first character that is
  // no digit, which leaves the id of the item.
  const auctioned = (day: number) =>
    player
      .table('mydb_paimaihangitem_tbl')
      .filter((row) => row['开服天数|d'] <= day)
      .flatMap((row) => row['拍卖物品|s'].split('|').map((item) => Number.parseInt(item, 10)));
  // The first auction is on the third day.
  const days = [3, 7, 8, 15, 31];
  // Five days give four different previews, so two of them share one.
  expect(new Set(days.map((day) => `${shown(day)}`)).size).toBe(4);
  expect(days.flatMap((day) => shown(day).filter((item) => !auctioned(day).includes(item)))).toEqual([]);
});

test('who was not there when the chieftain left finds the prizes the next day', (game) => {
  const { player } = game;
  makeStrong(game);
  guildsOf(player).found(player, '灯下客', '');
  game.wait(UNTIL_EVENING);
  game.open(SysRef.clanLeaderMan);
  for (let i = 0; i < BATTLES; i++) fight(game);
  // Must be in place before the night, as the letters go out during the sleep.
  const send = vi.spyOn(postOf(player), 'send');
  // Fifteen hours lead past midnight. The new day's feast pays the last one if that is still due,
  // and sends thanks that were not fetched.
  game.sleep(15 * 3_600_000);
  const letters = send.mock.calls.map(([, letter]) => letter);
  const prizes = letters.filter(({ text }) => text.includes('今晚待客'));
  // One letter is for the place of the guild, the other for the player's own, and both must carry
  // something.
  expect(prizes.map(({ items }) => !!items)).toEqual([true, true]);
  // So do the thanks that nobody has tapped.
  expect(letters.filter(({ items }) => items === THANKS)).toHaveLength(1);
});

test('who goes to another guild in the middle of the evening keeps what they have done', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  makeStrong(game);
  guilds.admit(guilds.ranking[0], player);
  game.wait(UNTIL_EVENING);
  game.open(SysRef.clanLeaderMan);
  for (let i = 0; i < BATTLES; i++) fight(game);
  const told = () => {
    const { isget, totalClanDamage, totalDamage } = SysRef.clanLeaderMan.dailyClanBossSync!;
    return [isget, Number(totalDamage), Number(totalClanDamage) > 0];
  };
  const [, damage] = told();
  expect(damage).toBeGreaterThan(0);
  guilds.leave(player);
  guilds.found(player, '灯下客', '');
  // Thanks are theirs all the same.
  SysRef.sendRpcNotice('6.146', { operate: 2 });
  game.wait(1100);
  // The player's damage is summed over guilds and stays; that of the new guild starts from
  // nothing.
  expect(told()).toEqual([true, damage, false]);
  game.wait(4 * 3_600_000);
  const prizes = postOf(player)
    .of(player)
    .filter(({ text }) => text.includes('今晚待客'));
  // The new guild adds no third letter: the prize belongs to the guild of the first battle.
  expect(prizes).toHaveLength(2);
});

test('who helps two guilds has a part in the auction and the prize of the first alone', ({ player }) => {
  const houses = guildsOf(player).ranking.slice(0, 2);
  const feasts = new Feasts(player);
  // The first guild gets 1 and the second 1e12 + 1, which puts the second far ahead of what robots
  // can do.
  for (const [i, guild] of houses.entries()) feasts.strike(player, guild, 1 + i * 1e12);
  expect(houses.map((guild) => hostsOf(guild, player.today).has(`${player.id}`))).toEqual([true, false]);
  feasts.end(feasts.tonight());
  const places = postOf(player)
    .of(player)
    .flatMap(({ text }) => /宗门排第(\d+)名/.exec(text)?.[1] ?? []);
  expect(places).toHaveLength(1);
  // The place must be that of the first guild, which cannot lead while the second has so much
  // more.
  expect(Number(places[0])).toBeGreaterThan(1);
});
