import { feature, pbFightResultCus } from '#game';
import { CombatChlgManager } from './CombatChlgManager';
import { CombatInfoManager } from './hud/CombatInfoManager';

/** Battles: what lies over every battle, such as speed and skipping, and the windows of victory and defeat. */
export default feature({
  managers: { combatChlgManager: CombatChlgManager, combatInfoManager: CombatInfoManager },
  decoders: { '7.11': pbFightResultCus },
});
