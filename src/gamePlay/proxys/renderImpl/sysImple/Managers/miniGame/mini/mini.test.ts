/*
 * Plays the stone courts by tapping arrows in their window and reads from labLevel which court
 * comes next: after a win, on another device, on a second pass and without a line.
 */
import { ItemGetPanel, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { miniGameUI } from '#views';

/**
 * From row 4, column 1, looking up: one aRight turns, the next steps to column 2 and pushes the
 * stone there to column 3. One aUp turns, and five lead through rows 3 to 0 to the gate.
 */
const crossFirst = (game: Game, court: miniGameUI): void => {
  game.tap(court.play);
  const { aRight, aUp } = court;
  // A press in a new direction only turns.
  for (const arrow of [aRight, aRight, aUp, aUp, aUp, aUp, aUp, aUp]) {
    game.tap(arrow);
    // Longer than a push, 500 + 240 ms; a tap during a move is ignored.
    game.wait(800);
  }
};

test('who walks through the gate comes to the next court', async (game) => {
  const { listGames } = game.open(SysRef.mgCenterView);
  const court = game.open(SysRef.pushBox);
  crossFirst(game, court);
  expect(court.transition.visible).toBe(true);
  game.wait(300);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
  game.closeRewards();
  game.tap(court.nextBtn);
  expect([court.labLevel.text, court.transition.visible]).toEqual(['第2院 · 共12院', false]);
  // Its door says so, too.
  SysRef.pushBox.closeMe();
  expect(listGames.array.map(({ today }) => today)).toContain('第2院');
  // The player goes on there, on whatever device.
  await game.changeDevice();
  expect(game.open(SysRef.pushBox).labLevel.text).toBe('第2院 · 共12院');
});

test('who walks through all courts once more goes on where they were', (game) => {
  // With all 12 courts won, the window goes by its own count of the second pass, which starts at
  // the first court.
  game.receive('120.2', { courts: 12 });
  const court = game.open(SysRef.pushBox);
  crossFirst(game, court);
  game.tap(court.nextBtn);
  SysRef.pushBox.closeMe();
  expect(game.open(SysRef.pushBox).labLevel.text).toBe('第2院 · 共12院');
});

test('courts that are left behind without a line count once it is back', (game) => {
  const court = game.open(SysRef.pushBox);
  game.tap(court.play);
  const { aDown: D, aLeft: L, aRight: R, aUp: U } = court;
  const arrows = { D, L, R, U };
  game.loseLine(true);
  game.player.send('28.29');
  for (const way of ['RRUUUUUU', 'LLLUUUURRUUU']) {
    // Each court is loaded with the role looking up. A turn takes no time, so only steps need the
    // long wait.
    let facing = 'U';
    for (const arrow of way) {
      game.tap(arrows[arrow as keyof typeof arrows]);
      game.wait(arrow === facing ? 800 : 50);
      facing = arrow;
    }
    game.tap(court.nextBtn);
  }
  expect([court.labLevel.text, game.sent('120.1')]).toEqual(['第3院 · 共12院', []]);
  game.wait(60_000);
  expect(game.sent('120.1').map(({ level }) => level)).toEqual([1, 2]);
});
