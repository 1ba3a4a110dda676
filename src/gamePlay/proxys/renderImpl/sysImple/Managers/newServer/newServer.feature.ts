import { feature } from '#game';
import { EightLoginManager } from './EightLoginManager';
import { FestBExchange } from './FestBExchange';
import { FestExchange } from './FestExchange';
import { LimitedExchange } from './LimitedExchange';
import { NewSerManager } from './NewSerManager';
import { NewSerSell } from './NewSerSell';
import { NewSerSign } from './NewSerSign';
import { QuickChlgAct } from './QuickChlgAct';

/** Events: the window of a server's first days, its events, and gifts for a player's first eight days. */
export default feature({
  managers: {
    limitedExchange: LimitedExchange,
    festExchange: FestExchange,
    festBExchange: FestBExchange,
    newSerManager: NewSerManager,
    eightLoginManager: EightLoginManager,
    newSerSell: NewSerSell,
    newSerSign: NewSerSign,
    quickChlgAct: QuickChlgAct,
  },
});
