/*
 * Reads from the item table how each kind can be got, follows the one way above 60,000,000 and
 * checks that the expected panel opens; the kind with no panel must have no such way.
 */
import { GameAction, SysRef } from '#game';
import { expect, test } from '#test';

test('whoever looks for an inscription, a rune or a gem comes to where that is made', (game) => {
  const { gemOperPanel, graphMan, runeForge } = SysRef;
  for (const [kind, place] of [
    ['泥字·刻锋', null],
    ['石字·归灯', graphMan],
    ['符文', runeForge],
    ['宝石', gemOperPanel],
  ] as const) {
    const rows = game.player.table('mydb_item_base_tbl_utf8');
    const ways = rows.filter((row) => row['nameRaw|s'] === kind || row['typeName|s'] === kind);
    // Several rows may name the same way, and the set counts it once.
    const own = new Set(
      ways.flatMap((row) => row['getWay|s'].split('_').map(Number)).filter((way) => way > 60_000_000),
    );
    expect([kind, own.size]).toEqual([kind, place ? 1 : 0]);
    if (!place) continue;
    GameAction.doAction([...own][0]);
    game.wait(500);
    expect([kind, place.isOpen]).toEqual([kind, true]);
    place.closeMe();
  }
});
