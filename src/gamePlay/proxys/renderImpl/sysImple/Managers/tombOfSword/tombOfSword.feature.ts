import { feature } from '#game';
import { TombField } from './TombField';
import { TombOfSwordManager } from './TombOfSwordManager';
import { TombOfSwordPanel } from './TombOfSwordPanel';

/** Battles: the tomb of swords (剑冢), chapters of ten stages with three stars each. */
export default feature({
  managers: { tombOfSwordManager: TombOfSwordManager, tombOfSwordPanel: TombOfSwordPanel, tombField: TombField },
  redDots: ['TOMB'],
});
