/*
 * Checks how the data of other players is decoded, shown and used for duels. The first tests hand
 * DisInfoCus a made-up body and look at the heroes that come out. The others run in a game, where
 * requests and messages handed in with receive end up in PartnerPanel or playerInter. Where a
 * second player matters, join brings one in, and heard tells what was sent to them.
 */
import { SysRef } from '#game';
import type { stDisplayInfo } from '#netData';
import { expect, join, test } from '#test';
import { DisInfoCus } from './DisInfoCus';
import { PartnerPanel } from './PartnerPanel';

/**
 * Holds cases that have to drop out beside those that count: a fashion with itemid 0, and a hero
 * whose mingwenindex 5 lies beyond the two pages. Some counts are strings, and the results have to
 * be numbers.
 */
const received = (clanname: string): stDisplayInfo =>
  ({
    simpleinfo: { onlyId: 3_000_007, myname: '青衣', clanname, guildtaskLev: 4, crystalattrlev: 9, crystalattrper: 20 },
    formations: [
      { cardid: 1, mingwenindex: 1, equips: [{ nparm: 100 }, { nparm: 105 }] },
      { cardid: 2, mingwenindex: 5, equips: [] },
    ],
    saintmonsterinfo: [{ camptype: 2, curlevel: 7 }],
    mingwenPages: [
      { szName: 'a', onlyIds: [] },
      { szName: 'b', onlyIds: [{ itemid: 0, itemcount: '501' }] },
    ],
    normalclanskillinfo: [11],
    fashions: [],
    fashionlevs: [
      { itemid: 0, itemcount: 1 },
      { itemid: 8, itemcount: '3' },
    ],
    titles: [5],
    fstIds: [6],
    equipmarks: [],
  }) as unknown as stDisplayInfo;

test('each hero of another player carries what the account adds to it', (_game) => {
  const { formations, simpleinfo } = new DisInfoCus().customizeBody(received('听雨楼'));
  expect(simpleinfo?.myname).toBe('s3.青衣');
  const shared = { cryslev: 9, crysPer: 20, saDic: { 2: { camptype: 2, curlevel: 7 } }, titles: [5], confer: [6] };
  expect(formations[0]).toMatchObject({ ...shared, fashionlev: { 8: 3 }, clanskill: [11], clanTaskLev: 4 });
  expect(formations[0].equips.map(({ mark }) => mark)).toEqual([0, 5]);
  // Index 1 is the second page, counted from 0, and its '501' becomes the number 501. Index 5
  // finds no page, which gives undefined and no error.
  expect(formations.map(({ mingwen }) => mingwen?.baseid)).toEqual([[501], undefined]);
});

test('without a guild there is nothing from one', (_game) => {
  const [hero] = new DisInfoCus().customizeBody(received('')).formations;
  // Asks with `in`, because the fields have to be missing and not merely undefined.
  expect(['clanskill' in hero, 'clanTaskLev' in hero]).toEqual([false, false]);
});

test('shows who was asked for, and their heroes', (game) => {
  SysRef.othersManager.reqTargetInfo(1_800_001);
  const { labName, listHero } = game.shown(PartnerPanel.getMe());
  expect([labName.text, listHero.array.length]).toEqual(['s1.折柳的浅浅', 6]);
  // Together they are as strong as the list says.
  const powers = listHero.array.map(({ card }) => card?.Cp ?? 0);
  const [{ power }] = game.player.robots;
  // A gap below 6 leaves less than one point on average for each of the six heroes.
  expect(Math.abs(powers.reduce((sum, one) => sum + one, 0) - power)).toBeLessThan(6);
});

test('names are shown as they were written, never as markup', (game) => {
  // Has a tag, a break in braces and a placeholder like those in the game's own texts; all of it
  // has to come out letter by letter.
  const myname = '<b>{br}&1&</b>';
  game.receive('2.17', { displayInfo: { simpleinfo: { myname, clanname: '<img>' } } });
  const { labGuild, labName } = game.shown(PartnerPanel.getMe());
  expect([labName.text, labGuild.text]).toEqual([myname, '<img>']);
});

test('says when there is nobody to show', (game) => {
  SysRef.othersManager.reqTargetInfo(0);
  game.wait(100);
  expect([game.messages(), PartnerPanel.getMe().isOpen]).toEqual([['没有找到这位守钟人'], false]);
});

test('a friendly duel counts for both', (game) => {
  const friend = join(game, '渡口阿苇');
  // Takes out the score that was sent at login, so that the next call tells only of the duel.
  friend.heard('29.23');
  SysRef.sendRpcNotice('29.21', { targetonlyid: friend.player.id });
  game.wait(100);
  const [{ mylosetime = 0, mywintime = 0 }] = friend.heard('29.23');
  // Who wins is open, but one duel is either one win or one loss.
  expect(mylosetime + mywintime).toBe(1);
  // Coming back runs login again, which has to bring the same score: it must outlast the visit.
  friend.leave();
  friend.enter();
  expect(friend.heard('29.23')).toEqual([{ mylosetime, mywintime }]);
});

test('duels of somebody whom the player avoids stay out of the chat', (game) => {
  const rival = join(game, '渡口阿苇');
  // Has the rival challenge the player and tells how many duels are kept afterwards. The 11
  // seconds outlast the pause of 10 between two duels, so the second challenge isn't refused for
  // coming too soon.
  const heard = () => {
    rival.ask('29.21', { targetonlyid: game.player.id });
    game.wait(11_000);
    return SysRef.playerInter.fightInfo.length;
  };
  expect(heard()).toBe(1);
  SysRef.sendRpcNotice('10.3', { btType: 1, dwOnlyId: rival.player.id });
  game.wait(100);
  // Still 1: the second duel took place, but its challenger is avoided by now.
  expect(heard()).toBe(1);
});

test('duels are kept for replays, told apart by who, whom and when', (game) => {
  game.wait(0);
  const { playerInter } = SysRef;
  const fight = (attonlyid: number, taronlyid: number, fighttime: number) =>
    game.receive('29.22', { attonlyid, taronlyid, fightrecord: { fighttime }, tardisplayinfo: {} });
  // These are 101 duels for 100 places, so the one of time 1 is pushed out and can't be found.
  for (let time = 1; time <= 101; time++) fight(7, 8, time);
  expect([playerInter.fightInfo.length, playerInter.getfightInfo(7, 8, 1)]).toEqual([100, null]);
  // Arrives last with an early time: the newest is the one that came last, not the one with the
  // highest fighttime.
  fight(7, 9, 5);
  const timeOf = (...key: Parameters<typeof playerInter.getfightInfo>) =>
    playerInter.getfightInfo(...key)?.fightrecord?.fighttime;
  // In turn: 7 alone finds the last to arrive, against 9; ids as strings match those given as
  // numbers; the full key finds its very duel; 0 names nobody; and 8 was only ever a target, never
  // a challenger.
  expect([timeOf(7), timeOf('7', '8'), timeOf(7, 8, 50), timeOf(0), timeOf(8)]).toEqual([
    5,
    101,
    50,
    undefined,
    undefined,
  ]);
  playerInter.playbackVedio('7_8_1', true);
  expect(game.messages()).toContain('该录像已过期');
});

test('whoever is spoken to bears the name that the chat knows', (game) => {
  const mate = join(game, '小雨');
  SysRef.othersManager.reqTargetInfo(mate.player.id);
  const panel = game.shown(PartnerPanel.getMe());
  // The panel shows the mark of the server before the name, but the chat has to get the name
  // without it.
  expect(panel.labName.text).toBe('s1.小雨');
  game.tap(panel.btnTalk);
  expect(SysRef.chatManager.pmTargets.map(({ szName }) => szName)).toEqual(['小雨']);
});
