/*
 * Gives the player one of each kind of item and expects its count to grow by one.
 */
import { Holdings, ItemTpl, TplTable } from '#game';
import { expect, test } from '#test';

/** Who has a title has it once; points of two events count only there. */
const ELSEWHERE = [206096, 701066, 210007, 210008];

test('players read how many they have of whatever they can get, wherever it is kept', (game) => {
  const items = TplTable.getTbl(ItemTpl)
    .getFlattenList()
    .filter(({ id }) => !ELSEWHERE.includes(id));
  // A map keeps the last item for each type and name, so one stands for its kind.
  const ofEachKind = [...new Map(items.map((item) => [`${item.type} ${item.typeName}`, item])).values()];
  const wrong = ofEachKind.filter(({ id }) => {
    // The player may have some already, so only the difference counts.
    const before = Holdings.countOf(id);
    game.player.gain(`${id}_1`);
    game.wait(16);
    return Holdings.countOf(id) !== before + 1;
  });
  expect(wrong.map(({ id, typeName }) => `${id} ${typeName}`)).toEqual([]);
});
