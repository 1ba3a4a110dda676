/*
 * Plays lists through frames and fingers without waiting for real time. `show` puts a list on the
 * stage, `pull` or direct calls move it, and `mainLoop.step` runs the frames; then the tests
 * compare scroll values with the entries found in the cells. Unless a test gives other entries,
 * they are their own indexes, so the data of a cell tells its row. Stage, pointer and loop are
 * shared, hence the reset before each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Button } from '../control/Button';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { stage } from '../display/Stage';
import { pointer } from '../input/Pointer';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import '../scene/controls';
import type { Box } from './Box';
import { List } from './List';

/**
 * It takes the pointer itself, so a tap at (5, 104) lands on the mark in row 1 and not directly on
 * the cell around it.
 */
const mark = { type: 'Box', props: { name: 'selectBox', width: 9, height: 9, mouseEnabled: true } };
const cellTemplate = { type: 'Box', props: { width: 100, height: 90 }, child: [mark] };

/** Rows of 100 px in a list 300 px high. */
function show(count: number, props: Partial<List> = {}): List {
  const list = create(List, { width: 100, height: 300, spaceY: 10, scroll: 'vertical', cellTemplate, ...props });
  list.array = Array.from({ length: count }, (_, i) => i);
  return stage.addChild(list);
}

/** Lays a finger down at y 150 and pulls it there in steps, one a frame. */
function pull(...steps: number[]): void {
  // The finger stays down at the end; a test that wants it lifted calls `pointer.up` itself.
  pointer.down(50, 150);
  for (const y of steps) {
    pointer.move(50, y);
    mainLoop.step(16);
  }
}

/**
 * Reading `cells` also fills those that still wait, so a look through this helper changes what has
 * been rendered.
 */
const shown = (list: List): unknown[] => list.cells.map(({ dataSource }) => dataSource);

beforeEach(resetEngine);

describe('cells', () => {
  it('are made for those in view and reused', () => {
    const list = show(100_000);
    const filled: number[] = [];
    list.onRender(list, (_, index) => filled.push(index));
    expect(shown(list)).toEqual([0, 1, 2]);
    list.scrollBar.value = 99_950;
    // The window from 99,950 to 100,250 touches four rows: 999 begins at 99,900 and 1002 at
    // 100,200.
    expect(shown(list)).toEqual([999, 1000, 1001, 1002]);
    list.scrollBar.value = 99_960;
    mainLoop.step(16);
    // Ten pixels further the same four rows are in view, so none is rendered again. The scroll bar
    // is not counted among the children.
    expect([filled, list.children.length]).toEqual([[0, 1, 2, 999, 1000, 1001, 1002], 4]);
  });

  it('are filled by and by in a long frame, each once, and at once for whoever looks', () => {
    const isLate = vi.spyOn(mainLoop, 'isLate', 'get').mockReturnValue(true);
    const filled: number[] = [];
    const list = show(9);
    list.onRender(list, (_, index) => filled.push(index));
    const looks: unknown[] = [];
    // The spread of `filled` is worked out before `shown(list)` is called. So the 0 is what the
    // late frame had done until then, and the full row of entries is what the look itself brought
    // about.
    timer.callLater(looks, () => looks.push(...filled, shown(list)));
    mainLoop.step(16);
    expect([looks, filled]).toEqual([
      [0, [0, 1, 2]],
      [0, 1, 2],
    ]);
    list.scrollBar.value = 350;
    mainLoop.step(16);
    // From 350 to 650 rows 3 to 6 are in view, and one step fills them although the frame counts
    // as late.
    expect(filled).toEqual([0, 1, 2, 3, 4, 5, 6]);
    // The spy sits on the shared loop and would make the frames of later tests late as well.
    isLate.mockRestore();
  });

  it('show a selection that comes while the others are being filled', () => {
    const isLate = vi.spyOn(mainLoop, 'isLate', 'get').mockReturnValue(true);
    const list = show(9, { selectEnabled: true, selectedIndex: 0 });
    // The selection moves within the step that fills the cells, so the mark has to leave row 0 and
    // reach row 1, whichever of them was filled before.
    timer.callLater({}, () => {
      list.selectedIndex = 1;
    });
    mainLoop.step(16);
    expect(list.cells.map((cell) => cell.getChildByName('selectBox')!.visible)).toEqual([false, true, false]);
    isLate.mockRestore();
  });

  it('get their entry, then the render method, then the look of the selection; once for several changes', () => {
    const told: string[] = [];
    class Told extends List {
      protected override changeCellState(cell: Box, selected: boolean, index: number): void {
        told.push(`${index} ${selected ? 'selected' : 'not'}`);
      }
    }
    const list = create(Told, { cellTemplate });
    list.onRender(list, ({ dataSource }) => told.push(`render ${dataSource}`));
    list.array = ['a'];
    list.addItem('b');
    list.selectedIndex = 1;
    mainLoop.step(16);
    mainLoop.step(16);
    // Three changes before the first frame give one pass over both cells, and the second frame
    // adds nothing. The state hook runs for unselected cells too, since a reused cell may still
    // wear the mark of another entry.
    expect(told).toEqual(['render a', '0 not', 'render b', '1 selected']);
  });

  it('that fail are reported, and the others are filled', () => {
    const told: string[] = [];
    reportTo((message) => told.push(message));
    const list = show(3);
    list.onRender(list, (cell, index) => {
      if (index === 1) throw new Error('tried');
      cell.name = `${index}`;
    });
    // The render method throws before it names the cell of entry 1, so that name stays empty while
    // entry 2 still gets its own.
    expect(list.cells.map(({ name }) => name)).toEqual(['0', '', '2']);
    expect(told).toEqual(['Box of "" can\'t show entry 1']);
    reportTo();
  });

  it('of entries that are gone hide', () => {
    const list = show(3);
    mainLoop.step(16);
    list.removeItem(0);
    expect([shown(list), list.children.filter(({ visible }) => visible).length]).toEqual([[1, 2], 2]);
  });

  it('stand in the middle of a row that is not full', () => {
    const at = (count: number) =>
      show(count, { width: 430, spaceX: 10, repeatX: 4, centred: true }).cells.map(({ x }) => x);
    // Four cells fill the width: 4 * 100 + 3 * 10 = 430. Two take 210 and begin at (430 - 210) / 2
    // = 110; the fifth is alone in its row and begins at (430 - 100) / 2 = 165.
    expect([at(2), at(5)]).toEqual([
      [110, 220],
      [0, 110, 220, 330, 165],
    ]);
  });

  it('of their own height move those behind them', () => {
    const list = show(9, { ownRowHeights: true });
    list.onRender(list, (cell, index) => {
      cell.height = index ? 90 : 240;
    });
    // Row 0 is 240 high and followed by a gap of 10, so row 1 begins at 250. Row 2 would begin at
    // 350, below the window of 300, and gets no cell.
    expect(list.cells.map(({ y }) => y)).toEqual([0, 250]);
    expect(list.scrollBar.max).toBe(240 + 8 * 100 - 300);
  });

  it('of their own height stay where they were scrolled to when they are told anew', () => {
    const list = show(6, { ownRowHeights: true });
    list.onRender(list, (cell) => {
      cell.height = 240;
    });
    // A height is known once its cell has been filled, so the loop brings each row into view and
    // looks at it. The list then is 6 * 240 + 5 * 10 = 1,490 long and ends at 1,190.
    for (let row = 0; row < 6; row++) {
      list.scrollTo(row);
      shown(list);
    }
    const { value } = list.scrollBar;
    // Some panels say so each time that they draw.
    list.ownRowHeights = true;
    list.array = [...'abcdef'];
    // Were the heights forgotten, six rows of 90 would leave a range of 590 - 300 = 290 and the
    // value could not stay at 1,190.
    expect([list.scrollBar.value, shown(list).at(-1)]).toEqual([value, 'f']);
  });

  it('of their own height stay with their entries when the first ones go', () => {
    const list = show(6, { ownRowHeights: true });
    list.onRender(list, (cell) => {
      cell.height = cell.dataSource === 2 ? 190 : 90;
    });
    const [, second] = list.cells;
    list.array = ['first', 2, 3, 4, 5, 6];
    // Entry 2 moves from row 2 to row 1 and its 190 px must move along. Left behind on row 2 they
    // would count twice and give 490 instead of 390.
    expect(list.scrollBar.max).toBe(190 + 5 * 100 - 300);
    // The cell that stood in row 1 now serves row 0: cells move up with the entries.
    expect([shown(list), list.cells[0] === second]).toEqual([['first', 2], true]);
  });
});

describe('scrolling', () => {
  it.each([
    ['in range at once after the array', 10, 5, 500],
    ['no further than the end', 10, 9, 690],
    ['not at all when all is in view', 2, 1, 0],
  ])('scrollTo goes %s', (_, count, index, value) => {
    // No frame runs between the array and `scrollTo`, so the range must be known at once. Ten rows
    // are 990 long and end at 690, which is why entry 9 does not get to 900.
    const list = show(count);
    list.scrollTo(index);
    expect(list.scrollBar.value).toBe(value);
  });

  it('brings back who comes back, though the entries come later and the panel leads elsewhere, until they scroll', () => {
    const list = show(2);
    const fill = (): void => {
      list.array = Array.from({ length: 20 }, (_, i) => i);
      list.scrollTo(2);
      mainLoop.step(16);
    };
    // With two entries there is nothing to scroll yet, so 450 has to be remembered until the array
    // is long enough. It then outweighs the `scrollTo(2)` of the panel, which would lead to 200.
    list.returnTo(450);
    fill();
    expect(list.scrollBar.value).toBe(450);
    // The wheel counts as scrolling by the user and ends the return, so the next `scrollTo(2)` is
    // obeyed.
    list.onWheel(100);
    fill();
    expect(list.scrollBar.value).toBe(200);
  });

  it('glides to an entry', () => {
    const list = show(50);
    list.scrollTo(20, 100);
    mainLoop.step(50);
    expect(list.scrollBar.value).toBeGreaterThan(0);
    mainLoop.step(50);
    expect([list.scrollBar.value, shown(list)]).toEqual([2000, [20, 21, 22]]);
  });

  it('keeps a range that code has set until the content changes', () => {
    const list = show(10);
    list.scrollBar.max = 50;
    // A refresh leaves the length of the content as it is, so the 50 holds. The eleventh entry
    // changes it, and the range becomes 1,090 - 300 = 790.
    list.refresh();
    mainLoop.step(16);
    expect(list.scrollBar.max).toBe(50);
    list.addItem(1);
    expect(list.scrollBar.max).toBe(790);
  });

  it('follows the finger after 10 px, glides on and comes to rest on whole pixels', () => {
    const list = show(50);
    pull(145, 138, 108, 78);
    // Scrolling counts from the place where the finger passed 10 px: from 138 to 78 makes 60, and
    // the 12 px before that are lost.
    expect(list.scrollBar.value).toBe(60);
    pointer.up(50, 78);
    mainLoop.step(16);
    expect(list.scrollBar.value).toBeGreaterThan(75);
    // After 300 frames, 4.8 s, friction of 0.9975 a ms has left next to nothing of the speed.
    for (let i = 0; i < 300; i++) mainLoop.step(16);
    const { value } = list.scrollBar;
    expect([value > 200, Number.isInteger(value)]).toEqual([true, true]);
  });

  it('follows one finger, while others tap', () => {
    const list = show(50);
    const button = stage.addChild(create(Button, { x: 400, width: 50, height: 50 }));
    let taps = 0;
    button.on('click', button, () => taps++);
    pull(120);
    pointer.down(410, 10, 1);
    pointer.move(412, 10, 1);
    // The first finger goes on while the second is still down on the button. Its way counts from
    // 120, where it began to scroll, to 90, which makes 30.
    pointer.move(50, 100);
    pointer.up(412, 10, 1);
    pointer.move(50, 90);
    expect([list.scrollBar.value, taps]).toEqual([30, 1]);
  });

  it.each<[string, (list: List) => void]>([
    ['its content shrinks', (list) => (list.array = [1])],
    ['it leaves the stage', (list) => list.removeSelf()],
  ])('stands where it belongs when %s while it returns from beyond its end', (_, change) => {
    const list = show(50);
    pull(160, 200, 250);
    pointer.up(50, 250);
    mainLoop.step(16);
    change(list);
    // This matters to the list that has left the stage; the other one is still on it.
    stage.addChild(list);
    for (let i = 0; i < 60; i++) mainLoop.step(16);
    expect(list.scrollY).toBe(0);
  });

  it('gives way over its end and returns', () => {
    const list = show(50);
    pull(160, 200, 250);
    // The bar keeps its value within the range while the content goes beyond it. Of the 90 px from
    // 160 to 250 the content follows about 33: 0.55 of them are 49.5, and the nearer to the limit,
    // the less it gives.
    expect([list.scrollBar.value, list.scrollY]).toEqual([0, expect.closeTo(-33, 0)]);
    pointer.up(50, 250);
    for (let i = 0; i < 20; i++) mainLoop.step(16);
    expect(list.scrollY).toBe(0);
  });
});

it('shows what it was given before it had a cell', () => {
  const list = show(2, { cellTemplate: null });
  mainLoop.step(16);
  list.cellTemplate = cellTemplate;
  mainLoop.step(16);
  expect(list.children.length).toBe(2);
});

describe('taps', () => {
  it.each([
    ['select a cell, also on what lies in it', 109, 1],
    ['select none after 10 px of scrolling', 115, -1],
  ])('%s', (_, to, index) => {
    const list = show(9, { selectEnabled: true });
    mainLoop.step(16);
    pointer.down(5, 104);
    pointer.move(5, to);
    // The finger comes back to where it began before it lifts, so the farthest point decides and
    // not the end: 5 px off is still a tap, 11 px is scrolling.
    pointer.move(5, 104);
    pointer.up(5, 104);
    expect(list.selectedIndex).toBe(index);
  });

  it('tell of another selection only', () => {
    const list = show(9, { selectEnabled: true });
    const told: number[] = [];
    list.on('select', list, (index) => told.push(index));
    for (const index of [2, 2, 0]) list.getCell(index)?.click();
    list.selectedIndex = -1;
    // The second tap on 2 changes nothing and stays silent, while taking the selection away by
    // code is told as -1.
    expect(told).toEqual([2, 0, -1]);
  });
});

it('scrolls to entries that it has no room for, also where nobody has thought of so many', () => {
  const list = show(3, { scroll: 'none' });
  const row = show(3, { scroll: 'none', width: 320, height: 90, spaceX: 10 });
  const state = () => [list, row].map(({ clip, scrollBar }) => [!!clip, scrollBar.max]);
  const before = state();
  list.addItem(3);
  row.addItem(3);
  // Three cells just fit: 290 of 300 px down, 320 of 320 across. The fourth makes 390 and 430,
  // which leaves 90 and 110 to scroll, and only then is there a clip.
  expect([before, state()]).toEqual([
    [
      [false, 0],
      [false, 0],
    ],
    [
      [true, 90],
      [true, 110],
    ],
  ]);
  row.scrollTo(3);
  expect([row.scrollX, shown(row)]).toEqual([110, [1, 2, 3]]);
  row.removeItem(0);
  expect([row.scrollX, !!row.clip, shown(row)]).toEqual([0, false, [1, 2, 3]]);
});

it('a row that comes into view begins at its start, however far the one was scrolled whose cell it takes', () => {
  const inner = { width: 100, height: 80, scroll: 'horizontal', cellTemplate };
  const list = show(50, {
    cellTemplate: { type: 'Box', props: cellTemplate.props, child: [{ type: 'List', props: inner }] },
  });
  list.onRender(list, (cell) => {
    (cell.children[0] as List).array = [1, 2, 3];
  });
  const scrolls = (): number[] => list.cells.map(({ children }) => (children[0] as List).scrollBar.value);
  for (const { children } of list.cells) (children[0] as List).scrollBar.value = 70;
  list.refresh();
  // After a refresh the cells show the same rows as before, so the user's place in them is kept;
  // cells that go to other rows lose it.
  expect(scrolls()).toEqual([70, 70, 70]);
  list.scrollTo(20);
  expect(scrolls()).toEqual([0, 0, 0]);
});

it('of lists around each other, that one scrolls whose way the finger goes', () => {
  const inner = { width: 100, height: 80, scroll: 'horizontal', cellTemplate };
  const list = show(9, {
    cellTemplate: { type: 'Box', props: cellTemplate.props, child: [{ type: 'List', props: inner }] },
  });
  list.onRender(list, (cell) => {
    (cell.children[0] as List).array = [1, 2, 3];
  });
  const row = list.getCell(1)!.children[0] as List;
  pull(130, 100);
  pointer.up(50, 100);
  expect([list.scrollBar.value, row.scrollBar.value]).toEqual([30, 0]);
  // Back at the start, row 1 lies under y 150 again, where the next finger goes down.
  list.scrollTo(0);
  pointer.down(90, 150);
  for (const x of [70, 40]) pointer.move(x, 150);
  // Sideways the first 20 px settle who scrolls, and the 30 from 70 to 40 move the inner list.
  expect([list.scrollBar.value, row.scrollBar.value]).toEqual([0, 30]);
});
