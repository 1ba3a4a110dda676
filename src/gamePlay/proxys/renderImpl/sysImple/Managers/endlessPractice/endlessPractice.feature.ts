import { feature } from '#game';
import { BuffPanel } from './BuffPanel';
import { BuffRwdPanel } from './BuffRwdPanel';
import { EndlessField } from './EndlessField';
import { EndlessManager } from './EndlessManager';

/** Battles: the endless trial (无尽试炼), wave after wave with the same heroes and their wounds. */
export default feature({
  managers: {
    endlessManager: EndlessManager,
    endlessField: EndlessField,
    buffPanel: BuffPanel,
    buffRwdPanel: BuffRwdPanel,
  },
  redDots: ['ENDLESS_PRACTICE', 'ENDLESS_RWD'],
});
