import { beforeEach, expect, test } from 'vitest';
import { Box, Button, Picture, resetEngine, stage } from '#engine';
import { faultsOf } from '#test/walk/inspect';

/** A panel on a tab, with a button and a bar of the main screen above all. */
function scene() {
  const tab = new Box();
  const panel = new Box();
  const bar = new Box();
  for (const box of [tab, panel]) Object.assign(box, { width: 400, height: 400 });
  const button = Object.assign(new Button(), { name: 'btnWish', width: 100, height: 50, y: 100 });
  Object.assign(bar, { name: 'bar', width: 400, height: 60, y: 300, mouseEnabled: true });
  bar.on('click', bar, () => {});
  // Without pictures it would count as empty.
  for (const skin of ['a.png', 'b.png']) panel.addChild(Object.assign(new Picture(), { skin }));
  panel.addChild(button);
  tab.addChild(panel);
  stage.addChild(tab);
  stage.addChild(bar);
  return { tab, panel, bar, button };
}

beforeEach(resetEngine);

test('a panel that players see and use is fine', () => {
  expect(faultsOf(scene().panel)).toEqual([]);
});

test('a panel on a closed tab is a fault', () => {
  const { tab, panel } = scene();
  tab.visible = false;
  expect(faultsOf(panel).join()).toContain('nobody sees it');
});

test('a button under a strip is a fault', () => {
  const { panel, bar } = scene();
  bar.y = 90;
  expect(faultsOf(panel)).toEqual([`Button "btnWish" can't be tapped: Box "bar" lies on it`]);
});
