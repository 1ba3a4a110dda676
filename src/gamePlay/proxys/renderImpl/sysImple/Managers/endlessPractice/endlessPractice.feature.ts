import { feature } from '#game';
import { BuffRwdPanel } from './BuffRwdPanel';
import { EndlessField } from './EndlessField';
import { EndlessManager } from './EndlessManager';

export default feature({
  managers: { endlessManager: EndlessManager, endlessField: EndlessField, buffRwdPanel: BuffRwdPanel },
  redDots: ['ENDLESS_PRACTICE', 'ENDLESS_RWD'],
});
