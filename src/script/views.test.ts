/*
 * Checks that a switcher keeps just the chosen child in its box, and that a panel of tabs limits
 * its width and scrolling to the tabs that count.
 */
import { beforeEach, expect, it } from 'vitest';
import { Box, Button, create, Panel, resetEngine, Sprite, stage, TabBar } from '#engine';
import { UITools } from '../game/orv/render/sysTools/utils/UITools';
import { PanelTab } from './PanelTab';
import { ViewSwitcher } from './ViewSwitcher';

beforeEach(resetEngine);

it('a switcher shows one of its children, by any of its names', () => {
  const box = new Box();
  for (const name of ['1', '2|sp', '3']) box.addChild(create(Box, { name }));
  // Kept here because the switcher takes children out of the box.
  const [first, second] = box.children;
  const shown = (): string[] => box.children.map(({ name }) => name);
  const switcher = box.addComponent(ViewSwitcher);
  // Off the stage a switch finds nothing, even for a name that exists.
  expect(UITools.showViewSwitcherByName(box, 1)).toBeNull();
  stage.addChild(box);
  expect(shown()).toEqual(['1']);
  expect([UITools.showViewSwitcherByName(box, 'sp'), shown()]).toEqual([second, ['2|sp']]);
  // Feature code may have moved or hidden it.
  stage.addChild(second).visible = false;
  // Asking for the current view again must still bring it back into the box and make it visible.
  expect([switcher.changeView('2')?.visible, shown()]).toEqual([true, ['2|sp']]);
  expect([switcher.changeView('none'), shown()]).toEqual([null, []]);
  switcher.changeView('1');
  UITools.clearViewSwitcher(box);
  expect(shown()).toEqual([]);
  // The box is empty by now, so the children taken out have to be destroyed along with it.
  box.destroy();
  expect([first.destroyed, second.destroyed]).toEqual([true, true]);
});

it.each([
  [400, 400, 140, true],
  [600, 540, 0, false],
])('a panel %i wide scrolls five tabs no further than needed', (room, width, max, scrolls) => {
  const panel = create(Panel, { scroll: 'horizontal', width: room, height: 50 });
  const bar = panel.addChild(new Box()).addChild(create(TabBar, { space: 10 }));
  for (let i = 0; i < 6; i++)
    bar.addChild(create(Button, { name: `item${i}`, width: 100, height: 50, tag: i < 5 ? i : null }));
  panel.addComponent(PanelTab);
  stage.addChild(new Sprite()).addChild(panel);
  const { hScrollBar } = panel;
  // The sixth button has no tag and doesn't count: 5 * 100 + 4 * 10 = 540. In 400 that leaves 140
  // to scroll; a panel of 600 shrinks to 540 and needs none.
  expect([panel.width, hScrollBar.max, hScrollBar.touchScroll]).toEqual([width, max, scrolls]);
  hScrollBar.value = 1000;
  expect(hScrollBar.value).toBe(max);
});
