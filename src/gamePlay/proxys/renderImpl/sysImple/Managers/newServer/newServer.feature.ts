import { feature } from '#game';
import { EightLoginManager } from './EightLoginManager';
import { NewSerManager } from './NewSerManager';
import { NewSerSell } from './NewSerSell';
import { NewSerSign } from './NewSerSign';
import { QuickChlgAct } from './QuickChlgAct';

export default feature({
  managers: {
    newSerManager: NewSerManager,
    eightLoginManager: EightLoginManager,
    newSerSell: NewSerSell,
    newSerSign: NewSerSign,
    quickChlgAct: QuickChlgAct,
  },
});
