import { feature } from '#game';
import { RelicFashionActPanel } from './RelicFashionActPanel';
import { RelicFashionManager } from './RelicFashionManager';
import { RelicLevManager } from './RelicLevManager';
import { RelicManager } from './RelicManager';
import { RelicOperPanel } from './RelicOperPanel';
import { RelicRefineManager } from './RelicRefineManager';
import { RelicSkillManager } from './RelicSkillManager';

/** Character: relics, raised and refined; one goes with each line-up. */
export default feature({
  managers: {
    relicManager: RelicManager,
    relicLevManager: RelicLevManager,
    relicSkillManager: RelicSkillManager,
    relicRefineManager: RelicRefineManager,
    relicOperPanel: RelicOperPanel,
    relicFashionManager: RelicFashionManager,
    relicFashionActPanel: RelicFashionActPanel,
  },
  redDots: ['RELICS', 'RELIC_SKINS'],
});
