/*
 * Plays whole contests against the sample server and checks both its answers and the panels. A
 * helper gives the player a line-up in the tower, another lets time pass until a contest has just
 * begun, and from there each test waits its way into the period it needs. A round has 5400 seconds
 * to prepare, 4500 to guess and 3600 to fight, so the lengths of the waits matter: game.wait takes
 * ms, while seasons and contests count in seconds.
 */
import { onTestFinished, vi } from 'vitest';
import type { Answer, Receives } from '#game';
import { CsChapionOpen, CsChapionRecord, SysRef, UIStage } from '#game';
import { CONTESTS, postOf, towerOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { TrugaQuiz } from './TrugaQuiz';
import { TrugaRacePanel } from './TrugaRacePanel';
import { TrugaRank } from './TrugaRank';
import { TrugaTop64 } from './TrugaTop64';
import { TrugaAsk } from './trugaRules';

/** Seconds, and ms. */
const HOUR = 3600;
const DAY = 24 * 3_600_000;

/** Six heroes of the tower, and a line-up of them there. */
const climb = (game: Game): void => {
  // A fixed value makes the shop's draw repeatable; it is restored before anything else draws.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.4);
  const shop = game.open(SysRef.overlordHeroShop);
  game.tap(shop.btnRefresh);
  game.wait(200);
  random.mockRestore();
  for (let i = 0; i < 6; i++) game.tap(shop.listShop.getCell(i)!, 'btnBuy');
  game.tap(shop.btnClose);
  SysRef.overlordPagodaFmt.openOverLordFmt();
  const editor = game.shown(SysRef.overlordPagodaFmt);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.wait(300);
};
/** Until the next contest of the season; a new one begins when this has no more. */
const toContest = (game: Game, prepare: (game: Game) => void): void => {
  const { player } = game;
  const next = (): number | undefined => {
    const { begin } = towerOf(player).season();
    // A contest less than an hour away is passed over, which leaves time for the preparations.
    return CONTESTS.map((after) => begin + after - player.now).find((left) => left > HOUR);
  };
  // The season is read anew each day, since the next one may have begun meanwhile.
  while (next() === undefined) game.wait(DAY);
  prepare(game);
  // Asked again because preparing has taken time itself; the two seconds more lead just past the
  // beginning.
  game.wait(next()! * 1000 + 2000);
};

test('who climbs the tower is in its contest, and sets another line-up while all prepare', (game) => {
  toContest(game, climb);
  const { player } = game;
  const send = vi.spyOn(player, 'send');
  // Restores the method even when an expectation fails.
  onTestFinished(() => send.mockRestore());
  const ask = <K extends keyof Receives>(reply: K, nType: number, nParm1 = 0, nParm2 = 0): Answer<K> => {
    SysRef.sendRpcNotice('31.188', { nType, nParm1, nParm2 });
    game.wait(100);
    // The last reply of this kind, as the server may have sent the same notice unasked before.
    return send.mock.calls.findLast(([cmd]) => cmd === reply)?.[1] as Answer<K>;
  };
  // The first round of the selection, while all prepare.
  expect(ask('31.185', TrugaAsk.MAIN)).toMatchObject({ actstage: 1, roundstage: 1, roundval: 1, canbattle: true });
  const { leftPlayer, rightPlayer } = ask('31.190', TrugaAsk.OWN).briefinginfo!;
  // The player meets a robot, on either side; sorting makes the order certain.
  expect([leftPlayer?.robot, rightPlayer?.robot].sort()).toEqual([false, true]);
  for (const side of [leftPlayer, rightPlayer]) expect(side?.playerinfo?.fightobjs).toHaveLength(6);

  const { trugaFmtPanel } = SysRef;
  trugaFmtPanel.openOverLordFmt();
  const editor = game.shown(trugaFmtPanel);
  // Takes away earlier messages, so that only those of the save are compared below.
  game.messages();
  game.tap(editor.btnSave);
  expect(game.messages()).toEqual(['阵容没有变化']);
  const [first, second] = trugaFmtPanel.getTeams();
  trugaFmtPanel.swapCard(0, 1);
  game.tap(editor.btnSave);
  game.shown(SysRef.championSkill);
  // The swap holds after saving, which also leads on to the skills.
  expect(
    trugaFmtPanel
      .getTeams()
      .slice(0, 2)
      .map((card) => card?.OnlyID),
  ).toEqual([second!.OnlyID, first!.OnlyID]);
  SysRef.championSkill.closeMe();

  // A round later it has fought, and the next one has a pair to guess on.
  game.wait(1.6 * HOUR * 1000);
  // 1.6 hours are 5760 seconds: preparing ended at 5400, and guessing goes on until 9900.
  const { briefinginfo, myside } = ask('31.191', TrugaAsk.GUESS);
  // Side 2 means that no side has been chosen yet.
  expect([myside, briefinginfo?.roundstage]).toEqual([2, 2]);
  // The second guess comes too late: the first one, for side 1, must stay.
  for (const side of [1, 0]) {
    SysRef.sendRpcNotice('31.193', { side, battleTmpId: Number(briefinginfo?.battleTmpId) });
    game.wait(100);
  }
  expect(ask('31.191', TrugaAsk.GUESS).myside).toBe(1);
  trugaFmtPanel.openOverLordFmt();
  const { btnSave } = game.shown(trugaFmtPanel);
  // Swaps back while line-ups are closed; the server refuses it, so the saved order has to return.
  trugaFmtPanel.swapCard(0, 1);
  game.tap(btnSave);
  game.wait(300);
  expect(trugaFmtPanel.getTeams()[0]?.OnlyID).toBe(second!.OnlyID);
  trugaFmtPanel.closeMe();
  game.wait(2 * HOUR * 1000);
  // 3.6 hours are 12960 seconds, so the first fight is over and the second round hasn't begun: one
  // report.
  expect(ask('31.186', TrugaAsk.REPORTS).infos).toHaveLength(1);

  // Twelve rounds, and everybody knows their place.
  game.wait(42 * HOUR * 1000);
  // After 45.6 hours the 45 hours of the twelve rounds are over.
  expect(ask('31.185', TrugaAsk.MAIN)).toMatchObject({ actstage: 4 });
  // Eight players need 4 + 2 + 1 = 7 pairings, both among the last eight and in each group of the
  // last 64.
  expect(ask('31.187', TrugaAsk.GROUP, 1, 3).infos).toHaveLength(7);
  expect(ask('31.187', TrugaAsk.GROUP, 8, 2).infos).toHaveLength(7);
  const letters = postOf(player).of(player);
  expect(letters.map(({ title }) => title)).toContain('冠军赛奖励');
});

test('the skills that were chosen for the contest stay after a new login', async (game) => {
  toContest(game, climb);
  const SKILL = 300101;
  SysRef.championSkill.openMe();
  SysRef.championSkill.setSkillId(0, 0, SKILL);
  SysRef.championSkill.saveSkill();
  game.wait(200);
  // A new login has to get the skills from the server, as nothing of the old client is left to
  // show them.
  await game.changeDevice();
  // Whoever leaves the panel saves what it shows.
  const saved = () => {
    game.tap(game.open(SysRef.championSkill).btnFanhui);
    // The first skill of the first hero, from the request that leaving has sent.
    return game.sent('31.202')[0].skills?.[0].skillid?.[0];
  };
  expect(saved()).toBe(SKILL);
  // Another server may tell them before the heroes who have them.
  const infos = SysRef.trugaFmtPanel
    .getTeams()
    .map((hero) => ({ card: { baseid: hero!.CardID, onlyid: hero!.OnlyID } }));
  // With no heroes known the skills have no owner yet; they must be kept until the heroes arrive,
  // or the save would send none.
  game.receive('31.201', { infos: [] });
  game.receive('31.202', { skills: [{ skillid: [SKILL] }] });
  game.receive('31.201', { infos });
  expect(saved()).toBe(SKILL);
});

test('its page leads to the pairing, guesses, the bracket and a ranking', (game) => {
  toContest(game, climb);
  const { trugaChapion } = SysRef;
  // The page is reached through the notice that the contest has begun.
  game.tap(game.announced(CsChapionOpen.getMe()).btnGo);
  const page = game.shown(trugaChapion);
  game.wait(300);
  expect([page.labRound.text, page.labGrade.text, page.btnShop.visible]).toEqual(['选拔赛', '第1轮', false]);
  game.tap(page.btnMyRace);
  game.shown(TrugaRacePanel.getMe());
  TrugaRacePanel.getMe().closeMe();
  game.tap(page.btnFormat);
  game.shown(SysRef.trugaFmtPanel);
  SysRef.trugaFmtPanel.closeMe();
  game.messages();
  game.tap(page.btnQuiz);
  game.wait(200);
  // In the first round there is no earlier pairing to show, so the quiz doesn't open while all
  // prepare.
  expect(game.messages()).toEqual(['第一场还在准备，稍后再来竞猜']);

  game.wait(1.6 * HOUR * 1000);
  game.messages();
  game.tap(page.btnFormat);
  // The same button that opened the line-up before now only gives a message, as guessing has
  // begun.
  expect(game.messages()).toEqual(['当前阶段无法调整阵容']);
  game.tap(page.btnQuiz);
  const quiz = game.shown(TrugaQuiz.getMe());
  expect([quiz.btnQuizLeft.label, quiz.btnQuizRight.disabled]).toEqual(['竞猜', false]);
  game.tap(quiz.btnQuizRight);
  game.wait(200);
  // One guess locks both buttons, and only the chosen side says so.
  expect([quiz.btnQuizLeft, quiz.btnQuizRight].map(({ disabled, label }) => [label, disabled])).toEqual([
    ...[
      ['竞猜', true],
      ['已竞猜', true],
    ],
  ]);
  game.tap(quiz.btnRecord);
  expect(game.shown(CsChapionRecord.getMe()).listRecord.array).toHaveLength(1);
  CsChapionRecord.getMe().closeMe();
  TrugaQuiz.getMe().closeMe();

  // The last eight are known, and the player among all others.
  game.wait(34 * HOUR * 1000);
  // Notices of others have come meanwhile.
  UIStage.getMe().closeALLFloatUI(undefined, true);
  // 35.6 hours are 128160 seconds: nine rounds of 13500 and 6660 more, so the tenth round, the
  // first of the last eight, is open for guesses.
  game.open(trugaChapion);
  game.tap(page.btnRank);
  const ranking = game.shown(TrugaRank.getMe());
  expect(ranking.titleScore.text).toBe('积分');
  expect([ranking.listRank.array.length > 100, ranking.listRwdRank.visible]).toEqual([true, true]);
  // Those who climb the tower come from four servers.
  expect(ranking.listRank.array.filter(({ name }) => !/^s[1-4]\./.test(name))).toEqual([]);
  TrugaRank.getMe().closeMe();
  game.tap(page.btnTop);
  const bracket = game.shown(TrugaTop64.getMe());
  game.wait(200);
  // The last eight are a single bracket, so their tab comes without groups.
  expect([bracket.tabStage.selectedIndex, bracket.tabGroup.visible]).toEqual([1, false]);
  // Its last eight meet for the first time.
  game.tap(bracket.boxBracket.nodes.bout.nodes.btnBout);
  expect(game.messages()).toContain('胜负未分，请稍后再来');
  // Back to the last 64, where pairings have been fought and can be looked at.
  bracket.tabStage.selectedIndex = 0;
  game.wait(200);
  game.tap(bracket.boxBracket.nodes.tree.nodes.looks.nodes.look6);
  game.shown(TrugaRacePanel.getMe());
});

test('between two contests the page counts down to the next one, and the quiz to its next round', (game) => {
  const page = game.open(SysRef.trugaChapion);
  game.wait(500);
  expect(page.labOpen.text).toMatch(/^距开赛 \d/);
  // A server that names no time isn't asked again and again.
  game.sent('31.188');
  game.receive('31.185', { timeval: 0 });
  game.wait(500);
  expect(game.sent('31.188')).toEqual([]);
  // Without a climb the player only watches; the quiz works for them, too.
  toContest(game, () => {});
  UIStage.getMe().closeALLFloatUI(undefined, true);
  // The second round is prepared.
  game.wait(4 * HOUR * 1000);
  game.tap(game.open(SysRef.trugaChapion).btnQuiz);
  const { imgGrade, labRoundPeriod } = game.shown(TrugaQuiz.getMe());
  game.wait(500);
  // Four hours are 14400 seconds, 900 into the second round. Until guessing opens, the quiz keeps
  // the first round's pairing and counts down.
  expect([imgGrade.text, labRoundPeriod.text]).toEqual(['第1轮', '距竞猜']);
});

test('after the contest guesses can be looked up, and the ranking shows what the next one gives', (game) => {
  const { player } = game;
  toContest(game, () => {});
  // Goes on while the season's first contest began more than an hour ago, so the test starts in a
  // first contest, with the second still to come.
  while (towerOf(player).season().begin + CONTESTS[0] + HOUR < player.now) toContest(game, () => {});
  const page = game.open(SysRef.trugaChapion);
  game.wait(1.6 * HOUR * 1000);
  game.tap(page.btnQuiz);
  game.tap(game.shown(TrugaQuiz.getMe()).btnQuizLeft);
  TrugaQuiz.getMe().closeMe();
  // Opens the ranking afresh and returns its rewards as text, which later changes to the entries
  // can't alter.
  const rewardNow = (): unknown => {
    UIStage.getMe().closeALLFloatUI(undefined, true);
    game.open(SysRef.trugaChapion);
    game.tap(page.btnRank);
    const { labGets, listRwdRank } = game.shown(TrugaRank.getMe());
    const shown = [labGets.text, listRwdRank.array.map((entry) => JSON.stringify(entry))];
    TrugaRank.getMe().closeMe();
    return shown;
  };
  // 45 hours after its beginning it is over; the season still has more than a week.
  game.wait(43.6 * HOUR * 1000);
  const atOnce = rewardNow();
  game.tap(page.btnQuiz);
  // With no round left to guess on, the button leads to the record, which holds the one guess made
  // above.
  expect(game.shown(CsChapionRecord.getMe()).listRecord.array).toHaveLength(1);
  CsChapionRecord.getMe().closeMe();
  game.wait(DAY);
  // The rewards must be those of the next contest at once, not only a day later.
  expect(atOnce).toEqual(rewardNow());
});

test('nobody reads who has won while a fight is on; then the open panel tells it', (game) => {
  toContest(game, climb);
  game.tap(game.announced(CsChapionOpen.getMe()).btnGo);
  const page = game.shown(SysRef.trugaChapion);
  // Preparing and guessing are over.
  game.wait(9900 * 1000);
  // Ten seconds into the fight, which plays for 90.
  game.wait(10_000);
  game.tap(page.btnQuiz);
  const { boxLeft, btnLook } = game.shown(TrugaQuiz.getMe());
  game.messages();
  game.tap(btnLook);
  // A win of 2 stands for undecided, so the replay is refused as well.
  expect([boxLeft.dataSource?.win, game.messages()]).toEqual([2, ['胜负未分，请稍后再来']]);
  game.wait(90_000);
  // The panel has stayed open all the time, so it must have been told the result by itself.
  expect([0, 1]).toContain(boxLeft.dataSource?.win);
});

test('the heroes fight both contests of their season and no other, also while the player is away', (game) => {
  const { player } = game;
  const { begin } = towerOf(player).season();
  // Sleeps until an hour into the next season, so that the climb belongs to a season whose
  // contests are both still ahead.
  game.sleep(1000 * (begin + 14 * 24 * HOUR + HOUR - player.now));
  game.wait(1000);
  climb(game);
  // A contest of the next season is over, too.
  game.sleep(22 * DAY);
  game.wait(1000);
  const letters = postOf(player).of(player);
  // The 22 days cover the rest of this season and more than a week of the next, for which the
  // player has no run: two letters, not three.
  expect(letters.filter(({ title }) => title === '冠军赛奖励')).toHaveLength(2);
});

test('without a line-up of its own the contest shows that of the tower as it is now', (game) => {
  const { overlordPagodaFmt: tower, trugaFmtPanel: contest } = SysRef;
  climb(game);
  game.wait(1000);
  const ids = (panel: typeof tower | typeof contest) => panel.getTeams().map((card) => card?.OnlyID);
  // Six are expected first, as two empty lists would be equal as well.
  expect(ids(tower)).toHaveLength(6);
  expect(ids(contest)).toEqual(ids(tower));
});
