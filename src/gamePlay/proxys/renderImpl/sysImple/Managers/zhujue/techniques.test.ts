/*
 * Plays the techniques through their panels against the sample server and compares both sides.
 * Most cases begin with forgetAll, because a player starts with techniques already raised and the
 * expected numbers need an empty tree. The waits let the server's answer arrive before anything is
 * checked.
 */
import { CardTool, ItemGetPanel, JADE, ReturnsPanel, ROLE_EXPERIENCE, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { GongFaExchange } from './GongFaExchange';
import { GongFaUpLv } from './GongFaUpLv';

const POINTS = 701175;
const COPIES = 664020;
/** Of all heroes. */
const SIT = 102;
/** Of mages alone. */
const COPY = 203;
/** Makes hunts richer. */
const LISTEN = 101;
/**
 * Still locked right after a reset, which the last test relies on.
 */
const LAST = 801;
/**
 * Raises by one level through the panel, as a player would.
 */
const raise = (game: Game, id: number) => {
  GongFaUpLv.getMe().showMe(id);
  game.tap(game.shown(GongFaUpLv.getMe()).btnRaise);
  game.wait(100);
};
/**
 * The gain comes first, so that the jade covers the price of the reset. Afterwards 100 points more
 * than before are at hand, besides the invested ones.
 */
const forgetAll = (game: Game) => {
  game.player.gain(`${POINTS}_100|${JADE}_1000`);
  const page = game.open(SysRef.zhuJueGongFa);
  game.tap(page.btnRe);
  game.tap(game.shown(ReturnsPanel.getMe()).btnOper);
  game.wait(100);
  return page;
};

test('a reset gives back all that was invested, and the first points open the way to further tiers', (game) => {
  // Noted before the reset, which sets it to 0.
  const invested = SysRef.zhuJueGongFa.techniques.Costpoint;
  const [points, copies, jade] = [POINTS, COPIES, JADE].map((id) => game.player.count(id));
  const page = forgetAll(game);
  expect(game.player.count(POINTS)).toBe(points + 100 + invested);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array[0]?.dwCount).toBe(invested);
  game.closeRewards();
  // 1000 were gained and the reset took 100.
  expect(game.player.count(JADE)).toBe(jade + 1000 - 100);
  expect(game.player.count(COPIES)).toBeGreaterThanOrEqual(copies);
  const second = () => page.x_list.array[1];
  // The second tier asks for 8, which the raises below reach with 5 + 3.
  expect([second().now, second().needed]).toEqual([0, 8]);
  GongFaUpLv.getMe().showMe(COPY);
  expect(game.shown(GongFaUpLv.getMe()).btnRaise.disabled).toBe(true);
  for (let i = 0; i < 5; i++) raise(game, SIT);
  for (let i = 0; i < 3; i++) raise(game, LISTEN);
  expect(second().now).toBe(8);
  raise(game, COPY);
  expect(SysRef.zhuJueGongFa.techniques.getGongFaTpl(COPY).lev).toBe(1);
});

test('heroes have the techniques of their job, as the server says', (game) => {
  forgetAll(game);
  for (let i = 0; i < 5; i++) raise(game, SIT);
  for (let i = 0; i < 3; i++) raise(game, LISTEN);
  // Job 2 is the one that COPY strengthens; the other hero has job 0 and must stay exactly as
  // before.
  const mage = CardTool.getCards().find(({ job }) => job === 2)!;
  const other = CardTool.getCards().find(({ job }) => !job)!;
  const before = [mage.Cp, other.Cp];
  raise(game, COPY);
  expect([mage.Cp > before[0], other.Cp]).toEqual([true, before[1]]);
  expect(served(game, mage.OnlyID)).toBe(Math.round(mage.Cp));
  expect(served(game, other.OnlyID)).toBe(Math.round(other.Cp));
});

test('what helps outside battles reaches other features, and the server', (game) => {
  forgetAll(game);
  expect(SysRef.zhuJueGongFa.getSpAddByType(1)).toBe(0);
  raise(game, LISTEN);
  // The same bonus in two units: the server's 100 is 0.01 on the client, a ten-thousandth for
  // each.
  expect([SysRef.zhuJueGongFa.getSpAddByType(1), game.player.technique(1)]).toEqual([0.01, 100]);
});

test('on the last level experience gathers up to a limit, and turns into points', (game) => {
  game.player.gain(`${ROLE_EXPERIENCE}_9000000`);
  game.wait(100);
  // Of the nine million gained, one million stays.
  expect([game.player.count(ROLE_EXPERIENCE), SysRef.zhuJueGongFa.isMaxExp()]).toEqual([1_000_000, true]);
  GongFaExchange.getMe().showMe();
  const panel = game.shown(GongFaExchange.getMe());
  const points = game.player.count(POINTS);
  game.tap(panel.aBtn);
  game.tap(panel.btnExchange);
  // One tap on plus goes from 1 to 2 points. They cost 1000 each, so 1,000,000 - 2000 = 998,000
  // remain, which is below the limit again.
  expect([game.player.count(POINTS) - points, game.player.count(ROLE_EXPERIENCE)]).toEqual([2, 998_000]);
  expect(SysRef.zhuJueGongFa.isMaxExp()).toBe(false);
});

test('the server raises nothing that is locked or unknown', (game) => {
  forgetAll(game);
  for (const [baseid, code] of [
    [LAST, 9],
    [9999, 7],
  ]) {
    // Sent without the panel, so that the server itself has to refuse.
    SysRef.sendRpcNotice('30.11', { operate: 2, baseid });
    game.wait(50);
    // The code stands on both sides so that a failure shows which case it was; what is tested is
    // that nothing was invested.
    expect([code, SysRef.zhuJueGongFa.techniques.Costpoint]).toEqual([code, 0]);
  }
  // The last two messages belong to codes 9 and 7, in the order of the requests.
  expect(game.messages().slice(-2)).toEqual(['尚未达成解锁条件', '数据有误，请重试']);
});
