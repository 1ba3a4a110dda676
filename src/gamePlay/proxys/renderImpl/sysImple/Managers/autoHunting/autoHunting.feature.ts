import { feature } from '#game';
import { AdventureManager } from './AdventureManager';
import { AutoHuntingManager } from './AutoHuntingManager';
import { HuntHeadManager } from './HuntHeadManager';
import { PreviewInsField } from './PreviewInsField';
import { QuickHuntManager } from './QuickHuntManager';
import { StageFieldManager } from './StageFieldManager';
import { StageRwdManager } from './StageRwdManager';
import { UpgradeStrategyPanel } from './UpgradeStrategyPanel';

/** Battles: stages and the idle hunt between them, which gathers rewards also while the player is away. */
export default feature({
  managers: {
    adventureManager: AdventureManager,
    autoHuntingManager: AutoHuntingManager,
    huntHeadManager: HuntHeadManager,
    previewInsField: PreviewInsField,
    quickHuntManager: QuickHuntManager,
    stageField: StageFieldManager,
    stageRwdManager: StageRwdManager,
    upgradeStrategyPanel: UpgradeStrategyPanel,
  },
  redDots: ['DAILY_TASK', 'FREE_SUMMON', 'ORDER', 'ORDER_TIP', 'STAGE', 'STAGE_RWD', 'STAGE_RWD_SHOW'],
});
