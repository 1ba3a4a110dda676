/*
 * Draws something, closes the page before the result is seen, and expects the result on the next
 * page but not on the one after. Each case only has to start a draw or a showing.
 */
import { ItemGetPanel, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';

const LANTERN = 670040;
const TOKEN = 209203;

const cases: readonly [name: string, draw: (game: Game) => void][] = [
  [
    'stars fall',
    (game) => {
      game.player.gain(`${LANTERN}_10`);
      SysRef.astrologyAct.jumpToBottomView(46, 104);
      game.tap(game.shown(SysRef.astrologyAct._astrology).btn10);
    },
  ],
  ['the panel still loads', () => ItemGetPanel.showPanel([{ dwBaseId: LANTERN, dwCount: 1 }])],
  [
    'the pointer turns',
    (game) => {
      game.player.gain(`${TOKEN}_1`);
      game.tap(game.open(SysRef.turnTableManager).btn1);
    },
  ],
];

for (const [name, draw] of cases)
  test(`who closes the page while ${name} sees on the next one what came, once`, async (game) => {
    // Reloads and tells how many things the panel of gains then shows, 0 if it stays closed.
    const comeBack = async (): Promise<number> => {
      PfApi.getMe().reloadGame();
      await game.restart();
      game.wait(3000);
      const panel = ItemGetPanel.getMe();
      return panel.isOpen ? game.shown(panel).listItem.array.length : 0;
    };
    draw(game);
    // If the result could be seen already, nothing would be held and the case would prove nothing.
    expect(ItemGetPanel.getMe().isOpen).toBe(false);
    expect(await comeBack()).toBeGreaterThan(0);
    expect(await comeBack()).toBe(0);
  });
