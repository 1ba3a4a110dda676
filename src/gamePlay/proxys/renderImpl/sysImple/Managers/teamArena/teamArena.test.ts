/*
 * Drives the arena's screens by taps, typed names and received messages, and reads what the panels
 * show afterwards. Other players come in through join and ask with the same "31.140" as the
 * client. Waits are in milliseconds of the game's own clock, so hours pass at once. What another
 * player does needs a short wait before it shows on the screen.
 */
import { vi } from 'vitest';
import { ChlgRwdPanel, RDBinder, RDType, SysRef } from '#game';
import { expect, join, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { TeamArenaBattleRwdPanel } from './TeamArenaBattleRwdPanel';
import { TeamArenaHallPanel } from './TeamArenaHallPanel';
import { TeamArenaOrderPanel } from './TeamArenaOrderPanel';
import { TeamArenaRankPanel } from './TeamArenaRankPanel';
import { TeamArenaRecordDetailPanel } from './TeamArenaRecordDetailPanel';
import { TeamArenaRecordPanel } from './TeamArenaRecordPanel';
import { TeamQuery } from './teamRules';

/** A floor of another mode. */
const ELSEWHERE = 67950111;

test('a companion is found, and parted from', (game) => {
  const team = game.open(SysRef.teamArenaManager);
  // Alone the three flags read true, false, true. With a companion the second box appears and the
  // button that finds one goes.
  const seen = () => [team.boxMy, team.boxOther, team.btnMyRace].map(({ visible }) => visible);
  expect(seen()).toEqual([true, false, true]);
  game.tap(team.btnMyRace);
  expect(seen()).toEqual([true, true, false]);
  game.tap(team.boxMy, 'btnOption');
  game.confirm();
  game.tap(team.btnDazen);
  // The first one in the list joins at once, with no answer to wait for.
  game.tap(game.shown(TeamArenaHallPanel.getMe()).listTeam.cells[0], 'btnInvite');
  expect(seen()).toEqual([true, true, false]);
  game.tap(team.boxMy, 'btnOption');
  game.confirm();
  expect(seen()).toEqual([true, false, true]);
});

test('an invitation shows on the main screen, and leads there', (game) => {
  // Fed in as a finished message, so no second player has to take part.
  game.receive('31.156', { inv: 1, invites: [{ onlyId: 7, svrPlantId: 1, szName: '乙守' }] });
  game.tap(game.shown(SysRef.funEntranceManager).btnTipTeamArena);
  game.shown(SysRef.teamArenaManager);
});

test('who looks for a companion in the hall sees at once who asks', (game) => {
  const friend = join(game, '渡口阿苇');
  game.tap(game.open(SysRef.teamArenaManager).btnDazen);
  const hall = game.shown(TeamArenaHallPanel.getMe());
  friend.ask('31.140', { eType: TeamQuery.INVITE, parm1: game.player.id });
  game.wait(100);
  expect([hall.listInvite.array.length, hall.imgTipInvite.visible]).toEqual([1, true]);
});

test('the hall follows new names, and keeps whom the player has looked for', (game) => {
  const other = join(game, '旧名客');
  game.tap(game.open(SysRef.teamArenaManager).btnDazen);
  const { btnAdd, inputName, listTeam } = game.shown(TeamArenaHallPanel.getMe());
  const names = () => listTeam.array.map(({ szName }) => `${szName}`);
  expect(names().some((name) => name.includes('旧名客'))).toBe(true);
  other.player.rename('新名客');
  // Long enough for the open hall to renew its list without a tap.
  game.wait(11_000);
  expect(names().some((name) => name.includes('新名客'))).toBe(true);
  game.type(inputName, '新名客');
  game.tap(btnAdd);
  // The same wait again gives the list time to be renewed. One name must be left, or the renewal
  // would have replaced the search.
  game.wait(11_000);
  expect(names()).toHaveLength(1);
});

test('who was invited while they were away sees the sign as they come back', (game) => {
  const friend = join(game, '渡口阿苇');
  friend.ask('31.140', { eType: TeamQuery.INVITE, parm1: game.player.id });
  const { btnTipTeamArena } = game.shown(SysRef.funEntranceManager);
  // Puts the sign out by hand, so that its return must come from what follows "2.47".
  SysRef.funEntranceManager.openTeamArenaByTip(false);
  expect(btnTipTeamArena.visible).toBe(false);
  game.receive('2.47');
  game.wait(100);
  expect(btnTipTeamArena.visible).toBe(true);
});

test('who has found somebody else meanwhile no longer asks, whether the player is there or away', (game) => {
  const { btnTipTeamArena } = game.shown(SysRef.funEntranceManager);
  const [host, rival] = ['渡口阿苇', '灯下客'].map((name) => join(game, name));
  const seen: boolean[] = [];
  // The same course runs twice, first with the player connected and then with the line lost before
  // the host finds somebody else.
  for (const isAway of [false, true]) {
    host.ask('31.140', { eType: TeamQuery.INVITE, parm1: game.player.id });
    game.wait(100);
    seen.push(btnTipTeamArena.visible);
    if (isAway) {
      game.loseLine();
      game.receive('28.29');
    }
    rival.ask('31.140', { eType: TeamQuery.INVITE, parm1: host.player.id });
    host.ask('31.140', { eType: TeamQuery.ACCEPT, parm1: rival.player.id });
    game.wait(5000);
    seen.push(btnTipTeamArena.visible);
    // Frees the host from the rival, so that the next round can begin with a new invitation.
    host.ask('31.140', { eType: TeamQuery.LEAVE });
  }
  // Each round adds two readings: the sign is on after the invitation and off once the host has
  // teamed up with the rival.
  expect(seen).toEqual([true, false, true, false]);
});

test('whom the player avoids asks in vain', (game) => {
  const avoided = join(game, '渡口阿苇');
  SysRef.friendManager.addRelationReq(1, avoided.player.name, avoided.player.id);
  game.wait(100);
  avoided.ask('31.140', { eType: TeamQuery.INVITE, parm1: game.player.id });
  game.wait(100);
  expect(RDBinder.isOn(RDType.TEAM_ARENA_HALL)).toBe(false);
});

test('a match is ordered, fought by the clock, and kept', (game) => {
  const team = game.open(SysRef.teamArenaManager);
  game.tap(team.btnMatch);
  const order = game.shown(TeamArenaOrderPanel.getMe());
  const first = () => order.listBout.array.map(({ mine }) => mine.power);
  const before = first();
  // A drag of 212 takes the first bout to the third place and swaps the two, so the order sent is
  // 2, 1, 0 and the powers read backwards.
  TeamArenaOrderPanel.getMe().checkDragBox(212, 0);
  expect(game.sent('31.149')).toMatchObject([{ leftInfos: [2, 1, 0] }]);
  game.wait(100);
  expect(first()).toEqual([...before].reverse());
  // Too short a way to reach another place, so the order stays and nothing is sent.
  TeamArenaOrderPanel.getMe().checkDragBox(30, 0);
  expect(game.sent('31.149')).toEqual([]);
  // One second more than ORDER_TIME, so the match starts without a tap on the button.
  game.wait(31_000);
  // Ends at most three bouts, and stops early if the result is already open.
  for (let i = 0; i < 3 && !TeamArenaBattleRwdPanel.getMe().isOpen; i++) SysRef.teamArenaField.checkFinishChlg();
  const result = game.shown(TeamArenaBattleRwdPanel.getMe());
  expect(result.listBout.array.length).toBe(3);
  const { playVal, rank } = SysRef.teamArenaManager.myInfo!;
  // The two moves must end at the points and the rank that the manager holds after the match.
  expect(result.listMove.array.map(({ to }) => to)).toEqual([playVal, rank]);
  expect(result.labLev.text).toBe('初逢');
  game.tap(result.btnClose);
  expect(game.shown(SysRef.teamArenaManager).labFifhtCnt.text).toBe('9/10');
  game.tap(team.btnRecord);
  game.tap(game.shown(TeamArenaRecordPanel.getMe()).listRecs.cells[0], 'detail');
  const { listVideo } = game.shown(TeamArenaRecordDetailPanel.getMe());
  expect(listVideo.array.length).toBe(3);
  const [fight] = listVideo.cells;
  expect(fight.nodes.labRound.text).toBe('');
  // The player has moved to the third place.
  expect(listVideo.cells[2].nodes.labCP1.text).toContain(game.player.name);
  expect(listVideo.cells[2].nodes.labRank1.text).toMatch(/^第\d+名$/);
});

test('a line-up that is changed before the match stands in its order', (game) => {
  game.tap(game.open(SysRef.teamArenaManager).btnMatch);
  const order = game.shown(TeamArenaOrderPanel.getMe());
  game.tap(order.btnFmt);
  const { cardFormatManager: editor } = SysRef;
  const { box1, btnAuto, btnSave } = game.shown(editor);
  game.tap(btnAuto);
  // Takes one hero out of the automatic line-up, so that the saved number differs from what the
  // button alone would give.
  editor.delCard(box1.dataSource!);
  const left = editor.nowHeroNum;
  game.tap(btnSave);
  game.wait(500);
  expect(editor.isOpen).toBe(false);
  expect(order.listBout.array[0].mine.heroes).toHaveLength(left);
});

test('a match waits until the battle on the screen is over, and is seen then', (game) => {
  const { player } = game;
  growHeroes(player, 400);
  game.tap(game.open(SysRef.teamArenaManager).btnMatch);
  game.shown(TeamArenaOrderPanel.getMe());
  // Leaves two of the 30 seconds. The other battle starts in these, and the next 4 seconds run
  // past the limit.
  game.wait(28_000);
  player.play(player.fight(ELSEWHERE), () => ({}));
  game.wait(4000);
  const { combatChlgManager: battles, teamArenaField: field } = SysRef;
  // The fight was asked for by the clock (11 is FIGHT), yet its field stays closed while the other
  // battle goes on.
  expect([game.sent('31.140').at(-1)?.eType, field.isOpen, battles.curField?.combating]).toEqual([11, false, true]);
  battles.checkFinishChlg();
  // What that one has brought is read first.
  game.wait(3000);
  expect([ChlgRwdPanel.getMe().isOpen, field.isOpen]).toEqual([true, false]);
  game.wait(5000);
  expect([field.isOpen, field.combating]).toEqual([true, true]);
  for (let i = 0; i < 3; i++) field.checkFinishChlg();
  game.shown(TeamArenaBattleRwdPanel.getMe());
});

test('the phase follows the hour, and says how long it lasts', (game) => {
  const team = game.open(SysRef.teamArenaManager);
  const now = () => [team.labRType.text, team.btnMatch.visible];
  // The label begins just below ten hours, so a wait of ten hours crosses into the rest.
  expect([now(), team.labTime.text.slice(0, 4)]).toEqual([['对战阶段', true], '9:59']);
  game.wait(10 * 3_600_000);
  expect(now()).toEqual(['休整阶段', false]);
});

test('the ranking has its first three on plinths', (game) => {
  game.tap(game.open(SysRef.teamArenaManager).btnRank);
  const { box0, listRank } = game.shown(TeamArenaRankPanel.getMe());
  // The list goes on with the fourth, because the first three stand in boxes of their own.
  expect([box0.visible, listRank.array[0].idx]).toEqual([true, 4]);
});

test('another player of the ranking is shown as anywhere else', (game) => {
  const other = join(game, '渡口阿苇');
  game.open(SysRef.teamArenaManager);
  SysRef.sendRpcNotice('31.140', { eType: TeamQuery.VIEW, parm1: other.player.id });
  const { labName, labPower, listHero } = game.shown(SysRef.partnerPanel);
  const seen = () => [labName.text, labPower.text, listHero.array.length];
  const first = seen();
  SysRef.partnerPanel.closeMe();
  SysRef.othersManager.reqTargetInfo(other.player.id);
  game.shown(SysRef.partnerPanel);
  // Both ways of asking must fill the same panel with the same name, power and number of heroes.
  expect(first).toEqual(seen());
});

test('the dot goes when teams rest and comes when they fight again, also while nobody looks', (game) => {
  const isLit = () => RDBinder.isOn(RDType.TEAM_ARENA);
  const seen = [isLit()];
  // The fighting phase has just under ten hours left, so the first 11 hours end in the rest and
  // the next 11 in the following day's fights.
  for (const hours of [11, 11]) {
    game.wait(hours * 3_600_000);
    seen.push(isLit());
  }
  expect(seen).toEqual([true, false, true]);
});

test('what a match has brought shows after it', (game) => {
  // Bound before the spy is set, because the mock calls it: looked up later, it would be the mock
  // itself and never return.
  const battle = game.player.battle.bind(game.player);
  vi.spyOn(game.player, 'battle').mockImplementation((terms) => ({ ...battle(terms), win: true }));
  const team = game.open(SysRef.teamArenaManager);
  game.tap(team.btnMatch);
  game.shown(TeamArenaOrderPanel.getMe());
  game.wait(28_000);
  // Collects each different pair of points and fights left, in steps of 16 ms until the arena's
  // screen gives way to the battle. One entry means that the labels never moved before the match
  // was seen, although the manager holds 60 points by then.
  const shown = new Set<string>();
  for (let waited = 0; waited < 5000 && team.visible; waited += 16) {
    shown.add(`${team.boxMy.nodes.labPoint.text} ${team.labFifhtCnt.text}`);
    game.wait(16);
  }
  expect([team.visible, shown.size, SysRef.teamArenaManager.myInfo!.playVal]).toEqual([false, 1, 60]);
});
