import { feature, pbFightResultCus } from '#game';
import { CombatChlgManager } from './CombatChlgManager';
import { CombatInfoManager } from './CombatInfoManager';

export default feature({
  managers: { combatChlgManager: CombatChlgManager, combatInfoManager: CombatInfoManager },
  decoders: { '7.11': pbFightResultCus },
});
