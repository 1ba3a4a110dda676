import { CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';

const [FOX, DEER, OX] = [1901, 1902, 1903];
const ask = (game: Game, ...[cmd, body]: Parameters<typeof SysRef.sendRpcNotice>): void => {
  SysRef.sendRpcNotice(cmd, body);
  game.wait(200);
};
/** A hero of the main line-up that may take a pet. */
const strong = (game: Game) => {
  const hero = CardTool.getCards().find(({ OnlyID }) =>
    game.player.teams[0].infos.some((e) => e.cardonlyid === OnlyID),
  )!;
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 60 });
  game.wait(100);
  return hero;
};
const power = ({ player }: Game, id: number) => [Math.round(CardTool.getCard(id)!.Cp), Math.round(player.powerOf(id))];

test('a pet comes for its pieces, once, and shares its hero and its bonds with the server', (game) => {
  const { player } = game;
  const { pet } = SysRef;
  player.gain('190201_60');
  expect([pet.getCurStar(DEER), pet.getCurStar(FOX)]).toEqual([0, 2]);
  ask(game, '13.67', { ntype: DEER });
  ask(game, '13.67', { ntype: DEER });
  expect([pet.getCurStar(DEER), game.messages().length]).toEqual([1, 1]);

  const { OnlyID: cardonlyid } = strong(game);
  const [alone] = power(game, cardonlyid);
  ask(game, '13.68', { ntype: FOX, cardonlyid });
  const [paired, told] = power(game, cardonlyid);
  expect(paired).toBeGreaterThan(alone);
  expect(paired).toBe(told);
  expect([pet.getPetByCard(cardonlyid)?.id, CardTool.getCard(cardonlyid)!.Data.petId]).toEqual([190102, FOX]);

  // A bond lifts the share that it takes over.
  player.gain('11_5000|1_100000');
  ask(game, '13.73', { ntype: 2 });
  expect(SysRef.petRelation.isAct(2)).toBe(false);
  ask(game, '13.73', { ntype: 1 });
  const view = pet.getPetByCard(cardonlyid)!;
  expect(view.attrs[0].value).toBe(view.attr[0].value + 200);
  const [bound, toldNow] = power(game, cardonlyid);
  expect(bound).toBeGreaterThan(paired);
  expect(bound).toBe(toldNow);

  // It goes with one hero at a time, and is free when that one goes.
  ask(game, '13.68', { ntype: OX, cardonlyid });
  expect(pet.actPets[OX].cardonlyid).toBe(0);
  player.removeHeroes([cardonlyid]);
  game.wait(100);
  expect([pet.actPets[FOX].cardonlyid, pet.getPetByCard(cardonlyid)]).toEqual([0, null]);
});
