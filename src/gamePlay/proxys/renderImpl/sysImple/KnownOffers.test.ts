/*
 * Follows one quiet dot through offers, looks and a new login. `seen` gathers whether the door
 * showed after each offer, and the whole row is compared at the end.
 */
import { create, Sprite } from '#engine';
import { RDBinder } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

const SHOP = 999_001;
const STREET = 999_002;

class Baker {}

test('a quiet dot goes out once the player has looked, also for the next login, and comes back with news', async (game) => {
  const open = () => {
    const baker = new Baker();
    const door = create(Sprite, {});
    RDBinder.bindDoor(door, STREET);
    RDBinder.leadTo(SHOP, STREET);
    return (...bread: string[]): boolean => {
      RDBinder.invite(baker, SHOP, bread);
      return door.visible;
    };
  };
  const look = (): void => {
    RDBinder.look(STREET);
    RDBinder.comeHome();
  };
  let bakes = open();
  const seen = [bakes('rye')];
  look();
  seen.push(bakes('rye'), bakes('rye', 'oat'));
  look();
  // It is only worked out anew.
  seen.push(bakes(), bakes('rye', 'oat'));
  PfApi.getMe().reloadGame();
  await game.restart();
  bakes = open();
  seen.push(bakes('rye', 'oat'), bakes());
  // Two minutes outlast the 60 seconds after a login in which nothing is forgotten. As nothing is
  // on offer by then, 'rye' is dropped from what is known and counts as news again.
  game.wait(2 * 60_000);
  seen.push(bakes('rye'));
  expect(seen).toEqual([true, false, true, false, false, false, false, true]);
});
