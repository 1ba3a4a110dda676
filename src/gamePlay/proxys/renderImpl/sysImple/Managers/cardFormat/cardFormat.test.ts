import { CardTool, MyLogicData, SysRef } from '#game';
import { expect, test } from '#test';

const heroes = () => CardTool.getCards().map(({ OnlyID }) => OnlyID);

test('knows where heroes stand, and takes its power from the main line-up', (game) => {
  const [first, second] = heroes();
  const unit = (cardonlyid: number, belongtype: number, postype: number) => ({ cardonlyid, belongtype, postype });
  const teams = Array.from({ length: 35 }, () => ({}));
  teams[0] = { fightscore: 4321, infos: [unit(second, 0, 4), unit(first, 0, 1)] };
  teams[10] = { infos: [unit(first, 10, 0)] };
  game.receive('7.1', { teams });
  const { cardFormatManager } = SysRef;
  expect(cardFormatManager.getFmtsByID(first)).toEqual([0, 10]);
  expect(cardFormatManager.getCardsOfType(0).map(({ OnlyID }) => OnlyID)).toEqual([first, second]);
  expect(Object.keys(cardFormatManager.getCardsOfType(0, true))).toEqual(['1', '4']);
  expect(cardFormatManager.getRelic(0)).toEqual({ pos1: 0, pos2: 0, pos3: 0 });
  expect(MyLogicData.getCP()).toBe(4321);
});
