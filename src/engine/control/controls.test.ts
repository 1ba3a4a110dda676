/*
 * Puts controls on the shared stage, plays a finger or mouse on them through `pointer`, and
 * compares what they show and which events they raise. Time passes by `mainLoop.step`, so a test
 * decides how long a player has had to see something before the next tap. Images come from
 * `cached`, which fills the loader at once, or from a `fetcher` that the test answers itself. What
 * is heard goes into a plain array, which usually serves as the listener's caller too. Stage,
 * loader, pointer and loop are common to all tests, which is why the engine is reset before each
 * one.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { png } from '#test/png';
import { List } from '../container/List';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import type { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { pointer } from '../input/Pointer';
import { loader } from '../load/Loader';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';
import { timer } from '../time/Timer';
import { Button } from './Button';
import { CheckBox } from './CheckBox';
import { Picture } from './Picture';
import { ProgressBar } from './ProgressBar';
import { Radio } from './Radio';
import { Slider } from './Slider';
import { TabBar } from './TabBar';

/**
 * The page has no image, only a size: enough for layout, and the texture is there without a load.
 */
const cached = (path: string, width: number, height: number): void =>
  loader.set(path, 'image', new Texture(new Page(null, width, height)));

function tap(x: number, y: number): void {
  pointer.down(x, y);
  pointer.up(x, y);
  // Without this the pointer would go on hovering: a button told of a tap goes to 2 on the press,
  // 1 on the release, and 0 only here.
  pointer.leave();
}

beforeEach(resetEngine);

describe('picture', () => {
  it('has the size of its file, and shows nothing while another one loads', () => {
    cached('a.png', 30, 40);
    const picture = create(Picture, { skin: 'a.png' });
    expect([picture.width, picture.height]).toEqual([30, 40]);
    picture.skin = 'b.png';
    expect(picture.width).toBe(0);
  });

  it('loads only while displayed, and ignores the answer for an older path', () => {
    const answers = new Map<string, () => void>();
    loader.fetcher = (address, done) => {
      // The picture is as wide as its address is long, so the width tells whose answer was used: 5
      // for 'b.png', 8 for 'long.png'.
      answers.set(address, () => done(png(address.length)));
      return () => {};
    };
    const picture = create(Picture, { skin: 'long.png' });
    mainLoop.step(16);
    expect([...answers.keys()]).toEqual([]);
    stage.addChild(picture);
    mainLoop.step(16);
    picture.skin = 'b.png';
    mainLoop.step(16);
    for (const answer of answers.values()) answer();
    mainLoop.step(16);
    expect([[...answers.keys()], picture.width]).toEqual([['long.png', 'b.png'], 5]);
  });

  it('asks again for a file that could not be had, as long as it shows', () => {
    const faults: string[] = [];
    reportTo((fault) => faults.push(fault));
    let tries = 0;
    loader.fetcher = (_, done) => {
      // The first try fails, the second brings a picture 5 wide. Only the failure may be reported,
      // hence a single fault at the end.
      done(++tries > 1 ? png(5) : null, 'offline');
      return () => {};
    };
    const picture = stage.addChild(create(Picture, { skin: 'a.png' }));
    mainLoop.step(16);
    expect([tries, picture.width]).toEqual([1, 0]);
    mainLoop.step(30_000);
    mainLoop.step(16);
    expect([tries, picture.width, faults.length]).toEqual([2, 5, 1]);
  });
});

describe('button', () => {
  const states = (button: Button): number[] => {
    const seen: number[] = [];
    button.on('change', seen, () => seen.push(button.state));
    return seen;
  };
  // Sprites lie at 0,0 with the same size unless `props` say otherwise, so a later one covers an
  // earlier one and a tap at 5,5 meets the topmost visible one.
  const show = <T extends Sprite>(type: new () => T, props: Partial<T> = {}): T =>
    stage.addChild(create(type, { width: 50, height: 50, ...props }));

  // State 0 is untouched, 1 hovered, 2 pressed. Leaving keeps the press alive, so coming back
  // gives 2 again; `cancelClick` ends it, so the next move only hovers and gives 1.
  it.each([
    ['pressed and let go', () => tap(5, 5), [2, 1, 0]],
    ['passed over', () => [pointer.move(5, 5), pointer.move(500, 5)], [1, 0]],
    [
      'left while pressed, and entered again',
      () => [pointer.down(5, 5), pointer.move(99, 5), pointer.move(5, 5)],
      [2, 0, 2],
    ],
    ['scrolled by the press', () => [pointer.down(5, 5), pointer.cancelClick(), pointer.move(5, 9)], [2, 0, 1]],
  ])('tells its states when %s', (_, act, expected) => {
    const seen = states(show(Button));
    act();
    expect(seen).toEqual(expected);
  });

  it('that says something else after a tap ignores the second of two quick ones', () => {
    const heard: string[] = [];
    const join = show(Button, { label: '加入3' });
    join.on('click', heard, () => {
      heard.push(join.label);
      join.label = join.label === '加入3' ? '加入2' : '撤回';
    });
    // Six taps, 150 apart, make only three clicks, because a new label holds back the tap that
    // follows too soon.
    for (let i = 0; i < 6; i++) {
      tap(5, 5);
      mainLoop.step(150);
    }
    expect(heard).toEqual(['加入3', '加入2', '撤回']);
  });

  it('that takes the place of a tapped one ignores the second of two quick taps', () => {
    const heard: string[] = [];
    const wear = show(Button);
    const drop = show(Button, { visible: false });
    wear.on('click', heard, () => {
      heard.push('wear');
      wear.visible = false;
      drop.visible = true;
    });
    drop.on('click', heard, () => heard.push('drop'));
    tap(5, 5);
    mainLoop.step(150);
    tap(9, 5);
    expect(heard).toEqual(['wear']);
    // Now 350 have passed since the swap. Neither button has a label or name to tell them apart,
    // so this shorter wait is enough.
    mainLoop.step(200);
    tap(5, 5);
    expect(heard).toEqual(['wear', 'drop']);
  });

  // The last column is what a tap hears 350 after the swap. Only the button of the same name
  // answers by then; another label or another name needs longer, and is heard at 650.
  it.each([
    ['says something else', { label: '跳过' }, { label: '逐个唤醒' }, []],
    ['is another one without words', { name: 'btnClose' }, { name: 'btnMail' }, []],
    ['closes the next window', { name: 'btnClose' }, { name: 'btnClose' }, ['next']],
  ])(
    'that takes the place of a tapped one waits until it can have been seen, unless it means the same: it %s',
    (_, before, after, heardSoon) => {
      const heard: string[] = [];
      const first = show(Button, before);
      const next = show(Button, { ...after, visible: false });
      first.on('click', heard, () => {
        first.visible = false;
        next.visible = true;
      });
      next.on('click', heard, () => heard.push('next'));
      tap(5, 5);
      mainLoop.step(350);
      tap(5, 5);
      expect(heard).toEqual(heardSoon);
      mainLoop.step(300);
      tap(5, 5);
      expect(heard).toEqual([...heardSoon, 'next']);
    },
  );

  it('that a long frame puts under a hasty finger waits until it can have been seen', () => {
    const heard: string[] = [];
    const open = show(Button, { label: '背包' });
    const sell = show(Button, { label: '出售', visible: false });
    open.on('click', heard, () => timer.callLater(sell, () => (sell.visible = true)));
    sell.on('click', heard, () => heard.push('sell'));
    tap(5, 5);
    mainLoop.step(16);
    // The loop claims to be late during the second tap, as if the finger had come down while the
    // long frame was still running.
    const isBehind = vi.spyOn(mainLoop, 'isBehind', 'get').mockReturnValue(true);
    tap(5, 5);
    isBehind.mockReturnValue(false);
    // So long did it take: only now it shows.
    mainLoop.step(900);
    // The taps come 50, 500 and 650 after the long step, and only the last counts. Were the 900 of
    // that step part of the wait, the first would already sell something.
    for (const [passed, expected] of [
      [50, []],
      [450, []],
      [150, ['sell']],
    ] as const) {
      mainLoop.step(passed);
      tap(5, 5);
      expect(heard).toEqual(expected);
    }
  });

  it.each([
    ['appears where a picture was tapped', Picture, {}, 100],
    ['takes the place of a button once the answer is there', Button, { label: '翻开' }, 1500],
    ['costs more than the last time', Button, { label: '30' }, 100],
  ])('%s: nobody buys before they can have seen it', (_, type, props, answer) => {
    const heard: string[] = [];
    const first = show<Sprite>(type, props as object);
    const buy = show(Button, { label: '60', visible: false });
    first.on('click', heard, () =>
      timer.once(answer, heard, () => {
        first.visible = false;
        buy.visible = true;
      }),
    );
    buy.on('click', heard, () => heard.push('bought'));
    tap(5, 5);
    // Small steps let the timer fire close to its time, so `buy` has been visible for about 500
    // when the tap comes: with an answer after 100, 600 pass in all. The three steps further down
    // make it about 800, which is enough.
    for (let passed = 0; passed < answer + 500; passed += 100) mainLoop.step(100);
    tap(5, 5);
    expect(heard).toEqual([]);
    for (let i = 0; i < 3; i++) mainLoop.step(100);
    tap(5, 5);
    expect(heard).toEqual(['bought']);
  });

  it('that closes its window keeps a second tap from what lies below until that can have been seen', () => {
    const heard: string[] = [];
    const below = show(Picture, { width: 20, height: 20 });
    const close = show(Button);
    close.on('click', heard, () => close.removeSelf());
    below.on('click', heard, () => heard.push('below'));
    tap(5, 5);
    mainLoop.step(150);
    tap(5, 5);
    mainLoop.step(300);
    tap(5, 5);
    expect(heard).toEqual([]);
    // The taps before came at 0, 150 and 450, and the picture heard none. These come at 600 and
    // 750 and both count: once the wait is over, quick taps on the same thing are fine.
    for (let i = 0; i < 2; i++) {
      mainLoop.step(150);
      tap(5, 5);
    }
    expect(heard).toEqual(['below', 'below']);
  });

  it('shows the row of its state, and the first for states without one', () => {
    cached('b.png', 50, 60);
    const button = create(Button, { skin: 'b.png', stateNum: 2, labelColors: '#111111,#222222', label: 'x' });
    // Two states share a file 60 high, so rows begin at 0 and 30. State 2 has neither row nor
    // colour and falls back to the first of each. The brush only notes where the row it is given
    // begins.
    const rows = [0, 1, 2].map((state) => {
      button.state = state as 0;
      let top = -1;
      button.paint({ picture: ({ frame }: Texture) => (top = frame.y) } as never);
      return [top, button.labelNode.color];
    });
    expect([button.height, rows]).toEqual([
      30,
      [
        [0, '#111111'],
        [30, '#222222'],
        [0, '#111111'],
      ],
    ]);
  });

  it('stays pressed while selected, looks so also when disabled, and returns to it', () => {
    const button = show(Button, { selected: true, labelColors: '#111111,#222222,#333333', label: 'x' });
    tap(5, 5);
    button.disabled = true;
    // Disabled is state 3, yet the colour stays the third, that of state 2, and not the first as
    // for other states without a colour.
    const seen = [button.state, button.labelNode.color];
    button.disabled = false;
    expect([...seen, button.state]).toEqual([3, '#333333', 2]);
  });

  it.each([
    ['check box', CheckBox, [true, false, true]],
    ['radio', Radio, [true, true, true]],
  ])('%s is selected before its click is raised, and can be set back there', (_, type, expected) => {
    const box = show<Button>(type);
    const seen = [1, 2, 3].map(() => {
      tap(5, 5);
      return box.selected;
    });
    expect(seen).toEqual(expected);
    // Two taps are needed: the check box is on by now, so the first would turn it off anyway. The
    // second turns it on before the handler runs, and the handler's `false` must last.
    box.on('click', box, () => {
      box.selected = false;
    });
    tap(5, 5);
    tap(5, 5);
    expect(box.selected).toBe(false);
  });
});

describe('tab bar', () => {
  function bar(props: Partial<TabBar>, ...names: string[]): TabBar {
    // `selectedIndex` is set before there are items, so the bar has to apply it to those that are
    // added afterwards.
    const tabs = create(TabBar, { width: 300, height: 50, ...props });
    for (const [i, name] of names.entries()) tabs.addChild(create(Button, { name, x: i * 100, width: 90, height: 50 }));
    return stage.addChild(tabs);
  }
  const look = (tabs: TabBar): string => tabs.items.map(({ selected }) => (selected ? 'X' : '-')).join('');

  // Items are 90 wide and begin 100 apart, so 95 falls into a gap. At 310 lies 'other', whose name
  // keeps it out of `items`; hence three marks for four buttons. A second tap on the selected item
  // tells nothing.
  it.each([
    ['shows what its scene selected', { selectedIndex: 1 }, [], '-X-', []],
    ['selects what is tapped, once', {}, [110, 110, 210], '--X', [1, 2]],
    ['ignores what is no item', { selectedIndex: 0 }, [95, 310], 'X--', []],
  ] as const)('%s', (_, props, taps, expected, told) => {
    const tabs = bar(props, 'item0', 'item1', 'item2', 'other');
    const seen: number[] = [];
    tabs.on('select', seen, (index) => seen.push(index));
    for (const x of taps) tap(x, 5);
    expect([look(tabs), seen]).toEqual([expected, told]);
  });

  it('what another tab lists begins at its top, also when it comes later; the same list stays where it was', () => {
    const tabs = bar({ selectedIndex: 0 }, 'item0', 'item1', 'item2');
    const cellTemplate = { type: 'Box', props: { width: 100, height: 100 } };
    const list = stage.addChild(
      create<List>(List, { y: 100, width: 100, height: 300, scroll: 'vertical', cellTemplate }),
    );
    const placeAfter = (entries: readonly number[]): number => {
      list.array = entries;
      return list.scrollBar.value;
    };
    const first = Array.from({ length: 20 }, (_, i) => i);
    list.array = first;
    list.scrollTo(10);
    tap(110, 5);
    // A new array with equal entries counts as the same list, so the place stays at row 10, which
    // is 1000. The tap is still remembered: 500 later, different entries begin at 0.
    expect(placeAfter([...first])).toBe(1000);
    mainLoop.step(500);
    expect(placeAfter(first.map((i) => i + 20))).toBe(0);
    list.scrollTo(10);
    // The entries differ again, but no tab was tapped since the last jump to the top, so the list
    // stays.
    expect([placeAfter(first), tabs.selectedIndex]).toEqual([1000, 1]);
    // Whoever turns the wheel reads already.
    tap(210, 5);
    // The wheel acts on what lies under the pointer, so it must be over the list first. It adds
    // 100 to the 1000.
    pointer.move(50, 200);
    pointer.wheel(100);
    expect(placeAfter(first.map((i) => i + 40))).toBe(1100);
  });

  it('a strip that another tab fills shows what is selected there', () => {
    bar({ selectedIndex: 0 }, 'item0', 'item1', 'item2');
    const cellTemplate = { type: 'Box', props: { width: 100, height: 100 } };
    const props = { y: 100, width: 300, height: 100, scroll: 'horizontal', selectEnabled: true, cellTemplate } as const;
    const strip = stage.addChild(create<List>(List, props));
    strip.array = Array.from({ length: 20 }, (_, i) => i);
    for (const [x, selected, place] of [
      [110, 12, 1200],
      [210, 1, 0],
    ]) {
      // Starts away from both expected places. Entry 12 is then brought to the front at 1200,
      // while entry 1 is already in view with the strip at its start, so that stays at 0.
      strip.scrollTo(15);
      tap(x, 5);
      strip.array = strip.array.map((_, i) => x + i);
      strip.selectedIndex = selected;
      mainLoop.step(16);
      expect(strip.scrollBar.value).toBe(place);
    }
  });

  it('takes its items anew when asked, and places them once it has a space', () => {
    const tabs = bar({ selectedIndex: 1, space: 4 }, 'item0', 'item1', 'item2');
    tabs.items[0].removeSelf();
    tabs.children.forEach((item, i) => {
      item.name = `item${i}`;
    });
    // Renaming and removing alone don't renew `items`. The selected index 1 now means the last of
    // two, and the second item lies at 90 + 4.
    tabs.initItems();
    expect([look(tabs), tabs.items.map(({ x }) => x)]).toEqual(['-X', [0, 94]]);
  });
});

describe('slider, 200 wide with a thumb of 20', () => {
  function slider(props: Partial<Slider>): { slider: Slider; told: string[] } {
    cached('s-thumb.png', 20, 20);
    const made = stage.addChild(create(Slider, { width: 200, height: 20, skin: 's.png', ...props }));
    const told: string[] = [];
    made.on('change', told, () => told.push(`${made.value}`));
    made.on('changed', told, () => told.push('let go'));
    return { slider: made, told };
  }

  // The thumb can travel 200 - 20 = 180. Dragged from 5 to 95 it moves 90, half of that, which is
  // 5 of 10; 96 rounds to the same step and tells nothing. A press beside the thumb centres it
  // there. With steps of 0.1, 54 of 180 must read 0.3 without a rounding tail.
  it.each([
    ['follows the finger in steps, also outside', { max: 10 }, [5, 95, 96, 999], ['5', '10', 'let go']],
    ['jumps to a tap beside the thumb', { max: 10 }, [100], ['5', 'let go']],
    ['takes fractions', { max: 1, step: 0.1 }, [10, 64], ['0.3', 'let go']],
    ['stays in its range', { min: 3, max: 5, value: 4 }, [100, -50], ['3', 'let go']],
  ])('%s', (_, props, [from, ...moves], expected) => {
    const { told } = slider(props);
    pointer.down(from, 10);
    for (const x of moves) pointer.move(x, 10);
    pointer.up(moves.at(-1) ?? from, 10);
    expect(told).toEqual(expected);
  });

  it('keeps its value in a range that changes', () => {
    const { slider: made, told } = slider({ value: 50 });
    made.max = 20;
    // The minimum now exceeds the maximum of 20, and it wins: the value becomes 30.
    made.min = 30;
    expect([made.value, told]).toEqual([30, ['20', '30']]);
  });
});

describe('progress bar, 200 wide with ends of 10', () => {
  // The width is 20 for both ends plus the value's share of the other 180: 0.5 gives 110. Values
  // above 1 count as 1, NaN as 0, and at 0 the bar is hidden, since its ends alone would still
  // show.
  it.each([
    [0, false, 20],
    [0.5, true, 110],
    [7, true, 200],
    [Number.NaN, false, 20],
  ])('at %d', (value, visible, width) => {
    const progress = create(ProgressBar, { width: 200, height: 20, sizeGrid: '0,10,0,10', value: 0.2 });
    progress.value = value;
    const bar = progress.parts[1];
    expect([bar.visible, bar.width]).toEqual([visible, width]);
  });
});
