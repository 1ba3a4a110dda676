/*
 * Answers for pets on the server's side by passing the player's events and numbered requests on to
 * three helpers. They reach the pets through `Pets.of(player)`, and the strength from bonds is
 * hooked in there before the handlers are returned.
 */
import { Pets, sample } from '#sample';
import { PetBonds } from './keeping/PetBonds';
import { PetCompany } from './keeping/PetCompany';
import { FUNCTION, PetKeeper } from './keeping/PetKeeper';

/** Pets go with heroes, and know each other. */
export default sample((player) => {
  const pets = Pets.of(player);
  const company = new PetCompany(player);
  const keeper = new PetKeeper(player, company);
  const bonds = new PetBonds(player);
  pets.strengthenBy((pet) => bonds.strengthOf(pet));
  return {
    opensWith: FUNCTION,
    begin: (level) => keeper.begin(level),
    login: () => {
      bonds.tell();
      pets.tell();
      // Comes last because it sends the pets again if it adds one.
      keeper.welcome();
    },
    did: (what) => {
      if (what === 'roleLevel') keeper.welcome();
    },
    adds: ({ cardonlyid }) => ({ pet: pets.withHero(cardonlyid) }),
    heroChanged: (hero) => {
      // 0 means that the pet may stay; otherwise this is its sign, and it leaves as if the player
      // had asked.
      const stray = company.strayOf(hero);
      if (stray) company.leave(stray, hero.cardonlyid);
    },
    outgrown: (hero) => ({ pet: company.strayOf(hero) }),
    // `release` only frees the pet, as there is no hero left to update.
    heroGone: ({ cardonlyid }) => company.release(cardonlyid),
    '13.67': ({ ntype }) => player.result('13.67', keeper.activate(ntype)),
    '13.68': ({ cardonlyid, ntype }) => player.result('13.68', company.join(ntype, cardonlyid)),
    '13.69': ({ cardonlyid, ntype }) => player.result('13.69', company.leave(ntype, cardonlyid)),
    '13.70': ({ ntype }) => player.result('13.70', keeper.raise(ntype)),
    '13.73': ({ ntype }) => player.result('13.73', bonds.bind(ntype)),
    '13.75': ({ consume, target, targetnum }) => {
      const thecode = keeper.trade(consume, target, targetnum);
      player.result('13.75', thecode);
      player.send('13.76', { thecode });
    },
  };
});
