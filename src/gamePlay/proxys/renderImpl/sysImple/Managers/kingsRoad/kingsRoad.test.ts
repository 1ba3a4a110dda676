import { ContestResult, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { KingsRoadTipBuyManager } from './KingsRoadTipBuyManager';
import { KRChlgRcdPanel } from './KRChlgRcdPanel';
import { KRFindFoePanel } from './KRFindFoePanel';

const DAY = 24 * 3_600_000;
const ladder = () => SysRef.krManager;

const fight = (game: Game): void => {
  game.tap(game.shown(ladder()).btnFindTarget);
  game.tap(game.shown(KRFindFoePanel.getMe()).btnFight);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  game.tap(game.shown(ContestResult.getMe()).btnClose);
};

test('each match of the day moves points; more can be bought', (game) => {
  const screen = game.open(ladder());
  for (const left of ['4/5', '3/5', '2/5', '1/5', '0/5']) {
    fight(game);
    expect(screen.labChlgT.text).toBe(left);
  }
  game.tap(screen.btnFindTarget);
  game.tap(game.shown(KRFindFoePanel.getMe()).btnFight);
  expect(game.messages()).toEqual(['今日匹配次数已用完']);
  KRFindFoePanel.getMe().closeMe();
  const jade = game.player.count(701002);
  game.tap(screen.btnBuyChlgT);
  game.tap(game.shown(KingsRoadTipBuyManager.getMe()).btnSure);
  expect([screen.labChlgT.text, jade - game.player.count(701002)]).toEqual(['1/6', 20]);
  game.tap(screen.btnChlgRcd);
  expect(game.shown(KRChlgRcdPanel.getMe()).listRcd.array).toHaveLength(5);
});

test('a season ends with its reward, and the next one begins lower', (game) => {
  game.open(ladder());
  fight(game);
  const { seasonIndex } = ladder().sumInfo!;
  for (let day = 0; day < 14; day++) game.wait(DAY);
  game.open(ladder());
  expect([ladder().curSeason, ladder().sumInfo!.bHadplay]).toEqual([seasonIndex + 1, false]);
});
