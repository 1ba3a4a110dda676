import { feature } from '#game';
import { ActADTipPanel } from './ActADTipPanel';
import { AdManager } from './AdManager';

export default feature({ managers: { adManager: AdManager, actADTipPanel: ActADTipPanel } });
