import { feature } from '#game';
import { AdventureAfterFightManager } from './AdventureAfterFightManager';
import { AdventureBManager } from './AdventureBManager';
import { AdventureBoard } from './AdventureBoard';
import { AdventureField } from './AdventureField';
import { AdventureManager } from './AdventureManager';
import { AdventureShop } from './AdventureShop';

/** Events: a way around the marsh where dice say how far the player hops, at both festivals. */
export default feature({
  managers: {
    // First, as all others show what it has heard.
    adventureBoard: AdventureBoard,
    adventureAct: AdventureManager,
    adventureBAct: AdventureBManager,
    adventureShop: AdventureShop,
    adventureField: AdventureField,
    adventurefm: AdventureAfterFightManager,
  },
});
