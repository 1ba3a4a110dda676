import { beforeEach, expect, it, vi } from 'vitest';
import type { SceneNode } from '#engine';
import { Box, create, host, mainLoop, Panel, pointer, resetEngine, Sprite, scenes, stage } from '#engine';
import { UITools } from '../game/orv/render/sysTools/utils/UITools';
import { ClickSlidingPanel } from './ClickSlidingPanel';

const cell: SceneNode = { type: 'Box', props: { name: 'cell', width: 90, height: 60, anchorX: 0.5, anchorY: 0.5 } };
const told = vi.fn();

beforeEach(() => {
  resetEngine();
  told.mockClear();
});

/** A row of cells 90 long and 10 apart in a panel 300 long: an item i is selected at i * 100 - 105. */
function show(count: number, selectIndex?: number, props: Partial<ClickSlidingPanel> = {}) {
  const view = stage.addChild(new Box());
  const node = create(Panel, { width: 300, height: 60 });
  node.addChild(scenes.build(cell));
  const [left, right, cover] = [{}, {}, { width: 300, height: 60 }].map((size) => view.addChild(create(Sprite, size)));
  const panel = node.addComponent(ClickSlidingPanel<string>);
  const nodes = { _leftTarget: left, _rightTarget: right, _clickNode: cover };
  Object.assign(panel, { _isVertical: false, _cellSpace: 10, ...nodes, ...props });
  view.addChildAt(node, 0);
  const items = Array.from({ length: count }, (_, i) => `item ${i}`);
  UITools.setClickPanelData(node, items, told, { selectIndex });
  steps(2);
  return { panel, node, left, right, items, cells: () => node.children[0].children };
}

function steps(count: number, ms = 16): void {
  for (let i = 0; i < count; i++) mainLoop.step(ms);
}

function tap(x: number): void {
  pointer.down(x, 30);
  pointer.up(x, 30);
  steps(1);
}

it('shows a cell for each item and moves to the selected one', () => {
  const { panel, node, left, right, cells } = show(3, 7);
  expect([panel.SelectIndex, panel.SelectDataSource, told.mock.calls]).toEqual([2, 'item 2', [[2, 'item 2']]]);
  expect([left.visible, right.visible]).toEqual([true, false]);
  expect(cells().map(({ x }) => x)).toEqual([45, 145, 245]);
  steps(1, 1000);
  expect(node.hScrollBar.value).toBe(95);
  expect(cells().map(({ scaleX }) => scaleX)).toEqual([0.9, 0.9, 1]);
});

it.each([
  ['the next button', (view: ReturnType<typeof show>) => view.right.click(), 1],
  ['a tap on a cell', () => tap(245), 1],
  ['a tap in a gap', () => tap(201), 0],
  ['a tap beside the cells', () => tap(20), 0],
])('%s selects', (_, act, index) => {
  const view = show(3, 0);
  steps(1, 1000);
  act(view);
  steps(1);
  expect(view.panel.SelectIndex).toBe(index);
});

it.each([
  ['slowly', 100, 2, 1],
  ['fast, as far as it was thrown', 3 * 16, 1, 3],
  ['beyond the end', 400, 1, 4],
])('a drag %s selects the cell where it ends', (_, way, frames, index) => {
  const { panel } = show(5, 0);
  steps(1, 1000);
  pointer.down(290, 30);
  for (let i = 1; i <= frames; i++) {
    steps(1, frames > 1 ? 200 : 16);
    pointer.move(290 - (way * i) / frames, 30);
    // A second move in the same frame has no speed of its own.
    pointer.move(290 - (way * i) / frames, 30);
  }
  pointer.up(290 - way, 30);
  steps(2);
  expect(panel.SelectIndex).toBe(index);
});

it('tells of a repeated selection only when asked to', () => {
  const { panel } = show(2, 0, { _canRepeatSelect: false });
  panel.changeSelect(0);
  steps(1);
  expect(told).toHaveBeenCalledTimes(1);
  panel._canRepeatSelect = true;
  panel.changeSelect(0);
  steps(1);
  expect(told).toHaveBeenCalledTimes(2);
});

it('reuses its cells, and takes them along', () => {
  const { panel, node, cells, right } = show(3, 0);
  const before = [...cells()];
  panel.setData([]);
  expect([cells(), panel.SelectIndex]).toEqual([[], -1]);
  panel.setData(['a', 'b']);
  expect(cells()).toEqual(before.slice(0, 2));
  node.destroy();
  expect(before.every(({ destroyed }) => destroyed)).toBe(true);
  expect(right.hasListener('click')).toBe(false);
});

it('a panel without a cell says so', () => {
  const alert = vi.spyOn(host, 'alert').mockImplementation(() => {});
  const node = create(Panel, { name: 'panelHero' });
  const panel = node.addComponent(ClickSlidingPanel);
  stage.addChild(node);
  panel.setData([1], told, { selectIndex: 0 });
  steps(3);
  expect(alert).toHaveBeenCalledWith('里的panelHero 中缺少渲染用的单元格组件');
  expect(told).not.toHaveBeenCalled();
});
