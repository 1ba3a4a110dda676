import { feature } from '#game';
import { FRiftCombatField } from './FRiftCombatField';
import { FRiftManager } from './FRiftManager';

/** Battles: the god realm (神域), where one hero at a time wakes one foe, and wounds stay. */
export default feature({ managers: { fRiftManager: FRiftManager, fRiftField: FRiftCombatField } });
