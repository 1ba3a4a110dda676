/*
 * Plays evenings of the guild battle by moving the game's clock, with the panels on one side and
 * the sample's league on the other. Most tests found or join a guild, wait until a battle runs,
 * act through panels or raw requests, and then read labels, letters or the shared league state.
 * Membership has to be settled before the battle begins, since those who join during it have no
 * part in it. Some tests write to the league state directly to force a draw or the end of a
 * season.
 */
import { vi } from 'vitest';
import { ChlgRwdPanel, GameAction, RDBinder, RDType, SysRef } from '#game';
import type { Guild, Player } from '#sample';
import { guildsOf, postOf } from '#sample';
import { expect, join, test } from '#test';
import { lineUp } from '#test/lineUp';
import { CBChlgRcdPanel } from './CBChlgRcdPanel';
import { CBMatchPanel } from './CBMatchPanel';
import { CBTargetPanel } from './CBTargetPanel';
import type { BattleMember } from './matchOf';
import { pagesOf } from './matchOf';
import { sessionOf } from './sessionOf';

/** From a Wednesday's noon until the next evening's battle. */
const UNTIL_BATTLE = 31.5 * 3_600_000 + 60_000;

/**
 * The part of the shared league state that tests read or change. The maps and `robots` can be
 * written, which lets a test set scores, stars and merits without playing for them.
 */
interface League {
  readonly battle: {
    readonly sides: Map<number, { readonly guild: Guild; readonly stars: Map<number, number> }>;
    robots: number;
  } | null;
  readonly scores: Map<number, number>;
  readonly season: number;
  readonly merits: Map<string, object>;
}
/**
 * The factory throws instead of making a state, so a missing league fails here and is not replaced
 * by an empty one that no battle would ever fill.
 */
const leagueOf = (player: Player): League =>
  player.shared('league', () => {
    throw new Error('no league');
  });

// The same banner is followed twice: without a guild it has to send one 6.3, and once a guild is
// founded it opens the battle's lobby.
test('its banner leads to the battle, and whoever has no guild to those that there are', (game) => {
  const { '跳转ID|d': way } = game.player.rowWith('mydb_yugao_tbl', { '功能名|s': '宗门战' })!;
  GameAction.doAction(way);
  game.wait(500);
  expect(game.sent('6.3')).toHaveLength(1);
  guildsOf(game.player).found(game.player, '灯下客', '');
  game.wait(1100);
  GameAction.doAction(way);
  game.shown(SysRef.clanBattleManager);
});

test('two guilds meet: members scout a place, fight for its stars and earn merit', (game) => {
  const { player } = game;
  lineUp(player);
  guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  const lobby = game.open(SysRef.clanBattleManager);
  expect(lobby.btnEnter.disabled).toBe(true);
  lobby.tabList.selectedIndex = 2;
  // A guild that has just been founded is expected in the first tier, so that row has to supply
  // the first three rewards: victory, defeat and season.
  const [tier] = player.table('mydb_guildWarduanwei_tbl');
  const told = lobby.listRwd.array
    .slice(0, 3)
    .map(({ rwd }) => rwd.map((item) => `${item.type}_${item.value}`).join('|'));
  expect(told).toEqual([tier['获胜宝箱|s'], tier['失败宝箱|s'], tier['赛季奖励|s']]);
  lobby.tabList.selectedIndex = 0;
  // Wednesday noon plus 31.5 hours is Thursday 19:30, and the extra minute puts the clock inside
  // the session.
  game.wait(UNTIL_BATTLE);
  expect(RDBinder.isOn(RDType.CLAN_BATTLE)).toBe(true);
  game.tap(game.open(SysRef.clanBattleManager).btnEnter);
  const match = game.shown(CBMatchPanel.getMe());
  // Places are sorted by power, the strongest first, so the last robot is the weakest one.
  const last = match.listMember.array.flat().findLast((member) => member?.robotTpl)!;
  CBMatchPanel.getMe().memSelected(last);
  game.wait(100);
  const { listStar } = game.shown(CBTargetPanel.getMe());
  const [{ merit: promised }] = listStar.array;
  // Whoever it is has a weak day.
  const fight = player.battle.bind(player);
  // `fight` was bound before the spy took its place, so the mock reaches the real battle and
  // doesn't call itself. Only the opponent's power is replaced; the other terms pass through and
  // can be checked below.
  const battle = vi
    .spyOn(player, 'battle')
    .mockImplementation((terms) => fight({ ...terms, against: { ...terms.against!, power: 1000 } }));
  listStar.selectedIndex = 0;
  // Counted once the fight has been chosen but before it ends, because the promised merit arrives
  // with the end.
  const merit = player.count(701144);
  game.endBattle();
  // The second value keeps a promise of 0 from passing as a match.
  expect([player.count(701144) - merit, promised > 0]).toEqual([promised, true]);
  // As much more defence as the match says.
  const [percent] = /\d+(?=%)/.exec(match.labBuffDesc.plainText)!;
  // The label's percentage gets two more zeros: 10% has to reach the battle as "5_1000".
  expect(battle).toHaveBeenCalledWith(expect.objectContaining({ bonus: { attrs: `5_${percent}00` } }));
  // Also those whom the table brings are heroes, no empty husks.
  const rivals = battle.mock.calls[0][0].against?.fighters.map(({ cardid }) => player.row('mydb_cardobj_tbl', cardid));
  // `expect.anything()` refuses null and undefined, so an opponent whose cardid has no row among
  // the heroes fails, as does a team of other than six.
  expect(rivals).toEqual(Array.from({ length: 6 }, () => expect.anything()));
  // One of the five challenges is used up, which leaves four.
  expect([Number(match.labMyStar.text) > 0, match.labChlgT.text]).toEqual([true, '还可挑战4次']);

  game.tap(match.btnChlgRcd);
  expect(game.shown(CBChlgRcdPanel.getMe()).listRcd.array).toHaveLength(1);

  // Who has gone home is not called back when it ends.
  CBMatchPanel.getMe().memSelected(last);
  game.wait(100);
  game.shown(CBTargetPanel.getMe()).listStar.selectedIndex = 0;
  game.wait(3000);
  // Going home comes before the battle's end on purpose: the match panel must not open again when
  // the result arrives.
  SysRef.funEntranceManager.changeUI2HomeMode(true);
  SysRef.combatChlgManager.endBattles();
  game.wait(1000);
  expect(CBMatchPanel.getMe().isOpen).toBe(false);
});

// The player joins at 19:31, when the battle has begun without them, so the red dot stays off
// until the next one.
test('nobody is called to a battle that they came too late for', (game) => {
  const { player } = game;
  const [guild] = guildsOf(player).ranking;
  game.wait(UNTIL_BATTLE);
  guildsOf(player).admit(guild, player);
  game.wait(1100);
  const isCalled = [RDBinder.isOn(RDType.CLAN_BATTLE)];
  // Two days after Thursday 19:31 is Saturday 19:31, inside the next session.
  game.wait(2 * 24 * 3_600_000);
  isCalled.push(RDBinder.isOn(RDType.CLAN_BATTLE));
  expect(isCalled).toEqual([false, true]);
});

test('members stand in pages of eight docks, of which the first four stay free', () => {
  const members = (count: number) => Array.from({ length: count }, (_, index) => ({ index }) as BattleMember);
  // The four free docks count too: 12 members need 16 docks, which fill two pages, and 13 need a
  // third. No members still give one page.
  expect([0, 5, 12, 13].map((count) => pagesOf(members(count)).length)).toEqual([1, 2, 2, 3]);
  expect(pagesOf(members(5)).map((page) => page.map((member) => member?.index ?? '-').join(''))).toEqual([
    ...['----0123', '4-------'],
  ]);
  // Times become seconds since midnight: 19 × 3600 + 30 × 60 = 70,200, and 21 × 3600 = 75,600.
  expect(sessionOf('2_19_30_21_0')).toEqual({ weekday: 2, from: 70_200, until: 75_600 });
});

test('who is sent away in the middle of a battle still sees how it ended, and keeps their share in the chest', (game) => {
  const { player } = game;
  const mate = join(game, '灯下客');
  const guilds = guildsOf(player);
  const guild = guilds.found(mate.player, '听雨楼', '');
  guilds.admit(guild, player);
  game.wait(UNTIL_BATTLE);
  game.tap(game.open(SysRef.clanBattleManager).btnEnter);
  const last = game
    .shown(CBMatchPanel.getMe())
    .listMember.array.flat()
    .findLast((member) => member)!;
  CBMatchPanel.getMe().memSelected(last);
  game.wait(100);
  game.shown(CBTargetPanel.getMe()).listStar.selectedIndex = 0;
  game.wait(100);
  // The mate founded the guild and sends the player away while their fight is still running.
  mate.ask('6.18', { onlyId: player.id });
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.shown(ChlgRwdPanel.getMe());
  // Somebody comes just before the end.
  const guest = join(game, '夜行人');
  guilds.admit(guild, guest.player);
  // From 19:31 this passes the end at 21:00, after which the chests are handed out.
  game.wait(2 * 3_600_000);
  const hasChest = [mate, guest, game].map(({ player: each }) =>
    postOf(each)
      .of(each)
      .some(({ text }) => text.includes('宝箱人人有份')),
  );
  // In the order mate, guest, player: the guest joined during the battle and gets nothing, while
  // the player was in it from the start and keeps the chest despite being sent away.
  expect(hasChest).toEqual([true, false, true]);
});

test('whoever looks at the match sees at once what a mate has won', (game) => {
  const mate = join(game, '灯下客');
  const guilds = guildsOf(game.player);
  guilds.admit(guilds.found(mate.player, '听雨楼', ''), game.player);
  game.wait(UNTIL_BATTLE);
  game.tap(game.open(SysRef.clanBattleManager).btnEnter);
  const { labMyStar, listMember } = game.shown(CBMatchPanel.getMe());
  // A side keeps the most stars won at each place, so only a place without stars is sure to raise
  // the total after a win.
  const unbeaten = listMember.array.flat().findLast((member) => member?.starVal === 0)!;
  const before = Number(labMyStar.text);
  // Places count from 1 but `index` from 0, hence the 1 added.
  mate.ask('31.42', { queryType: 6, tarPosVal: unbeaten.index + 1, parm: 1 });
  mate.ask('7.12');
  game.wait(100);
  expect(Number(labMyStar.text)).toBeGreaterThan(before);
});

test('whoever looks at the match sees at once what the other guild has won', (game) => {
  const rival = join(game, '雾里花');
  const guilds = guildsOf(game.player);
  const homes = [guilds.found(game.player, '听雨楼', ''), guilds.found(rival.player, '雾中花坞', '')];
  // Neighbours in the ranking meet first.
  const { ranking } = guilds;
  // Four guilds make a single group. Its first pairing joins neighbours and is kept unless another
  // has fewer recent meetings, so the two homes face each other.
  vi.spyOn(guilds, 'ranking', 'get').mockReturnValue([...homes, ranking[0], ranking[1]]);
  game.wait(UNTIL_BATTLE);
  game.tap(game.open(SysRef.clanBattleManager).btnEnter);
  const { labFoeStar, listMember } = game.shown(CBMatchPanel.getMe());
  const before = Number(labFoeStar.text);
  // Each of the two new guilds has one member and is filled up from the table, so the length of
  // the list on show also names the last place of the player's own guild.
  rival.ask('31.42', { queryType: 6, tarPosVal: listMember.array.flat().filter(Boolean).length, parm: 1 });
  rival.ask('7.12');
  game.wait(100);
  expect(Number(labFoeStar.text)).toBeGreaterThan(before);
});

test('a guild meets somebody else each evening, though the ranking changes meanwhile', (game) => {
  const mates = ['灯下客', '听雨人'].map((name) => join(game, name));
  // They are an even number, and four of them would leave two who always meet.
  for (const { player } of mates) guildsOf(player).found(player, player.name, '');
  const [mate] = mates;
  const foes: string[] = [];
  for (let day = 0; day < 14; day++) {
    game.sleep(24 * 3_600_000);
    mate.ask('31.42', { queryType: 0 });
    // No query has type 0, so the handler itself answers nothing; what is read is the last 31.47
    // heard so far. Its foe's name is empty on days without a battle.
    const { foeName = '' } = mate.heard('31.47').at(-1) ?? {};
    if (foeName) foes.push(foeName);
  }
  // Looks back over two battles, as far as the plan remembers: A, B, A counts as repeated, but A,
  // B, C, A doesn't.
  const repeated = foes.filter((foe, i) => i > 0 && foes.slice(Math.max(0, i - 2), i).includes(foe));
  expect([foes.length >= 5, repeated]).toEqual([true, []]);
});

test('guilds meet on evenings when nobody looks, and members find their chests later', (game) => {
  const { player } = game;
  const [guild] = guildsOf(player).ranking;
  guildsOf(player).admit(guild, player);
  game.wait(1100);
  // From a Wednesday until the Sunday after.
  game.sleep(4 * 24 * 3_600_000);
  game.wait(1100);
  // The pattern captures the weekday at the beginning of a chest letter; other letters give an
  // empty list and vanish in `flatMap`.
  const letters = postOf(player)
    .of(player)
    .flatMap(({ text }) => /^(.+)晚上对阵.+宝箱人人有份/.exec(text)?.[1] ?? []);
  // Even a defeat brings 15 points, so two evenings make at least 30.
  expect([letters, leagueOf(player).scores.get(guild.id)! >= 30]).toEqual([['周四', '周六'], true]);
});

test('of an odd number of guilds another one waits each evening, also among the weakest', (game) => {
  const mate = join(game, '灯下客');
  const guilds = guildsOf(mate.player);
  guilds.found(mate.player, '听雨楼', '');
  // Only an odd ranking leaves somebody waiting, so the test stops here if the number of guilds no
  // longer fits.
  expect(guilds.ranking.length % 2).toBe(1);
  const foes: string[] = [];
  for (let day = 0; day < 14; day++) {
    // Nobody joins them.
    game.sleep(24 * 3_600_000);
    mate.ask('31.42', { queryType: 0 });
    const { foeName = '' } = mate.heard('31.47').at(-1) ?? {};
    if (foeName) foes.push(foeName);
  }
  // The last five guilds rotate. Two weeks hold six evenings, of which a guild waits on one or
  // two, and any five in a row bring all four others.
  expect([foes.length, new Set(foes).size]).toEqual([expect.toSatisfy((count: number) => count >= 4), 4]);
});

test('nobody wins a battle of equal stars', (game) => {
  const { player } = game;
  const guild = guildsOf(player).found(player, '灯下客', '');
  const league = leagueOf(player);
  game.wait(UNTIL_BATTLE);
  // At 20:31 the battle is still running, so its stars can be set by hand before the next hour
  // carries it past 21:00.
  game.wait(3_600_000);
  const battle = league.battle!;
  // The robots are tired.
  battle.robots = Number.POSITIVE_INFINITY;
  // Both sides end with three stars at place 1, whatever was won there before.
  for (const { stars } of battle.sides.values()) {
    stars.clear();
    stars.set(1, 3);
  }
  game.wait(3_600_000);
  const letter = () => postOf(player).of(player).at(-1)?.text ?? '';
  // A draw is paid like a defeat, with 15 points for each guild.
  expect([letter().includes('打平了，两边都按落败算。'), league.scores.get(guild.id)]).toEqual([true, 15]);
});

test('the best guild of a season and its first fighter are honoured, and others like it once a day', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const [best] = guilds.ranking;
  guilds.admit(best, player);
  leagueOf(player).scores.set(best.id, 3000);
  // Merit this high puts the player first among the fighters, as the 3000 points do for the guild.
  leagueOf(player).merits.set(`${player.id}`, { person: player, guild: best, merit: 1_000_000 });
  while (leagueOf(player).season === 1) game.sleep(24 * 3_600_000);
  const letters = postOf(player).of(player);
  for (const news of ['本季魁首就是我们', '功勋数你最高'])
    expect(letters.filter(({ text }) => text.includes(news))).toHaveLength(1);
  const lobby = game.open(SysRef.clanBattleManager);
  lobby.tabList.selectedIndex = 1;
  game.wait(500);
  const champion = lobby.listSeason.getCell(1)!;
  const merit = player.count(701005);
  const likes = Number(champion.nodes.labLikeCnt.text);
  game.tap(champion, 'btnLike');
  game.wait(500);
  game.closeRewards();
  game.tap(champion, 'btnLike');
  game.wait(500);
  // Two taps on one day may add only one like; the second is answered with the message that none
  // is left.
  expect([
    Number(champion.nodes.labLikeCnt.text) - likes,
    player.count(701005) > merit,
    game.messages().at(-1),
  ]).toEqual([...[1, true, '今日膜拜次数已用完']]);
});

test('whoever looks on as a battle ends sees at once what it has brought', (game) => {
  const { player } = game;
  const guild = guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  game.wait(UNTIL_BATTLE);
  const { labFoe, labScore } = game.open(SysRef.clanBattleManager);
  expect(labFoe.text).toMatch(/^今晚的对手：/);
  game.wait(2 * 3_600_000);
  const score = leagueOf(player).scores.get(guild.id)!;
  expect([score > 0, labScore.text]).toEqual([true, expect.stringContaining(`${score}分`)]);
  // The pattern wants at least one star of their own. The player never fights here, so it has to
  // come from others on their side.
  expect(labFoe.text).toMatch(/^今晚对阵.+，星数[1-9]\d*比\d+$/);
});

test('whoever looks at the match as it ends reads how, and nobody can be challenged any more', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  game.wait(1100);
  game.wait(UNTIL_BATTLE);
  game.tap(game.open(SysRef.clanBattleManager).btnEnter);
  const { labChlgT, labMyStar, listMember } = game.shown(CBMatchPanel.getMe());
  const [first] = listMember.array.flat().filter((member) => member !== null);
  CBMatchPanel.getMe().memSelected(first);
  game.wait(100);
  game.shown(CBTargetPanel.getMe());
  // Reading the messages also empties them, so the check after the end sees only what the end
  // itself brought.
  game.messages();
  game.wait(2 * 3_600_000);
  // The battle stays in the league state after its end, so the label can be compared with the
  // final stars.
  const own = [...leagueOf(player).battle!.sides.values()].find(({ guild }) => guild.member(player.id))!;
  const stars = [...own.stars.values()].reduce((sum, star) => sum + star, 0);
  expect([labChlgT.text, labMyStar.text, CBTargetPanel.getMe().isOpen]).toEqual(['今晚已收兵', `${stars}`, false]);
  expect(game.messages()).toEqual([]);
  CBMatchPanel.getMe().memSelected(first);
  expect(game.messages()).toEqual(['现在不是战斗时间']);
  // The next day it is gone.
  game.wait(4 * 3_600_000);
  expect([game.messages(), CBMatchPanel.getMe().isOpen]).toEqual([[], false]);
});

test('what a new guild hears of its battles comes with it, not a second later over whatever is open by then', (game) => {
  const { player } = game;
  // The spy still passes calls on, so the client hears everything as usual while they are counted.
  const heard = vi.spyOn(player, 'send');
  const told = () => heard.mock.calls.filter(([cmd]) => cmd === '31.47').length;
  guildsOf(player).found(player, '灯下客', '');
  SysRef.sendRpcNotice('6.28');
  game.wait(100);
  expect(told()).toBe(1);
  game.wait(3000);
  // Counted again after three seconds, to catch a second copy that comes late.
  expect(told()).toBe(1);
});
