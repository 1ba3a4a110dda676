import { feature } from '#game';
import { AdventureManager } from './AdventureManager';
import { AutoHuntingManager } from './AutoHuntingManager';
import { HuntHeadManager } from './HuntHeadManager';
import { QuickHuntManager } from './QuickHuntManager';
import { StageRwdManager } from './StageRwdManager';

export default feature({
  managers: {
    adventureManager: AdventureManager,
    autoHuntingManager: AutoHuntingManager,
    huntHeadManager: HuntHeadManager,
    quickHuntManager: QuickHuntManager,
    stageRwdManager: StageRwdManager,
  },
  redDots: ['DAILY_TASK', 'FREE_SUMMON', 'ORDER', 'ORDER_TIP', 'STAGE', 'STAGE_RWD', 'STAGE_RWD_SHOW'],
});
