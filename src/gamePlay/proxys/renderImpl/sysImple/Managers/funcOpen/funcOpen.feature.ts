import { FuncOpenManager, feature } from '#game';
import { LevChangePanel } from './LevChangePanel';
import { LimitFunPanel } from './LimitFunPanel';
import { UpcomingManager } from './UpcomingManager';

export default feature({
  managers: {
    funcopenManager: FuncOpenManager,
    levChange: LevChangePanel,
    limitFunPanel: LimitFunPanel,
    upcomingManager: UpcomingManager,
  },
});
