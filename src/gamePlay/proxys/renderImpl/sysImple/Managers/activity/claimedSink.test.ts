import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';

const SETTLED = 1000;

test('a claimed row sinks once the reward was seen, and all rows end where they belong', (game) => {
  const { listRwd } = game.open(SysRef.levGiftManager);
  const places = (): readonly number[] => listRwd.cells.map(({ y }) => Math.round(y));
  const texts = (): readonly string[] => listRwd.cells.map(({ nodes }) => nodes.desc.innerHTML);
  const [first, second] = texts();
  const before = places();
  game.tap(listRwd.cells[0].nodes.get);
  game.wait(SETTLED);
  expect([ItemGetPanel.getMe().isOpen, texts()[0], places()[0]]).toEqual([true, second, before[1]]);
  game.closeRewards();
  game.wait(SETTLED);
  expect(places()).toEqual(before);
  expect(texts()).not.toContain(first);

  // Whoever leaves meanwhile finds them there, too.
  game.tap(listRwd.cells[0].nodes.get);
  game.wait(SETTLED);
  game.closeRewards();
  SysRef.welfareManager.closeMe();
  game.open(SysRef.levGiftManager);
  expect(places()).toEqual(before);
});
