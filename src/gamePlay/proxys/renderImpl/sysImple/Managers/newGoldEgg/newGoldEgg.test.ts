import { GetWayTip, ItemGetPanel, SysRef, UITools } from '#game';
import { expect, test } from '#test';
import { trackOf, waitsInLine } from './eggBoard';

const HAMMER = 672080;
const TYPE = 74;
const BOARD = 200;
const TASKS = 218;

test('a line waits once all of its eggs are smashed, until it is claimed', () => {
  const eggs = [0, 4, 8, 12, 13].map((pos) => ({ pos, prize: null }));
  const waiting = (outerawards: number[]) =>
    Array.from({ length: 9 }, (_, i) => i).filter((line) => waitsInLine({ eggs, outerawards }, line));
  expect([waiting([]), waiting([4])]).toEqual([[4], []]);
});

test('the way to a prize of a round begins at the one before', () => {
  const rows = [1, 2, 3, 4, 5].map((round) => ({ round, roundPrize: [2, 5].includes(round) ? [0] : [] }));
  const parts = (round: number) => trackOf(rows, { round, eggs: [] }).map(({ part }) => part);
  expect([parts(2), parts(4)]).toEqual([
    [0.5, 0],
    [1, 1 / 3],
  ]);
});

test('sixteen eggs, the prizes around them and those of the round, then the next one', (game) => {
  const { player } = game;
  const { goldEggNewManager: eggs } = SysRef;
  player.pay(`${HAMMER}_${player.count(HAMMER)}`);
  eggs.jumpToBottomView(TYPE, BOARD);
  const board = game.shown(eggs.goldEggNewAct);
  const smash = (): void => {
    game.tap(board.btnSmashEggs);
    game.wait(3000);
    game.shown(ItemGetPanel.getMe());
    game.closeRewards();
  };
  smash();
  game.tap(board.btnSmashEggs);
  expect(game.messages()).toEqual(['锤子不足']);
  game.shown(GetWayTip.getMe());
  GetWayTip.getMe().closeMe();
  player.gain(`${HAMMER}_19`);
  for (let i = 0; i < 15; i++) smash();
  expect([player.count(HAMMER), board.btnSmashEggs.visible, board.btnOneKey.visible]).toEqual([0, false, true]);

  const corner = UITools.getFirstChildByName(board, '8')!;
  const claim = (tap: () => void): void => {
    tap();
    game.wait(300);
    game.shown(ItemGetPanel.getMe());
    game.closeRewards();
  };
  claim(() => game.tap(corner));
  expect(eggs.goldEggNewAct.eggDrawInfo.outerawards).toEqual([8]);
  claim(() => game.tap(board.btnOneKey));
  claim(() => game.tap(board.listRwd.getCell(0)!));
  game.tap(board.btnNext);
  game.wait(300);
  expect([board.labCurRev.text, board.btnSmashEggs.visible]).toEqual(['2', true]);
  SysRef.sendRpcNotice('28.221', { operate: 1, pos: 1 });
  game.wait(100);
  expect(game.messages()).toContain('奖励已领取');

  eggs.jumpToBottomView(TYPE, TASKS);
  expect(game.shown(eggs._goldEggTaskAct).itemCount.nodes.count.text).toBe('0');
});

test('whoever looks at the prizes of later rounds stays there while eggs crack', (game) => {
  const { goldEggNewManager: eggs } = SysRef;
  eggs.jumpToBottomView(TYPE, BOARD);
  const { btnSmashEggs, listRwd } = game.shown(eggs.goldEggNewAct);
  listRwd.scrollTo(5);
  game.tap(btnSmashEggs);
  game.wait(3000);
  expect(listRwd.scrollBar.value).toBe(5 * listRwd.cellWidth);
});
