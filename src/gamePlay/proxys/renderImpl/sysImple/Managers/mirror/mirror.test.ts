/*
 * Plays the mirror game through its screens, from the lake over the tip and the board to the
 * result, and checks what the player sees and gets. `pretend` replaces the map or the goal of all
 * stages; that has to happen before a stage is opened, as the board is built from them. Waiting
 * lets slides, falls and messages finish before anything is compared.
 */
import { afterEach, vi } from 'vitest';
import { JADE, MessageBoxTree, SysRef } from '#game';
import { expect, test } from '#test';
import { MirrorInfoTip } from './MirrorInfoTip';
import { MirrorResult } from './MirrorResult';
import { MirrorTpl } from './MirrorTpl';

// Gives the stages their own maps and goals back for the next test.
afterEach(() => vi.restoreAllMocks());

/** All stages have this one. Rows keep what was read of them before. */
function pretend(field: 'map' | 'goal', value: string): void {
  // A value kept on the row itself would hide the getter of the prototype, and the mock would
  // never be asked.
  for (const row of MirrorTpl.all) Reflect.deleteProperty(row, field);
  vi.spyOn(MirrorTpl.prototype, field, 'get').mockReturnValue(value);
}

test('what makes no line slides back, what does takes a step, and leaving asks first', (game) => {
  // No line anywhere; 2 and 11 make one when they change places.
  const types = Array.from({ length: 81 }, (_, i) => 1 + (((i % 9) + 2 * Math.floor(i / 9)) % 4));
  // Now cells 0 and 1 hold type 1, as does 11, so bringing 11 up to 2 completes three in the top
  // row.
  types[1] = 1;
  pretend('map', types.map((type) => `0_1_${type}`).join('|'));
  const [tpl, { goal }] = MirrorTpl.all;
  pretend('goal', goal);
  SysRef.mirrorManager.open(tpl);
  const screen = game.shown(SysRef.mirrorManager);
  const swap = (a: number, b: number): void => {
    // The first tap chooses a tile, the second one names its neighbour to swap with.
    for (const index of [a, b]) game.tap(screen.listMirror.getCell(index)!);
    game.wait(1000);
  };
  // The board counts types from 0, the text of the map from 1.
  const shown = () => screen.listMirror.array.map(({ type }) => type + 1);
  game.wait(600);
  swap(0, 1);
  // The swap without a line has left both the tiles and the steps as they were.
  expect([shown(), screen.labStep.text]).toEqual([types, `${tpl.steps}`]);
  // Dragging from a tile to its neighbour does the same as two taps.
  game.drag(screen.listMirror.getCell(2)!, screen.listMirror.getCell(11)!);
  game.wait(1000);
  expect(screen.labStep.text).toBe(`${tpl.steps - 1}`);
  // At least the points of one line: tiles that fall in afterwards may happen to form more.
  expect(Number(screen.labPt.text)).toBeGreaterThanOrEqual(tpl.pt3);
  game.wait(5000);
  game.tap(screen.btnClose);
  game.tap(game.shown(MessageBoxTree.getMe()).btn3);
  // Steps and points stand as at the beginning again.
  expect([screen.labStep.text, screen.labPt.text]).toEqual([`${tpl.steps}`, '0']);
});

test('a stage is won: the steps left become light, its gift comes once, and the next one opens', (game) => {
  SysRef.mirrorAct.jumpToBottomView(42, 1);
  const lake = game.shown(SysRef.mirrorAct.map);
  game.tap(lake.stage1);
  // Stage 0 has no result yet, so the second stage only answers with a message.
  expect(game.messages()).toEqual(['请先通关前面的关卡']);
  game.tap(lake.stage0);
  const tip = game.shown(MirrorInfoTip.getMe());
  expect([game.sent('16.1').at(-1)?.xxltype, tip.labPt.text, tip.listRank.array.length]).toEqual([1, '0', 50]);
  pretend('goal', '');
  // The tip is open while the player gains something; its ranking must keep all 50 rows.
  game.player.gain(`${JADE}_1`);
  game.wait(200);
  expect(tip.listRank.array.length).toBe(50);
  // Counted after the jade above, so that only the gift makes the difference.
  const before = game.player.count(JADE);
  game.tap(tip.btnCha);
  // The first win shows the gift and is followed by another game, the second shows none and goes
  // back to the lake.
  for (const hasGift of [true, false]) {
    const screen = game.shown(SysRef.mirrorManager);
    game.waitFor(() => MirrorResult.getMe().isOpen, 200);
    const result = game.shown(MirrorResult.getMe());
    expect([result.labTitle.text, result.listRwd.visible, screen.labStep.text]).toEqual(['镜亮了', hasGift, '0']);
    if (hasGift) game.tap(result.btnAgain);
    else MirrorResult.getMe().closeMe();
  }
  // Ten in all after two wins: the gift came once.
  expect(game.player.count(JADE) - before).toBe(10);
  expect([SysRef.mirrorManager.isOpen, lake.stage1.gray]).toEqual([false, false]);
});

test('a stage goes on while the line is lost, and its gift comes after that', (game) => {
  SysRef.mirrorAct.jumpToBottomView(42, 1);
  game.tap(game.shown(SysRef.mirrorAct.map).stage0);
  pretend('goal', '');
  const before = game.player.count(JADE);
  game.tap(game.shown(MirrorInfoTip.getMe()).btnCha);
  game.shown(SysRef.mirrorManager);
  // The line goes after the board is open, so the result is reached without it.
  game.loseLine();
  game.player.send('28.29');
  game.waitFor(() => MirrorResult.getMe().isOpen, 200);
  game.shown(MirrorResult.getMe());
  // The board has stayed open, and the gift has arrived all the same.
  expect([SysRef.mirrorManager.isOpen, game.player.count(JADE) - before]).toEqual([true, 10]);
});

test('a chest can be opened as soon as its stars shine', (game) => {
  SysRef.mirrorAct.jumpToBottomView(42, 1);
  const lake = game.shown(SysRef.mirrorAct.map);
  // Sent in order, as each stage needs a result of the one before. Four times three stars are
  // enough for the first chest, but not for the second.
  for (const { goal3: score, id: index } of MirrorTpl.all.slice(0, 4))
    SysRef.sendRpcNotice('28.136', { index, score, star: 3 });
  game.wait(500);
  expect(lake.listChest.array.map(({ canGet }) => canGet).slice(0, 2)).toEqual([true, false]);
});
