import { feature } from '#game';
import { ActADTipPanel } from './ActADTipPanel';
import { AdManager } from './AdManager';

/** Channels: rewards for watching advertisements, such as gifts for passed stages (通关礼). */
export default feature({ managers: { adManager: AdManager, actADTipPanel: ActADTipPanel } });
