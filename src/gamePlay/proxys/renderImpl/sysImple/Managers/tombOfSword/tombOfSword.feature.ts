import { feature } from '#game';
import { TombField } from './TombField';
import { TombOfSwordManager } from './TombOfSwordManager';
import { TombOfSwordPanel } from './TombOfSwordPanel';

export default feature({
  managers: { tombOfSwordManager: TombOfSwordManager, tombOfSwordPanel: TombOfSwordPanel, tombField: TombField },
  redDots: ['TOMB'],
});
