import { feature } from '#game';
import { FRiftCombatField } from './FRiftCombatField';
import { FRiftManager } from './FRiftManager';

export default feature({ managers: { fRiftManager: FRiftManager, fRiftField: FRiftCombatField } });
