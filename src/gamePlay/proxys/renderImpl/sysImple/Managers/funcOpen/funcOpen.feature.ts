import { FuncOpenManager, feature } from '#game';
import { LevChangePanel } from './LevChangePanel';
import { LimitFunPanel } from './LimitFunPanel';
import { NextDoorManager } from './NextDoorManager';
import { UpcomingManager } from './UpcomingManager';

/** City: which functions the player has unlocked, what comes next, and what runs only now. */
export default feature({
  managers: {
    funcopenManager: FuncOpenManager,
    levChange: LevChangePanel,
    limitFunPanel: LimitFunPanel,
    nextDoorManager: NextDoorManager,
    upcomingManager: UpcomingManager,
  },
});
