/*
 * Shows gains in the panel and checks what its list holds after each step. Several tests depend on
 * how showings meet: the same thing adds up, a showing with another text waits until the first is
 * closed, and what is repeated after a lost line isn't added again. The message `2.47` stands for
 * that loss, and the waits give the list time to fill.
 */
import type { Label } from '#engine';
import { ItemGetPanel, ItemTips } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

const panel = ItemGetPanel;
/**
 * The counts follow the places, 1 for 701002 up to 5 for 206070, so a mix-up shows in the numbers.
 */
const gains = [701002, 207005, 206006, 209102, 206070].map((dwBaseId, i) => ({ dwBaseId, dwCount: i + 1 }));

test('gains come one after the other, whatever they are', (game) => {
  panel.getMe().showPanel([{ itemid: 100105, itemcount: 1 }, ...gains]);
  const { boxAgain, listItem } = game.shown(panel.getMe());
  expect([listItem.array.length, boxAgain.visible]).toEqual([6, false]);
  const names = listItem.cells.map((cell) => cell.nodes.labName).map((label) => (label as { text?: string }).text);
  expect(names.slice(0, 3)).toEqual(['绛晚', '鸣玉', '灵露葫芦']);
  panel.getMe().closeMe();
  panel.getMe().showPanel(gains);
  // Opened again, the list starts anew, and 60 ms are too short for all five to come in.
  game.wait(60);
  expect(listItem.array.length).toBeLessThan(gains.length);
});

test('long names are read whole, beside each other', (game) => {
  panel.getMe().showPanel([208104, 208104].map((dwBaseId) => ({ dwBaseId, dwCount: 1 })));
  const [cell] = game.shown(panel.getMe()).listItem.cells;
  const { text, textWidth, width } = cell.nodes.labName;
  expect([text, textWidth < width]).toEqual(['阵营精魄自选匣', true]);
});

test('what only newer clients know is counted, and shows that it is something unknown', (game) => {
  panel.getMe().showPanel([2, 3].map((itemcount) => ({ itemid: 999999, itemcount })));
  const { array, cells } = game.shown(panel.getMe()).listItem;
  const { ctn, labName } = cells[0].nodes;
  expect([array.map(({ dwCount }) => dwCount), labName.text]).toEqual([[5], '未知之物']);
  expect(ctn.itemBox.find<Label>('unknown')?.text).toBe('？');
});

test('a result without gains opens no empty window', (game) => {
  game.receive('28.43');
  game.wait(1000);
  expect(panel.getMe().isOpen).toBe(false);
});

test('what the server names twice is one thing with a larger number', (game) => {
  panel.getMe().showPanel([5, 2].map((itemcount) => ({ itemid: 206070, itemcount })));
  const { listItem } = game.shown(panel.getMe());
  expect(listItem.array.map(({ dwCount }) => dwCount)).toEqual([7]);
});

test('rewards that come at once are one thing with a larger number, also for who closes the page before', async (game) => {
  // None of the three is closed before the page is, so all must be kept: 5 + 3 + 4 = 12.
  for (const itemcount of [5, 3, 4]) panel.getMe().showPanel([{ itemid: 206070, itemcount }]);
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(3000);
  const { listItem } = game.shown(panel.getMe());
  expect(listItem.array.map(({ dwCount }) => dwCount)).toEqual([12]);
});

test('what comes twice in a row is one thing with a larger number', (game) => {
  panel.getMe().showPanel(gains.slice(0, 2));
  const { listItem } = game.shown(panel.getMe());
  // The server may send a count as text. It has to be added as a number: 1 + '5' makes 6, not 15.
  // The sum stays in the first one's place, and only 206006 is new at the end.
  panel.getMe().showPanel([{ itemid: 701002, itemcount: '5' }, ...gains.slice(2, 3)]);
  game.wait(500);
  expect(listItem.array.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount])).toEqual([
    [701002, 6],
    [207005, 2],
    [206006, 3],
  ]);
});

test('what is told again after a lost line is no second gain for who still has it before them', (game) => {
  // The server may name one thing twice.
  const told = [...gains, gains[0]];
  // 701002 is in it twice with 1 each, so the first count is 2.
  panel.getMe().showPanel(told);
  const { listItem } = game.shown(panel.getMe());
  game.receive('2.47');
  // The first round follows the lost line and repeats what is shown, so the counts stay. The
  // second has no lost line before it and is a real gain, so each count doubles.
  for (const counts of [
    [2, 2, 3, 4, 5],
    [4, 4, 6, 8, 10],
  ]) {
    panel.getMe().showPanel(told);
    game.wait(500);
    expect(listItem.array.map(({ dwCount }) => dwCount)).toEqual(counts);
  }
});

test('nor for who has just closed it, before the line was known to be lost', (game) => {
  // Shows the gains, closes them, reports the line lost after `wait` ms and has them told again.
  // The answer is whether the panel opened once more: after 10 seconds they still pass for a
  // repetition, after 60 they are new.
  const isTold = (wait: number): boolean => {
    panel.getMe().showPanel(gains);
    game.shown(panel.getMe());
    panel.getMe().closeMe();
    game.wait(wait);
    game.receive('2.47');
    panel.getMe().showPanel(gains);
    game.wait(500);
    const { isOpen } = panel.getMe();
    panel.getMe().closeMe();
    game.wait(2000);
    return isOpen;
  };
  expect([isTold(10_000), isTold(60_000)]).toEqual([false, true]);
});

test('nor are several that were shown as one, though they are told again one by one', (game) => {
  // The first two become one entry, 5 + 3 = 8. The third has a text of its own and so waits for
  // its turn.
  const show = (): void => {
    for (const itemcount of [5, 3]) panel.getMe().showPanel([{ itemid: 206070, itemcount }]);
    panel.getMe().showPanel([{ itemid: 701002, itemcount: 1 }], { desc: '另外还有' });
  };
  const counts = () => game.shown(panel.getMe()).listItem.array.map(({ dwCount }) => dwCount);
  show();
  game.receive('2.47');
  // Told again singly, 5 and 3 have to be matched with the one 8, and the 1 with what still waits.
  // After both panels are closed no third may follow.
  show();
  expect(counts()).toEqual([8]);
  panel.getMe().closeMe();
  expect(counts()).toEqual([1]);
  panel.getMe().closeMe();
  expect(panel.getMe().isOpen).toBe(false);
});

test('a draw goes on from its result, once', (game) => {
  const heard: string[] = [];
  const draw = () => heard.push('draw');
  const closed = () => heard.push('closed');
  panel
    .getMe()
    .showPanel(gains, { callBack: draw, btnDesc: '再抽一次', closeCall: closed, price: { id: 209102, amount: 1 } });
  const ui = game.shown(panel.getMe());
  expect(ui.btnAgain.label).toBe('再抽一次');
  game.tap(ui.btnAgain);
  // The panel closes before the next draw runs, so that the draw's own result can open it again.
  expect([heard, panel.getMe().isOpen]).toEqual([['closed', 'draw'], false]);
});

test('a tap on a gain explains it, a tap beside it closes', (game) => {
  panel.getMe().showPanel(gains);
  const { imgBurst, listItem } = game.shown(panel.getMe());
  game.tap(listItem.cells[1], 'ctn');
  game.shown(ItemTips.getMe());
  expect(panel.getMe().isOpen).toBe(true);
  ItemTips.getMe().closeMe();
  game.wait(500);
  // The parent of the burst is the area around the list, so this tap hits no gain.
  game.tap(imgBurst.parent!);
  expect(panel.getMe().isOpen).toBe(false);
});

test('what comes while gains are shown is shown as well', (game) => {
  // Of the rest only 206006 and 209102 are used.
  const [first, second, ...others] = gains;
  const shown = () => game.shown(panel.getMe()).listItem.array.map((gain) => 'dwBaseId' in gain && gain.dwBaseId);
  panel.getMe().showPanel([first]);
  panel.getMe().showPanel([second]);
  expect(shown()).toEqual([701002, 207005]);
  panel.getMe().showPanel([others[0]]);
  // Its text differs, so it doesn't join the three on screen but opens by itself once they are
  // closed.
  panel.getMe().showPanel([others[1]], { desc: '另外还有' });
  expect(shown()).toEqual([701002, 207005, 206006]);
  panel.getMe().closeMe();
  expect([shown(), game.shown(panel.getMe()).labDesc.text]).toEqual([[209102], '另外还有']);
});
