/*
 * Checks how ids of a line-up become heroes at their slots, with the slots as they are, with slots
 * moved elsewhere, and for a line-up that doesn't exist.
 */
import { expect, test } from '#test';
import { DisTool } from './DisTool';

test('another player’s heroes stand at their slots', (game) => {
  game.wait(0);
  const hero = (cardonlyid: number, cardid: number) => ({ cardonlyid, cardid, cardlev: 9, iscrystalslothero: 1 });
  const info = {
    formations: [hero(5, 100105), hero(7, 100305)],
    formationOnlyIds: [{ onlyId: [] }, { onlyId: [0, 5, 0, 7] }],
  };
  // `Object.entries` skips the holes that empty slots leave.
  const slots = (places?: number[]) =>
    Object.entries(DisTool.getFormatInfo(info, 1, places)).map(([at, c]) => [at, c.CardID]);
  expect(slots()).toEqual([
    ['1', 100105],
    ['3', 100305],
  ]);
  // Slot 1 moves to place 2 and slot 3 to place 0.
  expect(slots([3, 2, 1, 0])).toEqual([
    ['0', 100305],
    ['2', 100105],
  ]);
  expect(DisTool.getFormatInfo(info, 4)).toEqual([]);
});
