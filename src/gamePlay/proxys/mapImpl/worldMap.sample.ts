import { sample } from '#sample';
import { MapMonsters } from './walk/MapMonsters';
import { OwnWalk } from './walk/OwnWalk';

/** The world that roles walk: gates lead from map to map, and monsters stand beside the way. */
export default sample((player) => {
  const walk = new OwnWalk(player, new MapMonsters(player));
  return {
    // A new page begins in the city.
    login: () => {
      walk.leave();
      walk.tellFeature();
    },
    newDay: () => walk.newDay(),
    passes: () => walk.pass(),
    '121.1': ({ home }) => {
      if (home) walk.leave();
      else walk.enter();
    },
    '2.15': ({ ncurx, ncury }) => walk.step(ncurx, ncury),
    '121.6': (wish) => walk.cast(wish),
  };
});
