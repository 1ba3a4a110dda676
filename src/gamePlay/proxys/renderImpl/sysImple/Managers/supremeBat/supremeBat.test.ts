/*
 * Plays the camp contest through its windows and checks what the player sees, may do and is sent.
 * Time moves only by game.wait and game.sleep, so each check belongs to a minute counted from nine
 * in the evening. Tests that need a running contest, or the hour before it, go there with toBegin;
 * the others stay at the start of the game, before the first contest. Where a window would refuse
 * a step or is not in sight, the message is sent directly.
 */
import { onTestFinished, vi } from 'vitest';
import { SaveDataEnum, SysRef } from '#game';
import { postOf } from '#sample';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { Game } from '#test';
import { expect, test } from '#test';
import { SBGuessRecord } from './SBGuessRecord';
import { SBRaceInfoPanel } from './SBRaceInfoPanel';
import { SupremeBatGroup } from './SupremeBatGroup';
import { SupremeBatRank } from './SupremeBatRank';
import { SupremeMyracePanel } from './SupremeMyracePanel';
import { SupremeTopInfoTip } from './SupremeTopInfoTip';
import { SupremeAsk } from './supremeRules';

/**
 * Ms, the unit of game.wait, while the player's clock counts seconds.
 */
const HOUR = 3_600_000;
const MINUTE = 60_000;
/** Its line-up. */
const TEAM = 30;

/** The server's first day is a Monday: at nine in the evening it begins. */
const toBegin = (game: Game, before = 0): void => {
  // With the clock at noon and before = HOUR, the wait is 1000 * 32400 - 3600000 = 28800000 ms,
  // which ends at 20:00, while sign-up is still open.
  const { player } = game;
  const begin = player.beginOf(player.today) + 21 * 3600;
  game.wait(1000 * (begin - player.now) - before);
};

test('who signs up fights five times, and gets what the place is worth', (game) => {
  toBegin(game, HOUR);
  const window = SysRef.factionSuremeManager;
  game.open(window);
  const entry = game.shown(SysRef.supremeEntry);
  expect([entry.btnEntry.label, entry.btnEntry.disabled]).toEqual(['报名', false]);
  game.tap(entry.btnEntry);
  game.wait(200);
  expect([entry.btnEntry.label, entry.btnEntry.disabled]).toEqual(['已报名', true]);
  // This ends some two seconds after nine, when the trial has just begun; status 3 is
  // OpenStatus.RUNS.
  game.wait(HOUR + 2000);
  const battle = game.shown(SysRef.supremeBattle);
  expect(battle.labTitle.text).toContain('选拔赛');
  expect(window.status?.status).toBe(3);
  expect(battle.myname.text).toContain(game.player.name);
  game.tap(battle.btnLineup);
  expect(game.messages()).toEqual(['选拔赛期间无法调整阵容']);
  // Nor does the server take one.
  const [hero] = game.player.heroes.keys();
  // Goes past the button, which has already refused, to see that the rule also holds behind the
  // window.
  SysRef.sendRpcNotice('7.2', { ftype: TEAM, cardids: [{ cardonlyid: hero, postype: 0, belongtype: TEAM }] });
  game.wait(200);
  expect(game.messages()).toEqual(['正在比赛或竞猜，阵容等打完再动']);
  // The seconds lead to what comes next, also in the trial.
  const shown = () => [battle.lblStageTitle.children.find(({ visible }) => visible)?.name, battle.labCD4Fight.text];
  // Each round reads first and waits afterwards, so the readings are from about 0, 1.5 and 3
  // minutes into the contest.
  const seen = [0, 1, 2].map(() => {
    const [title, seconds] = shown();
    game.wait(1.5 * MINUTE);
    return [title, Number(seconds) < 91];
  });
  // The countdown starts above 90 seconds, so the first reading is false; the flag turns true once
  // less than 91 are left.
  expect(seen).toEqual([
    ['ready', false],
    ['ready', true],
    ['battle', true],
  ]);
  expect(shown()[0]).toBe('result');
  // With the 4.5 minutes above this makes 29 minutes, by which the player's five trial fights are
  // on the list.
  game.wait(24.5 * MINUTE);
  game.tap(battle.btnMyFight);
  expect(game.shown(SupremeMyracePanel.getMe()).listRecord.array).toHaveLength(5);
  SupremeMyracePanel.getMe().closeMe();
  game.tap(battle.btnRank);
  expect(game.shown(SupremeBatRank.getMe()).myRank.visible).toBe(true);
  // At 49 minutes the prize has been sent, and exactly one letter may carry it.
  game.wait(20 * MINUTE);
  const letters = postOf(game.player).of(game.player);
  expect(letters.filter(({ title }) => title === '阵营至尊奖励')).toHaveLength(1);
});

test('who was away from the contest finds the prize all the same', (game) => {
  toBegin(game, HOUR);
  game.open(SysRef.factionSuremeManager);
  game.tap(game.shown(SysRef.supremeEntry).btnEntry);
  game.wait(200);
  // From Monday 20:00 to Thursday 20:00, over the contests of Monday and Wednesday. The player
  // signed up once, so there must be one letter, not two.
  game.sleep(3 * 24 * HOUR);
  game.wait(2000);
  const letters = postOf(game.player).of(game.player);
  expect(letters.filter(({ title }) => title === '阵营至尊奖励')).toHaveLength(1);
});

test('only heroes of the camp fight for it, on both sides', (game) => {
  const { player } = game;
  toBegin(game, HOUR);
  game.open(SysRef.factionSuremeManager);
  const entry = game.shown(SysRef.supremeEntry);
  game.tap(entry.btnEntry);
  game.wait(200);
  const camp = SysRef.supremeBattle.MyCamp;
  // Heroes carry only a cardid; the camp is read from the card table.
  const campOf = (cardid: number) => player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'];
  const campsIn = () => player.teams[TEAM].infos.map(({ cardonlyid }) => campOf(player.heroes.get(cardonlyid)!.cardid));
  // Who has set nobody is given the strongest.
  expect(new Set(campsIn())).toEqual(new Set([camp]));
  // Relies on the player owning at least one hero of another camp.
  const stranger = [...player.heroes.values()].find(({ cardid }) => campOf(cardid) !== camp)!;
  const cardids = [{ cardonlyid: stranger.cardonlyid, postype: 0, belongtype: TEAM }];
  SysRef.sendRpcNotice('7.2', { ftype: TEAM, cardids });
  game.wait(200);
  expect(game.messages()).toContain('阵容中有无法上阵的英雄');
  game.tap(entry.btnLineup);
  const offered = game.shown(SysRef.cardFormatManager).listCard.array.map(({ card }) => card.Camp);
  expect(new Set(offered)).toEqual(new Set([camp]));
  SysRef.cardFormatManager.closeMe();
  // About six minutes into the contest, when both sides have a team to show.
  game.wait(HOUR + 6 * MINUTE);
  const { teamLeft, teamRight } = game.shown(SysRef.supremeBattle);
  // Empty places and entries without a Camp add nothing to the set. A side without any team gives
  // an empty set and fails, so the check can't pass for want of data.
  for (const { dataSource } of [teamLeft, teamRight])
    expect(new Set(dataSource?.card?.flatMap((hero) => (hero && 'Camp' in hero ? hero.Camp : [])))).toEqual(
      new Set([camp]),
    );
});

test('while a contest runs the last supremes keep their places', (game) => {
  toBegin(game);
  const window = SysRef.factionSuremeManager;
  const { tabSupremeB } = game.open(window);
  // Two seconds past nine the new contest runs, yet the tab must still name the supreme of the one
  // before.
  game.wait(2000);
  tabSupremeB.selectedIndex = 2;
  expect(game.shown(SysRef.supremeTopInfo).boxCamp0.dataSource?.info?.szName).toBeTruthy();
});

// No wait for nine here: the game starts between contests, so the battle tab falls back to the
// last final, on which no guess is offered.
test('between contests the last final can be watched', (game) => {
  game.open(SysRef.factionSuremeManager).tabSupremeB.selectedIndex = 1;
  game.wait(200);
  const battle = game.shown(SysRef.supremeBattle);
  expect([battle.labTitle.text, battle.btnLeftGuess.visible]).toEqual([expect.stringContaining('上届至尊赛'), false]);
  game.tap(battle.btnReplay);
  expect(game.shown(SBRaceInfoPanel.getMe()).imgRound.text).toBe('至尊赛');
});

test('of a pairing that is still open nobody is shown as beaten', (game) => {
  toBegin(game);
  // At 31 minutes the trial is over and the bracket has pairings that nobody has won yet.
  game.wait(31 * MINUTE);
  SupremeBatGroup.getMe().open(null);
  game.wait(200);
  const { boxBracket } = game.shown(SupremeBatGroup.getMe());
  // Emitted by hand in place of a tap on bout 0 of the bracket.
  boxBracket.emit('lookAtBout', 0);
  const { boxLeft, boxRight } = game.shown(SBRaceInfoPanel.getMe());
  expect([boxLeft, boxRight].map(({ nodes }) => nodes.state.skin)).toEqual(['', '']);
});

test('from the last eight on everybody guesses, once a fight', (game) => {
  toBegin(game);
  game.open(SysRef.factionSuremeManager);
  // The trial offers no guesses; 31 minutes in, the fights of the last eight have come.
  game.wait(31 * MINUTE);
  const battle = game.shown(SysRef.supremeBattle);
  expect([battle.boxPlayer.visible, battle.btnLeftGuess.visible]).toEqual([true, true]);
  game.tap(battle.btnLeftGuess);
  game.wait(200);
  // The side guessed on stays in sight but disabled, and the other goes away, so a second guess
  // can't be made.
  expect([battle.btnLeftGuess.disabled, battle.btnRightGuess.visible]).toEqual([true, false]);
  game.tap(battle.btnGoGuess);
  expect(game.shown(SBGuessRecord.getMe()).listRcd.array).toHaveLength(1);
  SBGuessRecord.getMe().closeMe();
  // The seals are not covered, and the next two can be guessed on.
  const buttons = () => [battle.btnLeftGuess.visible, battle.btnRightGuess.visible];
  // The next readings come some 35.7 and 36.7 minutes into the contest: first a decided fight with
  // both buttons hidden, then the next pairing with both back.
  game.wait(4.7 * MINUTE);
  const decided = [battle.teamLeft.nodes.state.skin !== '', ...buttons()];
  game.wait(1 * MINUTE);
  expect([decided, buttons()]).toEqual([
    [true, false, false],
    [true, true],
  ]);
});

test('the supremes of a season are told of once', (game) => {
  const window = SysRef.factionSuremeManager;
  const { tabSupremeB } = game.open(window);
  tabSupremeB.selectedIndex = 2;
  const { boxCamp0 } = game.shown(SysRef.supremeTopInfo);
  // The first visit to the tab in a season opens the tip by itself.
  game.shown(SupremeTopInfoTip.getMe());
  expect(boxCamp0.dataSource?.info?.szName).toBeTruthy();
  SupremeTopInfoTip.getMe().closeMe();
  // The arena keeps the day on which it has called in the same place.
  const type = SaveDataEnum.LUX_FIRST_TIP;
  // Writes as the arena does, keeping what the entry held and adding showed. The season must still
  // count as told of after this.
  LoginInfo.changeData([{ type, data: { ...(LoginInfo.getData(type) as object), showed: true } }]);
  // Away and back, so that the tab is selected anew and gets its chance to open the tip.
  tabSupremeB.selectedIndex = 0;
  tabSupremeB.selectedIndex = 2;
  game.wait(300);
  expect(SupremeTopInfoTip.getMe().isOpen).toBe(false);
});

test('the next day to sign up is today, until the player has done so', (game) => {
  game.open(SysRef.factionSuremeManager).tabSupremeB.selectedIndex = 2;
  const { labDate } = game.shown(SysRef.supremeTopInfo);
  const dates = [labDate.text];
  // Sent directly, since the button for it is on another tab.
  SysRef.sendRpcNotice('32.24', { operate: SupremeAsk.Application });
  game.wait(500);
  dates.push(labDate.text);
  // The game starts on Monday, 1 January. Contests are on days 1, 3 and 5 of the week, so after
  // signing up for Monday the next date is Wednesday, the 3rd.
  expect(dates).toEqual(['1月1日', '1月3日']);
});

test('whose heroes of another camp grow stronger overnight still finds the contest that was fought', (game) => {
  const { player } = game;
  toBegin(game, HOUR);
  game.open(SysRef.factionSuremeManager);
  game.tap(game.shown(SysRef.supremeEntry).btnEntry);
  game.wait(200);
  const { supremeBattle, supremeEntry } = SysRef;
  const camp = supremeBattle.MyCamp;
  // From 20:00 to 22:00, so the contest is over before the powers change.
  game.wait(2 * HOUR);
  const campOf = (id: number) => player.row('mydb_cardobj_tbl', player.heroes.get(id)!.cardid)?.['阵营|d'];
  // Heroes of the camp that fought drop to 1 and those of others count 1000, so the choice of the
  // strongest camp must fall on another one.
  const grown = vi.spyOn(player, 'powerOf').mockImplementation((id) => (campOf(id) === camp ? 1 : 1000));
  onTestFinished(() => grown.mockRestore());
  // Past midnight: the battle tab must keep the camp that fought, while the entry tab already has
  // the new one.
  game.wait(4 * HOUR);
  game.open(SysRef.factionSuremeManager).tabSupremeB.selectedIndex = 1;
  const battle = game.shown(supremeBattle);
  expect([supremeBattle.MyCamp, supremeEntry.camp === camp]).toEqual([camp, false]);
  game.tap(battle.btnMyFight);
  // Five fights of the trial at least; a place in the bracket adds more.
  expect(game.shown(SupremeMyracePanel.getMe()).listRecord.array.length).toBeGreaterThan(4);
  SupremeMyracePanel.getMe().closeMe();
  // Whoever is chosen for the next one may stand in its line-up.
  game.tap(battle.btnLineup);
  const offered = game.shown(SysRef.cardFormatManager).listCard.array.map(({ card }) => card.Camp);
  expect(new Set(offered)).toEqual(new Set([supremeEntry.camp]));
  SysRef.cardFormatManager.closeMe();
  // Now it is Wednesday, the day of the next contest, and both tabs agree on the new camp.
  game.wait(24 * HOUR);
  expect(supremeBattle.MyCamp).toBe(supremeEntry.camp);
});
