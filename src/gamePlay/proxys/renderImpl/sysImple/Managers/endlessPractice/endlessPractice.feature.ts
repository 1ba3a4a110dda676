import { feature } from '#game';
import { BuffRwdPanel } from './BuffRwdPanel';
import { EndlessField } from './EndlessField';
import { EndlessManager } from './EndlessManager';

/** Battles: the endless trial (无尽试炼), wave after wave with the same heroes and their wounds. */
export default feature({
  managers: { endlessManager: EndlessManager, endlessField: EndlessField, buffRwdPanel: BuffRwdPanel },
  redDots: ['ENDLESS_PRACTICE', 'ENDLESS_RWD'],
});
