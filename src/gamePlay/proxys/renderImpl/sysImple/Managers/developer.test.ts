import { ItemTips } from '#game';
import { expect, test } from '#test';
import { QueryItemPanel } from './QueryItemPanel';

test('developers find items by name or number', (game) => {
  const { inputWords, listItem } = game.open(QueryItemPanel.getMe());
  const namesOf = (words: string) => {
    game.type(inputWords, words);
    return listItem.array.map(({ labName }) => labName);
  };
  expect(namesOf('聚灵丹')).toEqual(['小聚灵丹', '大聚灵丹']);
  expect(namesOf('207004')).toEqual(['大聚灵丹']);
  game.tap(listItem.cells[0]);
  expect(game.shown(ItemTips.getMe())).toBeTruthy();
});
