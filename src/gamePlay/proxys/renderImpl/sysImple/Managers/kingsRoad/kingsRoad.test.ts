/*
 * Plays the ladder through its real screens against the sample server: matches and purchases, the
 * change of season, refusals, sharing and the closing at a new day. Most steps tap what a player
 * would tap and then compare labels or sumInfo. Time is moved by hand with wait and sleep, so the
 * order of waits and taps matters. Where the server should stay silent or say something special, a
 * test replaces the sample player's own methods.
 */
import { vi } from 'vitest';
import { GameAction, RewardType, SysRef, TplTable, UIStage } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { KingsRoadTipBuyManager } from './KingsRoadTipBuyManager';
import { KRChlgRcdDetailPanel } from './KRChlgRcdDetailPanel';
import { KRChlgRcdPanel } from './KRChlgRcdPanel';
import { KRChlgRetPanel } from './KRChlgRetPanel';
import { KRFindFoePanel } from './KRFindFoePanel';
import { KRLevTpl } from './KRLevTpl';
import { KRSeasonRstPanel } from './KRSeasonRstPanel';
import { emUItype } from './krRules';

const DAY = 24 * 3_600_000;
const ladder = () => SysRef.krManager;

/**
 * One whole match, from the search to the closed result. It starts from an open ladder and leads
 * back to it, so it can be called in a row.
 */
const fight = (game: Game): void => {
  game.tap(game.shown(ladder()).btnFindTarget);
  game.tap(game.shown(KRFindFoePanel.getMe()).btnFight);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  game.tap(game.shown(KRChlgRetPanel.getMe()).btnClose);
};

test('each match of the day moves points; more can be bought', (game) => {
  const screen = game.open(ladder());
  // Five free matches a day, counted down one by one until none is left.
  for (const left of ['4/5', '3/5', '2/5', '1/5', '0/5']) {
    fight(game);
    expect(screen.labChlgT.text).toBe(left);
  }
  const jade = game.player.count(701002);
  game.tap(screen.btnFindTarget);
  // With nothing left this tap brings up the purchase in place of a fight.
  game.tap(game.shown(KRFindFoePanel.getMe()).btnFight);
  game.tap(game.shown(KingsRoadTipBuyManager.getMe()).btnSure);
  // 5 free and 1 bought less 5 played give 1 of 6, and the first extra match costs 20.
  expect([screen.labChlgT.text, jade - game.player.count(701002)]).toEqual(['1/6', 20]);
  // Who was found still waits.
  expect(game.shown(KRFindFoePanel.getMe()).btnFight.disabled).toBe(false);
  KRFindFoePanel.getMe().closeMe();
  game.tap(screen.btnChlgRcd);
  const { listRcd } = game.shown(KRChlgRcdPanel.getMe());
  expect(listRcd.array).toHaveLength(5);
  game.tap(listRcd.cells[0], 'btnDetail');
  const { labLeftName, labScore, listChlgRcd } = game.shown(KRChlgRcdDetailPanel.getMe());
  // A match here is a single fight, so the score is 1:0 or 0:1 and the detail lists one entry.
  const score = listRcd.array[0].left?.win ? '1:0' : '0:1';
  expect([labLeftName.text, labScore.text, listChlgRcd.array.length]).toEqual([
    listRcd.array[0].left?.szName,
    score,
    1,
  ]);
});

test('a fight can be watched after many others', (game) => {
  const screen = game.open(ladder());
  fight(game);
  // These fights are not of the ladder. They must neither push its record out nor appear in its
  // list.
  for (let i = 0; i < 20; i++) game.player.fight(65204001);
  game.tap(screen.btnChlgRcd);
  expect(game.shown(KRChlgRcdPanel.getMe()).listRcd.array).toHaveLength(1);
});

test('each fight leads on in the pass of the season', (game) => {
  game.open(ladder());
  fight(game);
  expect(RewardType.getScore(RewardType.GOD_REWARD)).toBeGreaterThan(0);
});

test('a season ends with its reward, and the next one begins lower', (game) => {
  game.open(ladder());
  fight(game);
  const { seasonIndex } = ladder().sumInfo!;
  // Long enough to pass the end of the season. Opening the ladder again fetches the new state.
  game.sleep(14 * DAY);
  game.open(ladder());
  expect([ladder().curSeason, ladder().sumInfo!.bHadplay]).toEqual([seasonIndex + 1, false]);
  // What was done in the last one can still be read.
  game.tap(game.shown(ladder()).btnSeasonRst);
  const record = game.shown(KRSeasonRstPanel.getMe());
  // The second half of labWinT is the number of fights: 0 in the new season, 1 in the old one.
  const shown = () => [record.labSeason.text, record.labWinT.text.split('/')[1], record.btnNextSeason.visible];
  expect(shown()).toEqual(['第2赛季', '0', false]);
  game.tap(record.btnPreSeason);
  expect([...shown(), record.btnPreSeason.visible]).toEqual(['第1赛季', '1', true, false]);
  expect([Number(record.labRank.text) > 0, record.boxBestFoe.visible]).toEqual([true, true]);
});

test('nobody waits for a search that was refused', (game) => {
  game.open(ladder());
  // From here on requests get no answer, so the panel keeps waiting until the refusal is handed in
  // below.
  Object.assign(game.player, { answer: () => true });
  const { labWait } = game.open(KRFindFoePanel.getMe());
  expect(labWait.text).toBe('正在山道上寻人……');
  // Names the ladder's main message, 31 and 72, with a code that is not a success.
  game.receive('2.6', { maincmd: 31, subcmd: 72, code: 5 });
  expect(labWait.text).toBe('山道上没有人，再寻一次');
});

test('the last hours of a season are for rest, and nobody is looked for', (game) => {
  game.open(ladder());
  const { seasonEndTime } = ladder().sumInfo!;
  // Sleeps until an hour before the end, opens the ladder there, and then waits until the last
  // minute, when matches are still on offer.
  game.sleep(1000 * (seasonEndTime - 3600 - game.player.now));
  const { btnFindTarget } = game.open(ladder());
  game.wait(1000 * (seasonEndTime - 60 - game.player.now));
  expect([btnFindTarget.disabled, btnFindTarget.label]).toEqual([false, '寻对手']);
  game.tap(btnFindTarget);
  const search = game.shown(KRFindFoePanel.getMe());
  // 70 seconds from a minute before the end lead 10 seconds past it, with the search panel still
  // open.
  game.wait(70_000);
  game.tap(search.btnFindTarget);
  expect(KRFindFoePanel.getMe().isOpen).toBe(false);
  expect([btnFindTarget.disabled, btnFindTarget.label]).toEqual([true, '季末歇台']);
});

test('a result tells how points, rank and tier have moved, and leads back or to the city', (game) => {
  // First the button that leads back to the ladder, then the one that leaves it, each after a
  // match of its own.
  for (const leaves of [false, true]) {
    game.tap(game.open(ladder()).btnFindTarget);
    game.tap(game.shown(KRFindFoePanel.getMe()).btnFight);
    game.wait(3000);
    SysRef.combatChlgManager.checkFinishChlg();
    game.wait(100);
    const result = game.shown(KRChlgRetPanel.getMe());
    // Compared with sumInfo, so the result has to show the state after the fight and not the one
    // before.
    expect(result.listMove.array.map(({ label, to }) => [label, to])).toEqual([
      ['积分', ladder().sumInfo!.dwVal],
      ['名次', ladder().rank],
    ]);
    expect(result.labLev.text).toBe(ladder().levTpl!.name);
    game.tap(leaves ? result.btnConfirm : result.btnClose);
    expect(ladder().isOpen).toBe(!leaves);
  }
});

test('the emblem of the last season goes before the present one comes, once', (game) => {
  const info = { seasonIndex: 2, dwIndex: 2, dwVal: 60, nOldMaxId: 5 };
  const answer = game.player.send.bind(game.player);
  // Only the main message is altered, all others pass as they are. Old tier 5 and present tier 2
  // differ, so the label tells which one is showing.
  game.player.send = (cmd, body) => answer(cmd, (cmd === '31.72' ? { ...body, ...info } : body) as never);
  ladder().sendOper(emUItype.UI_MAIN);
  game.wait(100);
  const { boxLevEff, labPlace } = game.open(ladder());
  const tiers = TplTable.getTbl(KRLevTpl);
  const shown = [labPlace.text];
  // Covers the fade of 1000 ms and the growth of 300 ms after it.
  game.wait(2000);
  shown.push(labPlace.text);
  expect([shown, boxLevEff.scaleX, boxLevEff.alpha]).toEqual([[5, 2].map((id) => tiers.getTplInfo(id)?.name), 1, 1]);
  ladder().closeMe();
  game.open(ladder());
  // On a second opening the present tier stands there at once.
  expect(labPlace.text).toBe(shown[1]);
});

test('a season that is told of in the chat can be looked at', (game) => {
  game.tap(game.open(ladder()).btnSeasonRst);
  const said = vi.spyOn(SysRef.chatManager, 'sendMsg');
  game.tap(game.shown(KRSeasonRstPanel.getMe()).btnShare);
  game.tap(game.shown(KRSeasonRstPanel.getMe()).btnShare1);
  const [[line]] = said.mock.calls;
  expect(line).toMatchObject({ btChatType: 7, szName: game.player.name });
  // Takes the id out of the link in the chat line and feeds it to the action, as a tap on the line
  // would.
  const [, value] = line.szChatMsg.match(/102\?(\d+)/)!;
  GameAction.doAction(GameAction.eActionID.sharedSeason, { value });
  const { btnShare, labWinT } = game.shown(KRSeasonRstPanel.getMe());
  // A season reached by the link offers no sharing, and without a match its wins read 0/0.
  expect([btnShare.visible, labWinT.text]).toEqual([false, '0/0']);
});

test('a report whose battle is not kept any more says so', (game) => {
  // No fight has been fought yet, so the id 7 finds nothing.
  ladder().sendOper(emUItype.UI_BATTLE_BRIEFING, 7);
  game.wait(100);
  expect(game.messages()).toEqual(['战报已过期']);
});

test('a rival who has gone is not offered any longer', (game) => {
  game.tap(game.open(ladder()).btnFindTarget);
  const { btnFight, btnFindTarget } = game.shown(KRFindFoePanel.getMe());
  expect(btnFight.disabled).toBe(false);
  // The fight is over, but nobody has heard of it.
  const send = game.player.send.bind(game.player);
  // Holds back the result alone. The server then has no rival left, while the panel still offers
  // him.
  game.player.send = (cmd, body) => (cmd === '31.74' ? undefined : send(cmd, body)) as never;
  ladder().sendOper(emUItype.UI_BATTLE);
  game.wait(100);
  game.tap(btnFight);
  // The refusal must lock the button, and a new search has to free it again.
  expect([game.messages(), btnFight.disabled]).toEqual([['没有找到对手'], true]);
  game.tap(btnFindTarget);
  expect(btnFight.disabled).toBe(false);
});

test('a new day closes the ladder with what was opened from it, but no line-up that is being changed', (game) => {
  for (const [name, stays] of [
    ['btnSeasonTop', false],
    ['btnFmt', true],
  ] as const) {
    // Both panels are opened from the ladder, and a day later only the line-up may still float.
    game.tap(game.open(ladder())[name]);
    game.wait(DAY);
    expect([ladder().isOpen, UIStage.getMe().hasFloatUI()]).toEqual([false, stays]);
  }
});
