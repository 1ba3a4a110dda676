import { vi } from 'vitest';
import { SysRef } from '#game';
import type { Role } from '#server/game/Role';
import { expect, test } from '#test';

const FEST = 11;
const MILL = 136;

test('an event page is seen once the server has told how things stand there, or has refused to', (game) => {
  const { festActManager, fruitMachineManager: mill } = SysRef;
  const player = game.player as Role;
  const answer = player.answer.bind(player);
  vi.spyOn(player, 'answer').mockImplementation((cmd, body) => cmd === '28.21' || answer(cmd, body));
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
