/*
 * Wires one player's workers, buildings and orders together and answers the hooks with them. All
 * three share state: buildings get the workers, and orders get both. Where levels are finished,
 * that comes before goOn, and the client is told of the result afterwards.
 */
import { Chore, sample } from '#sample';
import { HomeBuildings } from './yard/HomeBuildings';
import { HomeOrders } from './yard/HomeOrders';
import { HomeWorkers, Worker } from './yard/HomeWorkers';

/** The buildings of the homeland: they gather things while the player is away. */
export default sample((player) => {
  const workers = new HomeWorkers(player);
  const buildings = new HomeBuildings(player, workers);
  const orders = new HomeOrders(player, workers, buildings);
  return {
    opensWith: 215, // 家园
    begin: (level) => buildings.beginAt(level),
    login: () => {
      buildings.finish();
      buildings.open();
      buildings.goOn();
      buildings.tell();
      buildings.calls.tell();
    },
    newDay: () => {
      buildings.calls.newDay();
      // A lock can wait for a day, so a new day may open a building.
      buildings.open();
      buildings.tell();
      buildings.calls.tell();
    },
    passes: () => {
      buildings.calls.passes();
      if (buildings.finish()) buildings.tell();
      buildings.goOn();
    },
    did: (what) => {
      if (what === 'roleLevel' && buildings.open()) buildings.tell();
    },
    heroGone: ({ cardonlyid }) => {
      // A hero who works elsewhere changes nothing here, so nothing is told.
      if (!workers.holds(cardonlyid)) return;
      workers.dismiss(Worker.HEROES, cardonlyid);
      buildings.goOn();
      buildings.tell();
    },
    // Gives 'home' or false, never true.
    holds: (id) => workers.holds(id) && 'home',
    assists: (chore, all) => (chore === Chore.HOME ? buildings.collectAll(all) : undefined),
    '2.206': (asked) => orders.operate(asked),
  };
});
