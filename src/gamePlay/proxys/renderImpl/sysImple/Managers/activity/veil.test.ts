/*
 * Tests when an event page becomes visible, and when a tap may close it, while the server's answer
 * is still due. Both tests first hold back the answer to 28.21 and then play the ending
 * themselves, so they decide the moment at which the waiting is over.
 */
import { vi } from 'vitest';
import { pointer, stage } from '#engine';
import { SysRef, UIStage } from '#game';
import type { Role } from '#server/game/Role';
import type { Game } from '#test';
import { expect, test } from '#test';

const FEST = 11;
const MILL = 136;

/** The server keeps to itself how things stand there. */
function keepSilent(game: Game): void {
  const player = game.player as Role;
  // Bound before the spy takes its place; calling `player.answer` inside the mock would call the
  // mock again.
  const answer = player.answer.bind(player);
  vi.spyOn(player, 'answer').mockImplementation((cmd, body) => cmd === '28.21' || answer(cmd, body));
}

test('an event page is seen once the server has told how things stand there, or has refused to', (game) => {
  const { festActManager, fruitMachineManager: mill } = SysRef;
  keepSilent(game);
  // A refusal that names 28.21, an answer with an error code, and an answer for this very
  // activity: each must reveal the page.
  const endings = [
    () => game.receive('2.6', { maincmd: 28, subcmd: 21, code: 1 }),
    () => game.receive('28.22', { thecode: 1 }),
    () => game.receive('28.22', { subid: festActManager.getSubID(FEST, MILL) }),
  ];
  for (const end of endings) {
    festActManager.jumpToBottomView(FEST, MILL);
    const page = game.shown(mill);
    expect(page.alpha).toBe(0);
    end();
    game.wait(100);
    expect(page.alpha).toBe(1);
    mill.closeMe();
  }
});

test('a second tap never closes a page that floats and waits for its server', (game) => {
  const { nyCouplet: page, nyCoupletAct } = SysRef;
  const refuse = () => game.receive('2.6', { maincmd: 28, subcmd: 21, code: 1 });
  const tapAt = (y: number): boolean => {
    pointer.down(stage.width / 2, y);
    game.wait(16);
    pointer.up(stage.width / 2, y);
    pointer.leave();
    game.wait(1000);
    return page.isOpen;
  };
  keepSilent(game);
  // Besides a refusal, 5000 ms of silence must also end the waiting.
  for (const end of [refuse, () => game.wait(5000)]) {
    nyCoupletAct.open();
    game.shown(page);
    expect([tapAt(stage.height / 2), tapAt(5)]).toEqual([true, true]);
    end();
    // The tap in the middle comes first, as the one near the top edge closes the page.
    expect([tapAt(stage.height / 2), tapAt(5)]).toEqual([true, false]);
  }
  // Nobody has meant a page that has just appeared, whenever its answer came.
  for (const ms of [50, 100, 150, 200, 250]) {
    nyCoupletAct.open();
    game.shown(page);
    game.wait(ms);
    refuse();
    game.wait(20);
    expect(tapAt(5)).toBe(true);
    // The tap left the page open, so it is closed here before the next round.
    UIStage.getMe().closeUIInStack();
    expect(page.isOpen).toBe(false);
  }
});
