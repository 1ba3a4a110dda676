/*
 * Plays through refining against the sample server: opening a grade, forming a suit and being
 * refused. The helpers set the treasure level on a hero and refine through the dialog's own
 * button, so client and server are tried together. Strength is compared with the server's figure
 * through served.
 */
import { CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { LianQiUpLvTip } from './LianQiUpLvTip';

/** For guards, warriors, mages and healers. */
const FIRST = [101, 102, 103, 104];
const EMBER = 664100;
const NEEDED = 10;
/** Treasures of so many levels. */
const raiseTreasures = (game: Game, yibaolv: number) => {
  const [cardonlyid] = game.player.heroes.keys();
  game.player.updateHero({ cardonlyid, yibaolv });
  game.wait(100);
};
const refine = (game: Game, sign: number) => {
  LianQiUpLvTip.getMe().open({ sign });
  game.tap(game.shown(LianQiUpLvTip.getMe()).btnRaise);
  game.wait(100);
};

test('treasures open a grade, and its artifacts strengthen heroes of their jobs', (game) => {
  const page = game.open(SysRef.lianQiManager);
  expect(page.x_list.array[0]).toMatchObject({ needed: NEEDED, above: -1, below: 40 });
  // One level short, so the button has to stay disabled.
  raiseTreasures(game, NEEDED - 1);
  LianQiUpLvTip.getMe().open({ sign: FIRST[0] });
  expect(game.shown(LianQiUpLvTip.getMe()).btnRaise.disabled).toBe(true);
  raiseTreasures(game, NEEDED);
  // Artifact 101 works for job 0, so the hero of job 1 has to keep its strength.
  const [guard, other] = [0, 1].map((wanted) => CardTool.getCards().findLast(({ job }) => job === wanted)!);
  const before = [guard.Cp, other.Cp];
  const embers = game.player.count(EMBER);
  refine(game, FIRST[0]);
  expect(page.x_list.array[0].cells[0]).toMatchObject({ isUnlock: true, maxLv: 10 });
  expect([guard.Cp > before[0], other.Cp, game.player.count(EMBER)]).toEqual([true, before[1], embers - 10]);
  expect(served(game, guard.OnlyID)).toBe(Math.round(guard.Cp));
});

test('a whole grade of a level forms a suit for all heroes', (game) => {
  raiseTreasures(game, NEEDED);
  const hero = CardTool.getCards().findLast(({ job }) => job === 1)!;
  const suit = () => SysRef.lianQiManager.artifacts.getSuitByGrade(1)?.lv;
  game.player.gain(`${EMBER}_200`);
  // Two steps each: unlocking to 1, then refining to 2. A refused step would leave the level below
  // 2 and the loop running, hence the 200 embers first.
  for (const sign of FIRST) while (SysRef.lianQiManager.artifacts.getLvBySign(sign) < 2) refine(game, sign);
  expect(suit()).toBe(1);
  expect(SysRef.lianQiManager.getAttrByJob(1).find(({ type }) => type === 2)?.value).toBeGreaterThan(20);
  expect(served(game, hero.OnlyID)).toBe(Math.round(hero.Cp));
});

test('the server refines nothing that is closed, unknown or done', (game) => {
  raiseTreasures(game, NEEDED);
  // In turn: an artifact still closed at 10 treasure levels, one that isn't in the table, and an
  // operation that doesn't exist. The messages below follow this order.
  for (const [baseid, operate] of [
    [201, 0],
    [9999, 0],
    [102, 7],
  ]) {
    SysRef.sendRpcNotice('30.20', { operate, baseid });
    game.wait(50);
  }
  expect(game.messages().slice(-3)).toEqual(['尚未达成解锁条件', '数据有误，请重试', '操作失败，请重试']);
});
