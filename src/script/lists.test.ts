/*
 * Checks lists together with the components and sheets that react to them: nodes shown for an
 * empty list, sizes that follow the entries, news of a new array, ticks and the pop-up of cells.
 * `show` builds a list, hangs components on it and stages it; a test then usually sets `array` and
 * reads the result at once. Cells are 106 square, and the entries are plain numbers because mostly
 * their count matters. Only the pop-up needs the main loop to be stepped.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Component } from '#engine';
import { Box, Button, create, Label, List, mainLoop, resetEngine, Sprite, stage, TabBar } from '#engine';
import { CheckList } from '../game/orv/render/sysTools/comp/CheckList';
import { ListPopComp } from '../game/orv/render/sysTools/comp/script/ListPopComp';
import { EmptyInk } from './EmptyInk';
import { FitsList } from './FitsList';
import { ListDocker } from './ListDocker';
import { ListDockerHeight } from './ListDockerHeight';
import { ListNullShow } from './ListNullShow';
import { ListShore } from './ListShore';
import { OnListArrayChange } from './OnListArrayChange';

beforeEach(resetEngine);

const cell = { type: 'Box', props: { width: 106, height: 106 } };
/**
 * `props` is spread last, so a test can bring its own `cellTemplate`. Components are added before
 * staging, and are thus in place when the list first appears.
 */
function show<T extends List>(type: new () => T, props: Partial<List>, ...components: (new () => Component)[]): T {
  const list = create<T>(type, { cellTemplate: cell, ...props } as Partial<T>);
  for (const component of components) list.addComponent(component);
  return stage.addChild(list);
}
const entries = (count: number): number[] => Array.from({ length: count }, (_, i) => i);

it('a list shows other nodes while it is empty, and hints at where it can scroll', () => {
  const list = show(ListNullShow, { scroll: 'vertical', width: 106, height: 212 });
  const nodes = {
    _target: new Sprite(),
    _hideTarget: new Sprite(),
    _showLessMin: new Sprite(),
    _showMoreMin: new Sprite(),
    _showMoreMax: new Sprite(),
    _showLessMax: new Sprite(),
  };
  Object.assign(list, nodes);
  // A visible node gives its name; for a hidden one the empty array vanishes in `flatMap`.
  const shown = (): string[] => Object.entries(nodes).flatMap(([name, node]) => (node.visible ? name : []));
  list.array = [];
  // An empty list is at its start and its end at once, so both ends show the node for "no
  // further".
  expect(shown()).toEqual(['_target', '_showMoreMin', '_showLessMax']);
  list.array = entries(5);
  // Five rows need 530 in a height of 212, so there is room to scroll towards the end. Below, 100
  // lies between the ends, and 1000 is past the end and counts as the end.
  expect(shown()).toEqual(['_hideTarget', '_showMoreMin', '_showMoreMax']);
  list.scrollBar.value = 100;
  expect(shown()).toEqual(['_hideTarget', '_showLessMin', '_showMoreMax']);
  list.scrollBar.value = 1000;
  expect(shown()).toEqual(['_hideTarget', '_showLessMin', '_showLessMax']);
  list.array = [];
  // The node for an empty list is hidden along with the list, and returns with it although the
  // array hasn't changed.
  list.visible = false;
  expect(nodes._target.visible).toBe(false);
  list.visible = true;
  expect(nodes._target.visible).toBe(true);
});

it('the shore below a short list lies in the room that no row takes, and leaves with it', () => {
  const list = show(ListNullShow, { scroll: 'vertical', width: 640, height: 900 });
  const words = new Label();
  words.addChild(new EmptyInk());
  list._target = words;
  // NaN stands for a shore that is missing or hidden, so it can't be mistaken for a position.
  const free = (): number => {
    const shore = stage.children.find((child) => child instanceof ListShore);
    return shore?.visible ? shore.y : Number.NaN;
  };
  list.array = entries(0);
  expect(free()).toBeNaN();
  list.array = entries(12);
  // Six cells fit into 640, so 12 entries fill two rows and the shore must start below 212. The 48
  // entries further down make eight rows, 848 of 900, which leaves too little room for it.
  expect(free()).toBeGreaterThan(2 * 106);
  list.array = entries(48);
  expect(free()).toBeNaN();
});

it('a sheet is as high as its list, and on taller phones higher than it was built', () => {
  const sheet = stage.addChild(create(Box, { width: 300, height: 800 }));
  // Added while the sheet is still empty, so the component has to cope with a list that comes
  // later.
  sheet.addComponent(FitsList);
  const list = sheet.addChild(
    create<ListNullShow>(ListNullShow, { cellTemplate: cell, scroll: 'vertical', top: 100, bottom: 100 }),
  );
  list.array = entries(3);
  expect(sheet.height).toBe(200 + 3 * 106);
  list.array = entries(8);
  // Eight rows would need 200 + 848 = 1048, but here the height the sheet was built with is the
  // limit. On the taller stage the same rows get their 1048, without a new array being set.
  expect(sheet.height).toBe(800);
  stage.fit(450, 975, 1);
  expect(sheet.height).toBe(200 + 8 * 106);
  stage.fit(450, 800, 1);
  expect(sheet.height).toBe(800);
});

it('a sheet with tabs grows on taller phones, and stays so on pages that need less', () => {
  stage.fit(450, 975, 1);
  const sheet = stage.addChild(create(Box, { width: 300, height: 800 }));
  sheet.addComponent(FitsList);
  sheet.addChild(create(TabBar, { height: 60 }));
  const list = sheet.addChild(
    create<ListNullShow>(ListNullShow, { cellTemplate: cell, scroll: 'vertical', top: 100, bottom: 100 }),
  );
  list.array = entries(3);
  // Three rows need just 518, but a sheet with a tab bar doesn't shrink below its built height.
  expect(sheet.height).toBe(800);
  list.array = entries(8);
  expect(sheet.height).toBe(200 + 8 * 106);
  list.array = entries(3);
  // The height reached for eight rows is kept when a page has fewer; it takes a change of the
  // stage to bring back 800.
  expect(sheet.height).toBe(200 + 8 * 106);
  stage.fit(450, 800, 1);
  expect(sheet.height).toBe(800);
});

it('a docked list is as long as its entries, up to a limit', () => {
  const list = show(List, { spaceX: 10, spaceY: 4 }, ListDocker, ListDockerHeight);
  list.array = entries(3);
  // Both sizes count the three entries and the gaps between them: 3 * 106 + 2 * 10 and 3 * 106 + 2
  // * 4.
  expect([list.width, list.height]).toEqual([338, 326]);
  list.getComponent(ListDocker)!.maxW = 300;
  list.array = entries(4);
  // Four entries would take 454. An empty list must give 0, not a negative width from its missing
  // gap.
  expect(list.width).toBe(300);
  list.array = [];
  expect(list.width).toBe(0);
});

it('tells of each new array, and names the scene when it stands on no list', () => {
  const told: unknown[] = [];
  class Told extends OnListArrayChange {
    protected override onListArrayChange(list: List, array: readonly unknown[]): void {
      told.push(list, array);
    }
  }
  const list = show(List, {}, Told);
  list.array = [1];
  expect(told).toEqual([list, [1]]);
  list.getComponent(Told)!.destroy();
  list.array = [];
  // Each call pushes two values, so a length of 2 means that the destroyed component heard nothing
  // more.
  expect(told).toHaveLength(2);
  expect(() => stage.addChild(new Sprite()).addComponent(OnListArrayChange)).toThrow('里面的List是不是挂错脚本了');
});

it('the selected cell of a check list is ticked', () => {
  const button = { type: 'Button', props: { name: 'selectBtn' } };
  const list = show(CheckList, { cellTemplate: { ...cell, child: [button] }, array: entries(3), selectedIndex: 1 });
  const ticks = (): boolean[] => list.cells.map((each) => each.getChildByName('selectBtn', Button)!.selected);
  expect(ticks()).toEqual([false, true, false]);
  list.selectedIndex = 2;
  expect(ticks()).toEqual([false, false, true]);
});

it('cells pop up one after the other', () => {
  const list = show(List, { array: entries(4) }, ListPopComp);
  // A cell without an entrance counts as full size.
  const scales = (): number[] => list.cells.map(({ entrance }) => entrance?.scale ?? 1);
  mainLoop.step(0);
  expect(Math.max(...scales())).toBeCloseTo(0);
  mainLoop.step(31);
  // By 31 ms the second cell has begun and the third has not; by 131 ms the last one is done.
  expect(scales().map((scale) => scale > 0)).toEqual([true, true, false, false]);
  mainLoop.step(100);
  expect(scales()).toEqual([1, 1, 1, 1]);
});
