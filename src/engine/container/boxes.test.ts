/*
 * Checks the boxes that lay out their children, the panel that scrolls them, and the bar that
 * holds the scroll value. Children are plain sprites added by `fill`. Layout waits for the next
 * frame unless a size is read, so most tests change something, step the loop once and then compare
 * places or scroll values. The panel cases also pin down how a scroll place survives a change of
 * height.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { pointer } from '../input/Pointer';
import { Label } from '../text/Label';
import { mainLoop } from '../time/MainLoop';
import { Box } from './Box';
import { HBox } from './HBox';
import { Panel } from './Panel';
import { ScrollBar } from './ScrollBar';
import { VBox } from './VBox';

function fill<T extends Sprite>(box: T, ...children: Partial<Sprite>[]): T {
  for (const props of children) box.addChild(create(Sprite, props));
  return box;
}
const places = (box: Sprite): number[][] => box.children.map(({ x, y }) => [x, y]);

beforeEach(resetEngine);

describe('layout boxes', () => {
  const small = { width: 20, height: 10 };
  const large = { width: 30, height: 50, y: 7 };
  // With a space of 4 the second child begins at 20 + 4 = 24 and the third at 24 + 30 + 4 = 58.
  // Without `align` a child keeps its own y, here 7. A mirrored child reaches to the left of its
  // x: after one 40 wide it covers 44 to 64 and so stands at 64. A pivot in the middle puts x at
  // 10.
  it.each([
    [
      'one after another, hidden ones too',
      HBox,
      {},
      [small, { ...large, visible: false }, small],
      [
        [0, 0],
        [24, 7],
        [58, 0],
      ],
    ],
    [
      'aligned to the middle',
      HBox,
      { align: 'middle' },
      [small, large],
      [
        [0, 20],
        [24, 0],
      ],
    ],
    [
      'aligned to the bottom of a set height',
      HBox,
      { align: 'bottom', height: 100 },
      [small, large],
      [
        [0, 90],
        [24, 50],
      ],
    ],
    [
      'scaled and mirrored ones by their looks',
      HBox,
      {},
      [{ ...small, scaleX: 2 }, { ...small, scaleX: -1 }, small],
      [
        [0, 0],
        [64, 0],
        [68, 0],
      ],
    ],
    [
      'around their pivots',
      HBox,
      {},
      [{ ...small, anchorX: 0.5 }, small],
      [
        [10, 0],
        [24, 0],
      ],
    ],
    [
      'down',
      VBox,
      { align: 'right' },
      [small, large],
      [
        [10, 0],
        [0, 14],
      ],
    ],
  ] as const)('%s', (_, type, props, children, expected) => {
    const box = fill(create<HBox | VBox>(type, { space: 4, ...props } as object), ...children);
    mainLoop.step(16);
    expect(places(box)).toEqual(expected);
  });

  it('lay out once for many changes, and at once when their size is read', () => {
    let count = 0;
    class Counted extends HBox {
      protected override layout(): void {
        count++;
        super.layout();
      }
    }
    const box = fill(create(Counted, { space: 4 }), small, large);
    // Reading the width forces the layout: 20 + 4 + 30 = 54.
    expect([box.width, count]).toEqual([54, 1]);
    box.children[0].width = 40;
    box.children[0].visible = false;
    mainLoop.step(16);
    mainLoop.step(16);
    // The new width gives 40 + 4 + 30 = 74, as hidden children keep their room. Two changes, two
    // frames and another look at the width add one layout together.
    expect([box.width, places(box), count]).toEqual([
      74,
      [
        [0, 0],
        [44, 7],
      ],
      2,
    ]);
  });

  it('tell the box around them of their new size', () => {
    const inner = fill(new VBox(), small);
    const outer = new Box();
    outer.addChild(inner);
    const sizes: number[] = [];
    outer.on('resize', sizes, () => {
      sizes.push(outer.height);
    });
    fill(inner, small);
    mainLoop.step(16);
    // The inner box grows from 10 to 20, and the outer one tells of it once, with its new height
    // already in place.
    expect(sizes).toEqual([20]);
  });
});

describe('panel', () => {
  it.each([
    ['its beginning', 0, 0],
    ['its middle', 400, 550],
    ['its end', 1000, 1300],
  ])('that becomes lower, as when a phone is turned, keeps %s in sight', (_, value, then) => {
    const panel = create(Panel, { width: 750, height: 1600, scroll: 'vertical' });
    stage.addChild(fill(panel, { width: 50, height: 2600 }));
    mainLoop.step(16);
    panel.vScrollBar.value = value;
    // The range grows from 1,000 to 1,300. A place in between moves by half of that, 400 + 150 =
    // 550, while 0 stays 0 and the old end becomes the new one.
    panel.height = 1300;
    mainLoop.step(16);
    expect([panel.vScrollBar.value, panel.scrollY]).toEqual([then, then]);
  });

  it('that was so high for a while that all of it showed, stands where it stood', () => {
    const panel = create(Panel, { width: 750, height: 1300, scroll: 'vertical' });
    const [content] = stage.addChild(fill(panel, { width: 50, height: 1500 })).children;
    const turn = (): void => {
      for (const height of [1600, 1300]) {
        panel.height = height;
        mainLoop.step(16);
      }
    };
    mainLoop.step(16);
    panel.vScrollBar.value = 200;
    turn();
    // At 1600 high the range is 0 and the bar falls to 0. The place from before, 200 of 200, is
    // remembered and used again as soon as there is a range.
    expect(panel.vScrollBar.value).toBe(200);
    // Rewinding also drops the remembered place, or turning would bring the 200 back.
    panel.rewind();
    turn();
    expect(panel.vScrollBar.value).toBe(0);
    panel.vScrollBar.value = 200;
    panel.height = 1600;
    mainLoop.step(16);
    // Something else is in it now.
    content.height = 1400;
    mainLoop.step(16);
    panel.height = 1300;
    mainLoop.step(16);
    expect(panel.vScrollBar.value).toBe(0);
  });

  it.each([
    ['y', 'vertical', 50],
    ['x', 'vertical', 0],
    ['y', 'horizontal', 50],
    ['x', 'horizontal', 50],
  ] as const)('a wheel along %s moves a %s one to %i', (axis, scroll, then) => {
    const panel = create(Panel, { width: 100, height: 100, scroll });
    stage.addChild(fill(panel, { width: 300, height: 300 }));
    mainLoop.step(16);
    // The wheel goes to what lies under the pointer, so that has to be over the panel first.
    pointer.move(20, 20);
    pointer.wheel(50, axis);
    // One axis at the most moves in these cases, so the sum shows its value. A wheel along y falls
    // back to the horizontal bar, but one along x does not move a vertical panel.
    expect(panel.scrollX + panel.scrollY).toBe(then);
  });

  it('scrolls as far as its content reaches, and hits nothing outside', () => {
    const panel = create(Panel, { width: 100, height: 100, scroll: 'vertical' });
    stage.addChild(fill(panel, { y: 150, width: 50, height: 150 }));
    mainLoop.step(16);
    panel.vScrollBar.value = 999;
    // The child ends at 150 + 150 = 300, which leaves 200 to scroll. The clip is 100 high plus a
    // rim of 8 on either side.
    expect([panel.vScrollBar.value, panel.scrollY, panel.clip?.height]).toEqual([200, 200, 116]);
    panel.children[0].height = 20;
    mainLoop.step(16);
    // Now the child ends at 170, so the range shrinks to 70 and takes the value with it.
    expect(panel.vScrollBar.value).toBe(70);
  });

  it('that does not scroll cuts pictures off at its own edge', () => {
    const panel = create(Panel, { width: 100, height: 100, scroll: 'vertical' });
    // The clip has to be made anew here, since the one for scrolling reaches beyond the edge by
    // its rim.
    panel.scroll = 'none';
    expect([panel.clip?.width, panel.clip?.height]).toEqual([100, 100]);
  });
});

describe('scroll bar', () => {
  it.each([
    ['a value within', (bar: ScrollBar) => (bar.value = 40), [40, 1]],
    ['no value beyond the end', (bar: ScrollBar) => (bar.value = 140), [100, 1]],
    ['the same value silently', (bar: ScrollBar) => (bar.value = 10), [10, 0]],
    ['range and value silently', (bar: ScrollBar) => bar.setScroll(20, 50, 70), [50, 0]],
    ['the value when the range ends before it', (bar: ScrollBar) => (bar.max = 5), [5, 1]],
  ])('takes %s', (_, act, expected) => {
    const bar = new ScrollBar();
    // Set before the listener is added, so the count covers what `act` does and nothing else.
    bar.setScroll(0, 100, 10);
    let changes = 0;
    bar.on('change', bar, () => changes++);
    act(bar);
    expect([bar.value, changes]).toEqual(expected);
  });
});

it('follows a text that may be as high as it likes again', () => {
  const label = create(Label, { width: 100, height: 90, fontSize: 20 });
  const below = create(Sprite, { height: 10 });
  const box = create(VBox, {});
  for (const child of [label, below]) box.addChild(child);
  label.text = 'one';
  // NaN takes the set height away, and the label is as high as its text again: 20 for one line, 0
  // for none.
  label.height = Number.NaN;
  mainLoop.step(16);
  expect(below.y).toBe(20);
  label.text = '';
  mainLoop.step(16);
  expect(below.y).toBe(0);
});
