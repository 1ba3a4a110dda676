import { feature } from '#game';
import { CombatInfoManager } from './CombatInfoManager';

export default feature({ managers: { combatInfoManager: CombatInfoManager } });
