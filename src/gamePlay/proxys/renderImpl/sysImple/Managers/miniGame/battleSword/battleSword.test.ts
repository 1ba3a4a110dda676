/*
 * Plays whole climbs through the panels: dragging the hero, reading the labels and following the
 * result. The first cases cover victory, defeat and the order of answers. The later ones break the
 * line or reload the page in mid-climb, and check that progress and rewards are neither lost nor
 * told twice.
 */
import { ItemGetPanel, JADE, SysRef, UIStage } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { BattleSwordGamePanel } from './BattleSwordGamePanel';
import { BattleSwordRwdPanel } from './BattleSwordRwdPanel';

/**
 * The list runs from the last stage down to the first, so stage 1-1 is found at cell 7, near its
 * end.
 */
const enter = (game: Game) => {
  game.tap(game.open(SysRef.battleSword).listStage.getCell(7)!, 'bg');
  return game.shown(BattleSwordGamePanel.getMe());
};

test('the weaker ones first, and the boss falls', (game) => {
  const climb = enter(game);
  const before = game.player.count(JADE);
  expect(climb.labFight.text).toBe('15');
  // Boxes keep their places during a climb, so the names stay right while guards fall.
  for (const floor of [climb.foe1, climb.foe2, climb.foe0, climb.bossBox]) {
    game.drag(climb.boxZhu, floor);
    // Longer than the stroke of 520 ms and the way home of 260 together, so the hero is free for
    // the next drag.
    game.wait(1500);
  }
  const result = game.shown(BattleSwordRwdPanel.getMe());
  expect([result.listRwd.array.length, game.player.count(JADE) - before]).toEqual([2, 12]);
  game.tap(result.btnNext);
  // The first tap is refused because the story isn't far enough, and the result stays open for the
  // second.
  expect(game.messages()).toEqual(['主线通关第1关后解锁']);
  game.player.did('stagePass');
  game.receive('7.16', { curroundindex: 2 });
  game.tap(result.btnNext);
  expect([game.shown(BattleSwordGamePanel.getMe()).labStage.text, climb.labFight.text]).toEqual(['1-2', '16']);
});

test('the towers stand as the server has them, whatever it tells first', (game) => {
  // A climb opens only when both its start and its monsters are known, whichever comes first. A
  // victory told before the new state shows the old power until that state arrives.
  game.turnAnswers();
  const climb = enter(game);
  const before = climb.labFight.text;
  game.drag(climb.boxZhu, climb.foe1);
  game.wait(1500);
  // The guard's 8 joins the hero's 15.
  expect([before, climb.labFight.text]).toEqual(['15', '23']);
});

test('who is too strong ends the climb, and it begins anew', (game) => {
  const climb = enter(game);
  game.drag(climb.boxZhu, climb.foe0);
  game.wait(1500);
  const result = game.shown(BattleSwordRwdPanel.getMe());
  expect([result.btnNext.visible, result.listRwd.array.length]).toEqual([false, 0]);
  // The game panel was never closed, so `climb` still refers to the tower that is drawn anew.
  game.tap(result.btnAgain);
  game.drag(climb.boxZhu, climb.foe1);
  game.wait(1500);
  expect(climb.labFight.text).toBe('23');
  game.tap(climb.btnClose);
  expect([BattleSwordGamePanel.getMe().isOpen, SysRef.battleSword.isOpen]).toEqual([false, true]);
});

test('whoever closes the result with Escape is back among the towers', (game) => {
  const climb = enter(game);
  game.drag(climb.boxZhu, climb.foe0);
  game.wait(1500);
  game.shown(BattleSwordRwdPanel.getMe());
  // Closing by this way must also run the callback that closes the game panel.
  UIStage.getMe().closeUIInStack();
  expect([BattleSwordGamePanel.getMe().isOpen, SysRef.battleSword.isOpen]).toEqual([false, true]);
});

test('a climb goes on after the line broke, and its end is told even so', (game) => {
  const climb = enter(game);
  const before = game.player.count(JADE);
  const loseNow = (): void => {
    game.loseLine();
    game.receive('28.29');
  };
  game.drag(climb.boxZhu, climb.foe1);
  game.wait(1500);
  loseNow();
  game.wait(4000);
  // The power of 23 was kept. Two guards are left and fill the lowest two boxes, so the third is
  // hidden.
  expect([climb.labFight.text, climb.foe1.visible, climb.foe2.visible]).toEqual(['23', true, false]);
  // Whoever is left moves down.
  for (const floor of [climb.foe1, climb.foe0]) {
    game.drag(climb.boxZhu, floor);
    game.wait(1500);
  }
  // The answer is lost with the line.
  game.drag(climb.boxZhu, climb.bossBox);
  game.wait(500);
  game.loseLine();
  game.wait(4000);
  const result = game.shown(BattleSwordRwdPanel.getMe());
  expect([result.listRwd.array.length, game.player.count(JADE) - before]).toEqual([2, 12]);
  game.tap(result.btnDone);

  const again = enter(game);
  game.drag(again.boxZhu, again.foe0);
  game.wait(500);
  game.loseLine();
  game.wait(4000);
  expect(game.shown(BattleSwordRwdPanel.getMe()).btnAgain.visible).toBe(true);
});

test('who closes the page as the boss falls hears on the next one what that has brought, once', async (game) => {
  const climb = enter(game);
  for (const floor of [climb.foe1, climb.foe2, climb.foe0]) {
    game.drag(climb.boxZhu, floor);
    game.wait(1500);
  }
  game.drag(climb.boxZhu, climb.bossBox);
  // Outlasts the stroke of 520 ms, so the question about the boss has been sent before the page
  // goes.
  game.wait(600);
  // On the first new page the manager tells the reward and acknowledges it with 28.176, which
  // clears the ending; the second page hears nothing.
  for (const isTold of [true, false]) {
    PfApi.getMe().reloadGame();
    await game.restart();
    game.wait(3000);
    expect(ItemGetPanel.getMe().isOpen).toBe(isTold);
  }
});

test('who has climbed into the next chapter comes back to that one', (game) => {
  const { labChapter } = game.open(SysRef.battleSword);
  // The page shows chapter 1, and turns because the limit's chapter differs from the one known
  // before.
  game.receive('28.171', { level_limite: 2, stage_limite: 1 });
  expect(labChapter.text).toBe('第二章');
});
